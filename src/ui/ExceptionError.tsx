/*
 * Draws a message and, in the page's foot, a button that restarts the app. `BuildErrorBoundary`
 * falls back on it where it was given no `failed`.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "./button/PrimaryButton";
import styles from "./ExceptionError.module.css";
import { restartApp } from "./navigator/Navigator";
import { PageFoot } from "./PageFoot";

/** What the shopper sees where a view could not be drawn. Developers see why. */
export const ExceptionError = observer(function ExceptionError({ error }: { error: unknown }) {
  // The stack shows in development only, and only for a real `Error`: a thrown string, or the text
  // the boundary puts in place of null, leaves just the message.
  return (
    <div className={styles.page} role="alert">
      <div className={styles.body}>
        <img src="/assets/images/checkprice/error-price-not-found.svg" width={80} height={80} alt="" />
        <p>{text("some_thing_wrong")}</p>
        {import.meta.env.DEV && error instanceof Error && <pre className={styles.trace}>{error.stack}</pre>}
      </div>
      <PageFoot>
        <PrimaryButton onPress={restartApp}>{text("restart_app")}</PrimaryButton>
      </PageFoot>
    </div>
  );
});
