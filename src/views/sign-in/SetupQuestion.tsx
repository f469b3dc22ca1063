import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { SecurityQuestionChoice } from "~/provider/sign-in/SecurityQuestionChoice";
import { Form } from "~/ui/form/Form";
import { SecurityQuestionFields } from "./SecurityQuestionFields";
import styles from "./SetupQuestion.module.css";

interface Props {
  /** For who has it loaded while something else is still asked. */
  choice?: SecurityQuestionChoice;
  /** The account has its question and answer, and only the sign-in is still to come. */
  isFixed?: boolean;
  /** What stands above, and on the button, for who has had a question before. */
  guide?: string;
  button?: string;
  onSubmit: (questionId: string, answer: string) => void;
}

/** A member chooses a security question and answers it. */
export const SetupQuestion = observer(function SetupQuestion(props: Props) {
  const { isFixed, guide = text("set_up_recovery_question"), button = text("continue"), onSubmit } = props;
  const [choice] = useState(() => props.choice ?? new SecurityQuestionChoice());
  const { question, answer } = choice;
  return (
    <Form
      guide={guide}
      button={button}
      isReady={question.isRight && answer.isRight}
      onSubmit={() => onSubmit(question.value, answer.value)}
    >
      <fieldset className={styles.fields} disabled={isFixed}>
        <SecurityQuestionFields {...choice} answerLabel={text("answer")} />
        <ul className={styles.rules}>
          <li>{text("answer_rule_1")}</li>
          <li>{text("answer_rule_2")}</li>
          <li>{text("answer_rule_3")}</li>
        </ul>
      </fieldset>
    </Form>
  );
});
