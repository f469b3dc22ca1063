/*
 * Fills the common frame with a picture above a title of up to two lines and a message of up to
 * four. Unlike the basic card it doesn't report that it was shown.
 */
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { CardFrame, type CardProps } from "./CardFrame";
import { CardHtml } from "./CardHtml";
import { cardParts } from "./cardParts";
import styles from "./IllustrationCard.module.css";

/** A card of the inbox with a large picture above its texts. */
export function IllustrationCard({ card, onAction }: CardProps) {
  const image = cardParts.image(card);
  // Without a picture the texts move up. A pinned card has another style for its picture than one
  // without the pin.
  return (
    <CardFrame card={card} onAction={onAction}>
      {image?.content && (
        <div className={card.isPinned ? styles.image : styles.topImage}>
          <CustomNetworkImage image={image.content} fit="cover" />
        </div>
      )}
      <CardHtml part={cardParts.header(card)} lines={2} isTitle />
      <CardHtml part={cardParts.message(card)} lines={4} />
    </CardFrame>
  );
}
