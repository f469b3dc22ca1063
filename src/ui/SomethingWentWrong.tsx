import { CircleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import styles from "./SomethingWentWrong.module.css";

/** The refusal of a voucher, which has a title of its own. */
const VOUCHER_REFUSED = "unexpected_error_pmh_id";

interface Props {
  onPress: () => void;
  messageKey?: string;
}

/** Stands in for what could not be loaded; a tap tries again. */
export const SomethingWentWrong = observer(function SomethingWentWrong({
  onPress,
  messageKey = "newsfeed_loadmore_error",
}: Props) {
  return (
    <button type="button" className={styles.button} onClick={onPress}>
      {messageKey === VOUCHER_REFUSED ? (
        <span className={styles.title}>{text("error_pm_title")}</span>
      ) : (
        <CircleAlert size={25} color="var(--primary)" />
      )}
      <span>{text(messageKey)}</span>
    </button>
  );
});
