/*
 * Draws the question drop-down and the answer field for both recovery and registration. The caller
 * owns the list and the two controls and reads the values from them; this component has the list
 * loaded and, if that fails, shows a retry in place of both fields.
 */
import { observer } from "mobx-react-lite";
import type { ApiResponse } from "~/core/ApiResponse";
import type { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { type SecurityQuestion, wordingOf } from "~/model/sign-in/SecurityQuestion";
import { DropDown } from "~/ui/form/DropDown";
import { TextField } from "~/ui/form/TextField";
import { useLoaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./SecurityQuestionFields.module.css";

interface Props {
  questions: ApiResponse<SecurityQuestion[]>;
  /** Holds the id of the chosen one. */
  question: FormControl;
  answer: FormControl;
  answerLabel: string;
}

/** A question that only its member can answer, and the answer. */
export const SecurityQuestionFields = observer(function SecurityQuestionFields(props: Props) {
  const { questions, question, answer, answerLabel } = props;
  // Until the list is there, choices is undefined and the drop-down is drawn without any. The hook
  // stands above the early return because React needs the same hooks on each render.
  const choices = useLoaded(questions)?.map(each => ({ value: each.id, label: wordingOf(each) }));
  if (questions.status === "error") {
    return (
      <div className={styles.failure}>
        <SomethingWentWrong onPress={() => questions.load()} />
      </div>
    );
  }
  return (
    <>
      <DropDown
        control={question}
        label={text("question")}
        hint={text("choose_a_question")}
        choices={choices}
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
