import { X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, type TouchEvent, useRef } from "react";
import { text } from "~/locale/AppTranslations";
import styles from "./BottomSheet.module.css";
import { useClose } from "./navigator/entryContext";
import { PageFoot } from "./PageFoot";

/** So many pixels further down, a finger has swept the sheet away. */
const FAR_ENOUGH = 48;

interface Props {
  title: string;
  /** Scrolls when it must. */
  children: ReactNode;
  /** Stays in sight below it: the button, mostly. */
  foot?: ReactNode;
  /** Whether it keeps its height, however little is in it. */
  isTall?: boolean;
  /** Runs when its own button closes it. */
  onClose?: () => void;
}

/** What the navigator opens with the kind "sheet". */
export const BottomSheet = observer(function BottomSheet(props: Props) {
  const { title, children, foot, isTall, onClose } = props;
  const close = useClose();
  const leave = () => {
    onClose?.();
    close();
  };
  const start = useRef(0);
  const beginSwipe = ({ changedTouches }: TouchEvent) => {
    start.current = changedTouches[0].clientY;
  };
  const endSwipe = ({ changedTouches }: TouchEvent) => {
    if (changedTouches[0].clientY - start.current > FAR_ENOUGH) close();
  };
  return (
    <div className={isTall ? styles.tall : styles.sheet}>
      <div className={styles.head} onTouchStart={beginSwipe} onTouchEnd={endSwipe}>
        <h2 className={styles.title}>{title}</h2>
        <button type="button" className={styles.close} aria-label={text("close")} onClick={leave}>
          <X />
        </button>
      </div>
      <div className={styles.content}>{children}</div>
      {foot && <PageFoot>{foot}</PageFoot>}
    </div>
  );
});
