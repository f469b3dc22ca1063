/*
 * Lists the scanned receipts page by page and opens the tapped one. A single ScannedReceiptSource
 * ties the page together: the list draws its receipts, the indicator follows its progress, and a
 * pull refreshes it. When there are none, a button closes the page to get back to the camera.
 */
import { ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { momentOf } from "~/locale/formatTime";
import type { ScannedReceipt } from "~/model/receipt/ScannedReceipt";
import { ScannedReceiptSource } from "~/provider/receipt/ScannedReceiptSource";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { LoadMoreIndicator } from "~/ui/list/LoadMoreIndicator";
import { PagedList } from "~/ui/list/PagedList";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { openScannedReceipt } from "./ScanReceiptDetailView";
import styles from "./ScanReceiptHistoryView.module.css";

export function openScannedReceipts(): void {
  void navigator.pushView(<ScanReceiptHistoryView />);
}

/** The receipts that the member has scanned. */
const ScanReceiptHistoryView = observer(function ScanReceiptHistoryView() {
  // The initializer runs once per mount. A source made on each render would forget the pages it
  // had fetched.
  const [source] = useState(() => new ScannedReceiptSource());
  // The camera waits below.
  const close = useClose();
  const scan = <PrimaryButton onPress={() => close()}>{text("scan_receipt_now")}</PrimaryButton>;
  // The empty view belongs to the indicator, so the list needs no case of its own for a member
  // without scans.
  const indicator = (
    <LoadMoreIndicator
      source={source}
      finishedTextKey="scan_receipt_loaded_all_items"
      empty={<EmptyListUI titleKey="scan_receipt_empty_items" button={scan} />}
    />
  );
  // The refresh is passed on as a bare function, so it has to work without being called on the
  // source.
  return (
    <>
      <AppBar title={text("scan_receipt_history_long_title")} />
      <ScrollView onRefresh={source.refreshInPlace}>
        <PagedList source={source} indicator={indicator}>
          {receipt => <Row receipt={receipt} />}
        </PagedList>
      </ScrollView>
    </>
  );
});

const Row = observer(function Row({ receipt }: { receipt: ScannedReceipt }) {
  const { campaign, price, store, createdAt } = receipt;
  // The row hands on the receipt that it already has, so its page can open without a request.
  return (
    <button type="button" className={styles.row} onClick={() => openScannedReceipt(receipt)}>
      <span>
        <b>{campaign}</b>
        <b>{dong(price)}</b>
        <span>{store}</span>
        <small>{momentOf(createdAt)}</small>
      </span>
      <ChevronRight size={20} color="var(--primary)" />
    </button>
  );
});
