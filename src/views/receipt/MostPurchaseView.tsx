/*
 * Lists the names of the products that the member buys most, numbered in the order in which the
 * provider gives them. CardData sees to the card, the loading and the failures, and gets the
 * response and the empty view from here.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ReceiptProvider } from "~/provider/receipt/ReceiptProvider";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { ShopButton } from "~/views/navigation/ShopButton";
import { CardData } from "./CardData";
import styles from "./MostPurchaseView.module.css";

/** What the member buys most in the stores. */
export const MostPurchaseView = observer(function MostPurchaseView() {
  const provider = read(ReceiptProvider);
  const empty = (
    <EmptyListUI
      titleKey="receipt_most_purchase_title"
      descriptionKey="receipt_most_purchase_description"
      button={<ShopButton />}
    />
  );
  // A pull goes through initProvider, the same call that the page of receipts makes, and not
  // through this response's own load. The rows are keyed by place, since two products could share
  // a name.
  return (
    <>
      <AppBar title={text("receipt_most_purchase")} actions={<ECMIcon source="most_purchase" />} />
      <CardData
        of={provider.mostPurchaseProducts}
        onRefresh={() => provider.initProvider({ forceToUpdate: true })}
        empty={empty}
      >
        {products => (
          <ol className={styles.list}>
            {products.map(({ productName }, place) => (
              <li key={place}>{productName}</li>
            ))}
          </ol>
        )}
      </CardData>
    </>
  );
});
