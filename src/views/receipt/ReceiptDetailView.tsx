/*
 * Opens a page with the lines of one receipt below its summary. The page holds an ApiResponse of
 * its own, which gets the lines from receiptProducts. That one is shared by all such pages, so a
 * receipt that is opened again can do without another request.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { Receipt } from "~/model/receipt/Receipt";
import { receiptProducts } from "~/provider/receipt/receiptProducts";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { CardData } from "./CardData";
import styles from "./ReceiptDetailView.module.css";
import { ReceiptItem } from "./ReceiptItem";

export function openReceipt(receipt: Receipt): void {
  void navigator.pushView(<ReceiptDetailView receipt={receipt} />);
}

/** What stands on a receipt. */
const ReceiptDetailView = observer(function ReceiptDetailView({ receipt }: { receipt: Receipt }) {
  // Made once per mount, since a new response on each render would lose what had been loaded.
  const [products] = useState(
    () => new ApiResponse(() => receiptProducts.get(receipt), ["language", "members-only"]),
  );
  // The order matters: renew comes first, so that the load asks for the lines anew instead of
  // getting those that are kept.
  const refresh = () => {
    receiptProducts.renew(receipt);
    return products.load();
  };
  const head = (
    <div className={styles.head}>
      <ReceiptItem receipt={receipt} />
    </div>
  );
  // A receipt without lines shows just its head. A line leaves out the paid part only when paid is
  // undefined, so a sum of 0 is still shown.
  return (
    <>
      <AppBar title={receipt.saleDate} actions={<ECMIcon source="receipt_detail" />} />
      <CardData of={products} onRefresh={refresh} head={head} empty={null}>
        {lines => (
          <ul className={styles.lines}>
            {lines.map(({ productName, quantity, paid }, index) => (
              // A product that was scanned twice may stand there twice.
              <li key={index}>
                <b>{productName}</b>
                <span>
                  {`${text("receipt_product_quantity")} ${quantity}`}
                  {paid !== undefined && ` | ${text("receipt_product_paid")} ${dong(paid)}`}
                </span>
              </li>
            ))}
          </ul>
        )}
      </CardData>
    </>
  );
});
