import { useEffect } from "react";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./BasicCard.module.css";
import { CardFrame, type CardProps } from "./CardFrame";
import { CardHtml } from "./CardHtml";
import { cardParts } from "./cardParts";

/** A card of the inbox with a small picture beside its texts. */
export function BasicCard({ card, onAction }: CardProps) {
  const image = cardParts.image(card);
  // Once, also when the card comes anew.
  useEffect(() => onAction("SHOWN", card, -1), []);
  return (
    <CardFrame card={card} onAction={onAction}>
      <div className={styles.row}>
        {image?.content && (
          <div className={styles.image}>
            <CustomNetworkImage image={image.content} height="auto" />
          </div>
        )}
        <div className={styles.texts}>
          <CardHtml part={cardParts.header(card)} lines={1} isTitle />
          <CardHtml part={cardParts.message(card)} lines={4} />
        </div>
      </div>
    </CardFrame>
  );
}
