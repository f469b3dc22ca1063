import { observer } from "mobx-react-lite";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { type SecurityQuestion, wordingOf } from "~/model/sign-in/SecurityQuestion";
import { DropDown } from "~/ui/form/DropDown";
import { TextField } from "~/ui/form/TextField";

interface Props {
  /** None while they are on their way. */
  questions: SecurityQuestion[] | undefined;
  /** Holds the id of the chosen one. */
  question: FormControl;
  answer: FormControl;
  answerLabel: string;
}

/** A question that only its member can answer, and the answer. */
export const SecurityQuestionFields = observer(function SecurityQuestionFields(props: Props) {
  const { questions, question, answer, answerLabel } = props;
  return (
    <>
      <DropDown
        control={question}
        label={text("question")}
        hint={text("choose_a_question")}
        choices={questions?.map(question => ({ value: question.id, label: wordingOf(question) }))}
      />
      <TextField
        control={answer}
        label={answerLabel}
        hint={text("recovery_question_hint")}
        autoComplete="off"
      />
    </>
  );
});
