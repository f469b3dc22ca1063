import { CircleCheck } from "lucide-react";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { darken } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./AppSnackBar.module.css";
import { messageList } from "./messageList";

interface TopFlash {
  duration?: number;
  /** A picture in front of the text. */
  leadingImage?: string;
  /** Whether the icon stands behind the text; a leading picture takes its place. */
  showTrailing?: boolean;
  icon?: ReactNode;
  /** The colour ("#RRGGBB") of the stall that the message comes from. */
  stallColor?: string;
}

export const AppSnackBar = {
  /** A text at the bottom. */
  showFlushbar(
    message: string,
    { duration = 2000, onClose }: { duration?: number; onClose?: () => void } = {},
  ) {
    const content = <p className={styles.flushbar}>{message}</p>;
    messageList.show({ place: "bottom", content, duration, onClose });
  },

  /** The text of a key on top, plain or with a picture or an icon. */
  showSimpleTopFlash(key: string, { duration = 2000, ...look }: TopFlash = {}) {
    messageList.show({ place: "top", content: <TopFlashView messageKey={key} {...look} />, duration });
  },

  /** A text on top, over the whole width, for a moment. */
  showHighlightTopMessage(message: string) {
    const content = <p className={styles.highlight}>{message}</p>;
    messageList.show({ place: "top", content, duration: 1000 });
  },
};

const TopFlashView = observer(function TopFlashView({
  messageKey,
  leadingImage,
  showTrailing,
  icon = <CircleCheck size={22} />,
  stallColor,
}: TopFlash & { messageKey: string }) {
  const form = leadingImage ? styles.withImage : showTrailing ? styles.withIcon : "";
  return (
    <div className={`${styles.flash} ${form}`} style={{ background: stallColor && darken(stallColor, 35) }}>
      {leadingImage && (
        <span className={styles.picture}>
          <CustomNetworkImage image={leadingImage} />
        </span>
      )}
      <p>{text(messageKey)}</p>
      {!leadingImage && showTrailing && icon}
    </div>
  );
});
