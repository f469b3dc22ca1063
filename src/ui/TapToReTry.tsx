import { CircleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import styles from "./TapToReTry.module.css";

/** Stands at the end of a list whose next part could not be loaded; a tap tries again. */
export const TapToReTry = observer(function TapToReTry({ onPress }: { onPress: () => void }) {
  return (
    <button type="button" className={styles.button} onClick={onPress}>
      <CircleAlert size={25} color="var(--primary)" />
      {text("newsfeed_loadmore_error")}
    </button>
  );
});
