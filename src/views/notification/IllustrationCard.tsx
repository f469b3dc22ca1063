import type { Card } from "~/platform/engagementCards";
import type { CardActionCallback } from "~/provider/notification/CardInbox";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { CardFrame } from "./CardFrame";
import { CardHtml } from "./CardHtml";
import { cardParts } from "./cardParts";
import styles from "./IllustrationCard.module.css";
import { navigateFromMoEngage } from "./navigateFromMoEngage";

interface Props {
  card: Card;
  onAction: CardActionCallback;
}

/** A card of the inbox with a large picture above its texts. */
export function IllustrationCard({ card, onAction }: Props) {
  const image = cardParts.image(card);
  const button = cardParts.button(card);
  const open = () => {
    onAction("CLICK", card, -1);
    navigateFromMoEngage(cardParts.container(card)?.actions);
  };
  const pressButton = () => {
    if (!button) return;
    navigateFromMoEngage(button.actions);
    onAction("CLICK", card, button.id);
  };
  return (
    <CardFrame
      card={card}
      onOpen={open}
      onButton={pressButton}
      onDelete={() => onAction("DELETE", card, -1)}
      fontSize={12}
    >
      {image?.content && (
        <div className={card.isPinned ? styles.image : styles.topImage}>
          <CustomNetworkImage image={image.content} fit="cover" />
        </div>
      )}
      <CardHtml part={cardParts.header(card)} lines={2} fontSize={16} />
      <CardHtml part={cardParts.message(card)} lines={4} fontSize={12} />
    </CardFrame>
  );
}
