import { Bookmark } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type ReactNode, useId } from "react";
import { text } from "~/locale/AppTranslations";
import type { Card } from "~/platform/engagementCards";
import { PopupFlatButton } from "~/ui/button/PopupFlatButton";
import { navigator } from "~/ui/navigator/Navigator";
import { useLongPress } from "~/ui/useLongPress";
import styles from "./CardFrame.module.css";
import { CardHtml } from "./CardHtml";
import { cardParts, colorFromHex, getDateFromMillis } from "./cardParts";

interface Props {
  card: Card;
  /** A tap on the card, but not on its button. */
  onOpen: () => void;
  onButton: () => void;
  onDelete: () => void;
  /** Of the button. */
  fontSize: number;
  /** The picture and the texts. */
  children: ReactNode;
}

/** What the cards of the inbox have in common. A long press offers to delete one. */
export const CardFrame = observer(function CardFrame(props: Props) {
  const { card, onOpen, onButton, onDelete, fontSize, children } = props;
  const content = useId();
  const button = cardParts.button(card);
  const longPress = useLongPress(() => {
    const dialog = (
      <div className={styles.dialog}>
        <PopupFlatButton label={text("Delete")} onPress={onDelete} />
      </div>
    );
    void navigator.open(dialog, { label: text("Delete"), tapOutside: true });
  });

  return (
    <article
      className={styles.card}
      style={{ background: colorFromHex(cardParts.container(card)?.backgroundColor) }}
      {...longPress}
    >
      {/* Lies over the whole card; only the card's own button lies higher. */}
      <button type="button" className={styles.open} aria-labelledby={content} onClick={onOpen} />
      {card.isPinned && <Bookmark className={styles.pin} size={20} />}
      <div id={content}>{children}</div>
      <footer className={styles.footer}>
        <time>{getDateFromMillis(card.updatedAt * 1000)}</time>
        {button?.content && (
          <button type="button" className={styles.button} onClick={onButton}>
            <CardHtml part={button} lines={1} fontSize={fontSize} />
          </button>
        )}
      </footer>
      {!card.isClicked && <span className={styles.badge} />}
    </article>
  );
});
