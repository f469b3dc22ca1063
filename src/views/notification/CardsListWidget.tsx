/*
 * Lists cards in the order given, each in the view for its template, or shows that there are none.
 */
import type { Card } from "~/platform/engagementCards";
import type { CardActionCallback } from "~/provider/notification/CardInbox";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { ShopButton } from "~/views/navigation/ShopButton";
import { BasicCard } from "./BasicCard";
import styles from "./CardsListWidget.module.css";
import { IllustrationCard } from "./IllustrationCard";

/** The cards of one category. */
export function CardsListWidget({ cards, onAction }: { cards: Card[]; onAction: CardActionCallback }) {
  if (cards.length === 0) return <NoCards />;
  // The id as key keeps a card mounted when the list is fetched again, so a basic card doesn't
  // report once more that it was shown.
  return (
    <ul className={styles.list}>
      {cards.map(card => {
        // Every template other than "basic" is drawn as an illustration.
        const View = card.template === "basic" ? BasicCard : IllustrationCard;
        return (
          <li key={card.id}>
            <View card={card} onAction={onAction} />
          </li>
        );
      })}
    </ul>
  );
}

export function NoCards() {
  return (
    <div className={styles.none}>
      <EmptyListUI titleKey="moe_No_Data" button={<ShopButton />} />
    </div>
  );
}
