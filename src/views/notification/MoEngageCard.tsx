import { observer } from "mobx-react-lite";
import { useLayoutEffect, useState } from "react";
import { text } from "~/locale/AppTranslations";
import { CardInbox } from "~/provider/notification/CardInbox";
import { AppBar } from "~/ui/AppBar";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import { CardsListWidget, NoCards } from "./CardsListWidget";
import styles from "./MoEngageCard.module.css";

/** The inbox of the offers that the engagement service sends: a tab for each of their categories. */
export const MoEngageCard = observer(function MoEngageCard() {
  const [inbox] = useState(() => new CardInbox());
  const [index, setIndex] = useState(0);
  // The service learns that its cards are looked at before `Loaded` asks for them.
  useLayoutEffect(inbox.open, [inbox]);
  const { categories } = inbox;

  return (
    <>
      <AppBar title={text("moe_inbox")} />
      {categories.length > 0 ? (
        <Tabs index={Math.min(index, categories.length - 1)} onSelect={setIndex}>
          <TabBar tabs={categories.map(labelOf)} label={text("moe_inbox")} className={styles.tabs} />
          <TabPages>
            {categories.map(category => (
              <ScrollView key={category} onRefresh={inbox.refresh}>
                <CardsListWidget cards={inbox.cardsOf(category)} onAction={inbox.onCardAction} />
              </ScrollView>
            ))}
          </TabPages>
        </Tabs>
      ) : (
        <ScrollView onRefresh={inbox.refresh}>
          <Loaded of={inbox.info}>{() => <NoCards />}</Loaded>
        </ScrollView>
      )}
    </>
  );
});

/** A category that the texts don't know yet is called as the service calls it. */
function labelOf(category: string): string {
  const key = `moe_${category}`;
  const label = text(key);
  return label === key ? category : label;
}
