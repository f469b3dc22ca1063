/*
 * Shows what is known of one scanned receipt as labels and values, with a button at the foot that
 * closes the page. The receipt comes in whole through openScannedReceipt, so nothing is fetched
 * here.
 */
import { observer } from "mobx-react-lite";
import { Fragment } from "react";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { momentOf } from "~/locale/formatTime";
import type { ScannedReceipt } from "~/model/receipt/ScannedReceipt";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./ScanReceiptDetailView.module.css";

export function openScannedReceipt(receipt: ScannedReceipt): void {
  void navigator.pushView(<ScanReceiptDetailView receipt={receipt} />);
}

const ScanReceiptDetailView = observer(function ScanReceiptDetailView(props: { receipt: ScannedReceipt }) {
  const { billId, createdAt, store, ticket, price } = props.receipt;
  const close = useClose();
  // Each key is also the translation key of its label, and the rows keep the order in which they
  // are written here. An entry without a value is dropped together with its label, so a receipt
  // without a ticket has no ticket row.
  const known = Object.entries({
    scan_receipt_code: billId,
    scan_receipt_time: momentOf(createdAt),
    scan_receipt_store: store,
    scan_receipt_ticket: ticket,
  }).filter(([, value]) => value);
  // The price stands apart from the filtered entries, so it is shown even when it is 0.
  return (
    <>
      <AppBar title={text("scan_receipt_detail")} />
      <ScrollView>
        <dl className={styles.card}>
          {known.map(([key, value]) => (
            <Fragment key={key}>
              <dt>{text(key)}</dt>
              <dd>{value}</dd>
            </Fragment>
          ))}
          <dt>{text("scan_receipt_price")}</dt>
          <dd className={styles.price}>{dong(price)}</dd>
        </dl>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={() => close()}>{text("confirm")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
