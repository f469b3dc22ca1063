import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { text } from "~/locale/AppTranslations";
import { type SecurityQuestion, wordingOf } from "~/model/sign-in/SecurityQuestion";
import { DropDown } from "~/ui/DropDown";
import styles from "./SecurityQuestionFields.module.css";

interface Props {
  questions: SecurityQuestion[];
  /** The id of the chosen question. */
  questionId: string | undefined;
  onChooseQuestion: (id: string) => void;
  answerLabel: string;
  answer: string;
  onChangeAnswer: (answer: string) => void;
}

/** A question that only its member can answer, and the answer. */
export const SecurityQuestionFields = observer(function SecurityQuestionFields(props: Props) {
  const { questions, questionId, onChooseQuestion, answerLabel, answer, onChangeAnswer } = props;
  return (
    <>
      <Label>{text("question")}</Label>
      <DropDown
        label={text("question")}
        hint={text("choose_a_question")}
        choices={questions.map(question => ({ value: question.id, label: wordingOf(question) }))}
        value={questionId}
        onChange={onChooseQuestion}
      />
      <Label>{answerLabel}</Label>
      <input
        className={styles.answer}
        aria-label={answerLabel}
        placeholder={text("recovery_question_hint")}
        autoComplete="off"
        value={answer}
        onChange={event => onChangeAnswer(event.target.value)}
      />
    </>
  );
});

function Label({ children }: { children: ReactNode }) {
  return (
    <p className={styles.label} aria-hidden>
      {children} <b>*</b>
    </p>
  );
}
