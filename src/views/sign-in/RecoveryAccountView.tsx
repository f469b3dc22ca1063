/*
 * Offers two ways to recover an account: answering the security question, or asking for an e-mail.
 * The outer view holds only the choice between them, and QuestionForm owns the question list and
 * both controls. Refusals come back from recoverByQuestion as values and end in one of two
 * dialogs. The e-mail way swaps the whole form for a notice that leads to the sign-in page.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { loadSecurityQuestions, recoverByEmail, recoverByQuestion } from "~/provider/sign-in/recoverAccount";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { warningDialog } from "~/ui/dialog/messageDialogs";
import { Form } from "~/ui/form/Form";
import { navigator } from "~/ui/navigator/Navigator";
import { lockedDialog } from "./lockedDialog";
import { SecurityQuestionFields } from "./SecurityQuestionFields";

export interface RecoveryProps {
  username?: string;
}

/** A member who forgot the PIN proves to be one. */
export const RecoveryAccountView = observer(function RecoveryAccountView({ username }: RecoveryProps) {
  const [isEmailMode, setEmailMode] = useState(false);
  const tryWithEmail = async () => {
    // The view switches only after a truthy answer. Until then QuestionForm stays mounted and
    // keeps what was chosen and typed; switching unmounts it and drops both.
    if (await recoverByEmail(username)) setEmailMode(true);
  };
  return isEmailMode ? <EmailNotice /> : <QuestionForm username={username} onTryWithEmail={tryWithEmail} />;
});

const QuestionForm = observer(function QuestionForm(props: RecoveryProps & { onTryWithEmail: () => void }) {
  // This only wraps the loader; SecurityQuestionFields has it loaded and repeats it after an
  // error. The username is the one from the first render.
  const [questions] = useState(() => new ApiResponse(() => loadSecurityQuestions(props.username)));
  const [question] = useState(() => new FormControl("question", { isNeeded: true }));
  const [answer] = useState(() => new FormControl("answer", { isNeeded: true }));

  const submit = async () => {
    const proof = { securityQuestion: question.value, securityAnswer: answer.value };
    const refused = await recoverByQuestion(proof, props.username);
    // The lock is tested first, since a locked answer is a refusal too. errorTitle stands after
    // the spread so that the empty one wins over the refusal's own. With no refusal, nothing is
    // left to do here.
    if (refused?.isLocked) lockedDialog({ ...refused, errorTitle: "" }, 200);
    else if (refused) warningDialog({ title: text("incorrect_input"), message: text(refused.errorMsg) });
  };
  return (
    <>
      <AppBar title={text("recovery_question")} />
      <Form
        guide={text("recovery_question_subtitle")}
        button={text("button_continue")}
        isReady={question.isRight && answer.isRight}
        onSubmit={submit}
      >
        <SecurityQuestionFields
          questions={questions}
          question={question}
          answer={answer}
          answerLabel={text("recovery_question_guide")}
        />
        <LinkButton onPress={props.onTryWithEmail}>{text("recovery_question_try_with_email")}</LinkButton>
      </Form>
    </>
  );
});

const EmailNotice = observer(function EmailNotice() {
  return (
    <>
      <AppBar title={text("recovery_with_email")} />
      <Form
        guide={text("recovery_question_email_guide1")}
        button={text("go_to_sign_in")}
        onSubmit={() => navigator.push("/sign_in")}
      />
    </>
  );
});
