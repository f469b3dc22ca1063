/*
 * Lists the member's receipts and opens the tapped one on a page of its own. The list lives in
 * ReceiptProvider, and both the app bar and CardData read it from there, so the count in the title
 * follows the response as it loads. The visit and each reload are logged.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { keyOfReceipt } from "~/model/receipt/Receipt";
import { ReceiptProvider } from "~/provider/receipt/ReceiptProvider";
import { AppBar } from "~/ui/AppBar";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { ShopButton } from "~/views/navigation/ShopButton";
import { NotificationIcon } from "~/views/notification/NotificationIcon";
import { CardData } from "./CardData";
import { openReceipt } from "./ReceiptDetailView";
import { ReceiptItem } from "./ReceiptItem";
import styles from "./ReceiptsView.module.css";

/** The receipts of what the member bought in the stores. */
export const ReceiptsView = observer(function ReceiptsView() {
  const provider = read(ReceiptProvider);
  // The empty list of dependencies ties this to the mount, so new renders don't log another visit.
  useEffect(() => appAnalytics.logReceipt("browse"), []);
  const refresh = () => {
    // CardData gives this same function to its error view, so a retry after a failure is logged as
    // a reload too.
    appAnalytics.logReceipt("reload");
    return provider.initProvider({ forceToUpdate: true });
  };
  // Undefined before there is data. Below, that and 0 are treated alike, so the title ends in
  // "(3)" for three receipts but never in "(0)".
  const count = provider.receipts.data?.length;
  // The rows are keyed by keyOfReceipt, since a receipt's number alone may occur in two stores.
  return (
    <>
      <AppBar
        title={count ? `${text("receipt_title")} (${count})` : text("receipt_title")}
        actions={count ? <NotificationIcon /> : <ECMIcon source="receipt" />}
      />
      <CardData
        of={provider.receipts}
        onRefresh={refresh}
        empty={
          <EmptyListUI
            titleKey="receipt_empty_title"
            descriptionKey="receipt_empty_desc"
            button={<ShopButton />}
          />
        }
      >
        {receipts => (
          <ul className={styles.list}>
            {receipts.map(receipt => (
              <li key={keyOfReceipt(receipt)}>
                <button type="button" onClick={() => openReceipt(receipt)}>
                  <ReceiptItem receipt={receipt} isLink />
                </button>
              </li>
            ))}
          </ul>
        )}
      </CardData>
    </>
  );
});
