/*
 * Shows a card with one to three buttons through the navigator and passes each press straight to
 * the caller's handler. The texts come in as keys and are looked up while drawing. The promise of
 * `show` follows the navigator's entry and not the presses, so a handler may run more than once
 * before it resolves.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./CustomSimpleDialog.module.css";

interface Props {
  titleKey: string;
  externalMessageKey?: string;
  primaryKey: string;
  onPrimary: () => void;
  /**
   * This key alone decides whether the second button is drawn; without `onSecondary` it's there
   * but does nothing. The third works the same way.
   */
  positiveKey?: string;
  onSecondary?: () => void;
  thirdKey?: string;
  onThird?: () => void;
}

/**
 * A choice between up to three ways on. No button closes it by itself: what a button does decides. `show` resolves
 * when it is closed.
 */
export const CustomSimpleDialog = {
  async show(props: Props): Promise<void> {
    // Whatever value the dialog is closed with is dropped, so callers learn of the choice through
    // the handlers.
    await navigator.open(<ChoiceDialog {...props} />, { label: text(props.titleKey) });
  },
};

const ChoiceDialog = observer(function ChoiceDialog(props: Props) {
  const { titleKey, externalMessageKey, primaryKey, positiveKey, thirdKey } = props;
  return (
    <div className={styles.card}>
      <h2 className={styles.title}>{text(titleKey)}</h2>
      {externalMessageKey && <p className={styles.message}>{text(externalMessageKey)}</p>}
      <div className={styles.buttons}>
        <button type="button" className={styles.primary} onClick={props.onPrimary}>
          {text(primaryKey).toUpperCase()}
        </button>
        {positiveKey && (
          <button type="button" className={styles.other} onClick={props.onSecondary}>
            {text(positiveKey).toUpperCase()}
          </button>
        )}
        {thirdKey && (
          <button type="button" className={styles.other} onClick={props.onThird}>
            {text(thirdKey).toUpperCase()}
          </button>
        )}
      </div>
    </div>
  );
});
