import { useEffect } from "react";
import type { Card } from "~/platform/engagementCards";
import type { CardActionCallback } from "~/provider/notification/CardInbox";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./BasicCard.module.css";
import { CardFrame } from "./CardFrame";
import { CardHtml } from "./CardHtml";
import { cardParts } from "./cardParts";
import { navigateFromMoEngage } from "./navigateFromMoEngage";

interface Props {
  card: Card;
  onAction: CardActionCallback;
}

/** A card of the inbox with a small picture beside its texts. */
export function BasicCard({ card, onAction }: Props) {
  const image = cardParts.image(card);
  const button = cardParts.button(card);
  // Once, also when the card comes anew.
  useEffect(() => onAction("SHOWN", card, -1), []);

  const open = () => {
    navigateFromMoEngage(cardParts.container(card)?.actions);
    onAction("CLICK", card, -1);
  };
  const pressButton = () => {
    if (!button) return;
    onAction("CLICK", card, button.id);
    navigateFromMoEngage(button.actions);
  };
  return (
    <CardFrame
      card={card}
      onOpen={open}
      onButton={pressButton}
      onDelete={() => onAction("DELETE", card, -1)}
      fontSize={16}
    >
      <div className={styles.row}>
        {image?.content && (
          <div className={styles.image}>
            <CustomNetworkImage image={image.content} height="auto" />
          </div>
        )}
        <div className={styles.texts}>
          <CardHtml part={cardParts.header(card)} lines={1} fontSize={16} />
          <CardHtml part={cardParts.message(card)} lines={4} fontSize={12} />
        </div>
      </div>
    </CardFrame>
  );
}
