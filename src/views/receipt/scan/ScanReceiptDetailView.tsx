import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { dong, momentOf } from "~/locale/format";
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
  return (
    <>
      <AppBar title={text("scan_receipt_detail")} />
      <ScrollView>
        <dl className={styles.card}>
          <dt>{text("scan_receipt_code")}</dt>
          <dd>{billId}</dd>
          <dt>{text("scan_receipt_time")}</dt>
          <dd>{momentOf(createdAt)}</dd>
          <dt>{text("scan_receipt_store")}</dt>
          <dd>{store}</dd>
          <dt>{text("scan_receipt_ticket")}</dt>
          <dd>{ticket}</dd>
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
