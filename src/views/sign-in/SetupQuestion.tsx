import { observer } from "mobx-react-lite";
import { type FormEvent, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { SecurityQuestionChoice } from "~/provider/sign-in/SecurityQuestionChoice";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { SecurityQuestionFields } from "./SecurityQuestionFields";
import styles from "./SetupQuestion.module.css";
import form from "./signInForm.module.css";

interface Props {
  /** The account has its question and answer, and only the sign-in is still to come. */
  isFixed: boolean;
  onSubmit: (questionId: string, answer: string) => void;
}

/** A new member chooses a security question and answers it. */
export const SetupQuestion = observer(function SetupQuestion({ isFixed, onSubmit }: Props) {
  const [choice] = useState(() => new SecurityQuestionChoice());
  const { questions, question, answer, acceptedAnswer } = choice;
  const isReady = question !== undefined && acceptedAnswer !== "";
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isReady) onSubmit(question.id, acceptedAnswer);
  };
  return (
    <form className={form.form} onSubmit={submit}>
      <h2 className={form.guide}>{text("set_up_recovery_question")}</h2>
      {questions?.length === 0 ? (
        <SomethingWentWrong onPress={choice.load} />
      ) : (
        <fieldset className={styles.fields} disabled={isFixed}>
          <SecurityQuestionFields
            questions={questions ?? []}
            questionId={question?.id}
            onChooseQuestion={choice.choose}
            answerLabel={text("answer")}
            answer={answer}
            onChangeAnswer={choice.answerWith}
          />
          <ul className={styles.rules}>
            <li>{text("answer_rule_1")}</li>
            <li>{text("answer_rule_2")}</li>
            <li>{text("answer_rule_3")}</li>
          </ul>
        </fieldset>
      )}
      <div className={styles.foot}>
        <PrimaryButton disabled={!isReady}>{text("continue")}</PrimaryButton>
      </div>
    </form>
  );
});
