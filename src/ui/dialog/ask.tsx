import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { AppNetworkImage, pictureLoaded } from "~/ui/image/AppNetworkImage";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./ask.module.css";

/** What a dialog shows above its buttons. */
export interface Words {
  /** A picture of the back end, which fills the top. A tap on it is the way on. */
  picture?: { image: string | undefined; alt: string };
  /** A small mark above the title. */
  icon?: ReactNode;
  title?: string;
  /** A text, which may be HTML of the back end, or something drawn. */
  message?: ReactNode;
}

export interface Question<Answer extends string> extends Words {
  /**
   * The buttons, by names of the caller's own. The first one leaves all as it is, the last one is the way on. One
   * without a text is left out.
   */
  answers: Record<Answer, string | undefined>;
  /** Whether no answer stands out before the others. */
  areEqual?: boolean;
  /** Runs before an answer closes it; false keeps it open. */
  onAnswer?: (answer: Answer) => boolean | Promise<boolean>;
  /** Waited for once its picture is there, before it opens. */
  beforeOpen?: () => Promise<void>;
  /** Whether the back button closes it. */
  back?: boolean;
  /** Whether a tap beside it closes it. */
  tapOutside?: boolean;
}

/**
 * Asks the shopper something, and gives the name of the answer. There is none when it is closed in another way; where
 * there is but one answer, the back button gives it too.
 *
 *     const answers = { close: text("close"), remove: text("delete") };
 *     if ((await ask({ title, answers })) === "remove") list.remove(item);
 */
export async function ask<Answer extends string>(question: Question<Answer>): Promise<Answer | undefined> {
  const { title, message, picture, beforeOpen, tapOutside } = question;
  if (picture) await pictureLoaded(picture.image);
  if (beforeOpen) await beforeOpen();
  const label = title || (typeof message === "string" ? message : picture?.alt);
  return navigator.open<Answer>(<Card {...question} />, { label, tapOutside });
}

const Card = observer(function Card<Answer extends string>(question: Question<Answer>) {
  const { picture, icon, title, message, answers, areEqual, onAnswer, back = true } = question;
  const close = useClose();
  const names = (Object.keys(answers) as Answer[]).filter(name => answers[name]);
  const last = names.length - 1;
  const answer = async (name: Answer) => {
    if (!onAnswer || (await onAnswer(name))) close(name);
  };
  useBack(() => {
    if (back) close(last === 0 ? names[0] : undefined);
    return true;
  });
  return (
    <div className={styles.card}>
      <div className={styles.words}>
        {picture && (
          <button
            type="button"
            className={styles.picture}
            disabled={last === 0}
            onClick={() => answer(names[last])}
          >
            <AppNetworkImage {...picture} fit="cover" />
          </button>
        )}
        {icon && <div className={styles.icon}>{icon}</div>}
        {title && <h2>{title}</h2>}
        <ServerWords className={styles.message}>{message}</ServerWords>
      </div>
      <div className={styles.buttons}>
        {names.map((name, i) => (
          <PrimaryButton key={name} isPale={i < (areEqual ? 1 : last)} onPress={() => answer(name)}>
            {answers[name]}
          </PrimaryButton>
        ))}
      </div>
    </div>
  );
});
