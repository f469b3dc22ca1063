/*
 * Gives a card its background, time, pin and unread badge, and reports what is done with it. A tap
 * on the card or on its own button goes through follow, which reports the click and then
 * navigates; a long press asks before it reports a deletion. The card itself never changes here:
 * the callback is told, and the card is drawn anew from what it is given.
 */
import { Bookmark } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type CSSProperties, type ReactNode, useId } from "react";
import { textOn } from "~/core/utility";
import { text } from "~/locale/AppTranslations";
import { formatDateTime } from "~/locale/formatTime";
import type { Card, CardAction } from "~/platform/engagementCards";
import type { CardActionCallback } from "~/provider/notification/CardInbox";
import { ask } from "~/ui/dialog/ask";
import { useLongPress } from "~/ui/useLongPress";
import styles from "./CardFrame.module.css";
import { CardHtml } from "./CardHtml";
import { cardParts, colorFromHex } from "./cardParts";
import { navigateFromMoEngage } from "./navigateFromMoEngage";

export interface CardProps {
  card: Card;
  onAction: CardActionCallback;
}

interface Props extends CardProps {
  /** The picture and the texts. */
  children: ReactNode;
}

/** What the cards of the inbox have in common. A long press offers to delete one. */
export const CardFrame = observer(function CardFrame({ card, onAction, children }: Props) {
  // The button over the card has no words of its own, so this id lets the content name it for
  // screen readers.
  const content = useId();
  const container = cardParts.container(card);
  const background = colorFromHex(container?.backgroundColor);
  const button = cardParts.button(card);
  // An element id of -1 stands for the card as a whole; its own button passes the id it came with.
  // The click is reported before the navigation starts.
  const follow = (actions: CardAction[] | undefined, elementId: number) => {
    onAction("CLICK", card, elementId);
    navigateFromMoEngage(actions);
  };
  const longPress = useLongPress(async () => {
    const answers = { close: text("close"), remove: text("Delete") };
    const answer = await ask({ title: text("moe_delete"), answers, tapOutside: true });
    // Closing the dialog gives another answer than "remove", and the card stays.
    if (answer === "remove") onAction("DELETE", card, -1);
  });

  // The two buttons are siblings, as one can't be nested in the other. The handlers for the long
  // press sit on the article around them and so cover both. The time comes in seconds and is
  // multiplied by 1000 for Date.
  return (
    <article className={styles.card} style={{ background, ...coloursOn(background) }} {...longPress}>
      {/* Lies over the whole card; only the card's own button lies higher. */}
      <button
        type="button"
        className={styles.open}
        aria-labelledby={content}
        onClick={() => follow(container?.actions, -1)}
      />
      {card.isPinned && <Bookmark className={styles.pin} size={20} fill="currentcolor" />}
      <div id={content}>{children}</div>
      <footer className={styles.footer}>
        <time>{formatDateTime(new Date(card.updatedAt * 1000))}</time>
        {button?.content && (
          <button type="button" className={styles.button} onClick={() => follow(button.actions, button.id)}>
            <CardHtml part={button} lines={1} />
          </button>
        )}
      </footer>
      {!card.isClicked && <span className={styles.badge} />}
    </article>
  );
});

/** On a dark card all that the sender gave no colour is white. */
function coloursOn(background: string | undefined): CSSProperties {
  // Any other colour leaves the style empty, so that the style sheet decides. The custom
  // properties are inherited by all that is drawn inside the card.
  const color = textOn(background);
  return color === "#fff" ? ({ color, "--muted": color, "--link": color } as CSSProperties) : {};
}
