/*
 * Draws the summary of a receipt, as a row of the list and as the head of its own page. With
 * isLink it gets the look of a link and a chevron, but the tap itself is left to the button around
 * it.
 */
import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { itemsOf } from "~/locale/counted";
import { dong } from "~/locale/format";
import type { Receipt } from "~/model/receipt/Receipt";
import styles from "./ReceiptItem.module.css";

interface Props {
  receipt: Receipt;
  /** Whether it leads to what stands on the receipt. */
  isLink?: boolean;
}

/** A receipt in short: when, where, and how much. */
export const ReceiptItem = observer(function ReceiptItem({ receipt, isLink }: Props) {
  const { saleDate, quantity, storeName, amount, originalPrice } = receipt;
  // Parts the year from the rest: "05/03/2024" becomes "05/03" with "2024" beside it.
  const date = saleDate.split("/");
  // Without an amount no price is shown at all. The original price is struck through only when it
  // is higher: 60000 shows beside 52000, but 52000 beside 52000 doesn't.
  return (
    <span className={isLink ? styles.link : styles.head}>
      <span className={styles.date}>
        <b>{date.slice(0, 2).join("/")}</b>
        <span>{date.slice(2).join("/")}</span>
      </span>
      <span className={styles.purchase}>
        <span className={styles.place}>
          <b>{itemsOf(Number(quantity))}</b>
          <span>{storeName}</span>
        </span>
        {amount !== undefined && (
          <span className={styles.price}>
            <b>{dong(amount)}</b>
            {originalPrice > amount && <s>{dong(originalPrice)}</s>}
          </span>
        )}
      </span>
      {isLink && <ChevronRight size={20} color="var(--primary)" />}
    </span>
  );
});
