/*
 * Shows a voucher in two tabs, its products and its conditions, and listens for notifications as
 * long as it is mounted. A notification about this voucher sets isTaken, which is handed down to
 * VoucherConditions and withdraws the code there. The listener is bound to the voucher, so another
 * voucher in the props renews it.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { NotificationType } from "~/model/notification/NotificationType";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { ReceiveNotificationHandler } from "~/provider/notification/ReceiveNotificationHandler";
import { AppBar } from "~/ui/AppBar";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import { VoucherProducts } from "../product/VoucherProducts";
import { VoucherConditions } from "./VoucherConditions";

/** A voucher of the shop: what it is for, and the way to use it, online or at the till. */
export const VoucherDetailsView = observer(function VoucherDetailsView({
  voucher,
}: {
  voucher: VoucherItem;
}) {
  const [tab, setTab] = useState(1);
  const [isTaken, setTaken] = useState(false);
  // The empty dependency list logs the visit once per mount, not at each render or change of tab.
  useEffect(() => appAnalytics.logUsingVoucher("detail"), []);
  // The till tells when it has taken a code.
  useEffect(
    () =>
      ReceiveNotificationHandler.onNewNotification.listen(({ type, o2oId }) => {
        // Each O2O notification brings the message, but only one with this voucher's id withdraws
        // the code: with voucher 10 open, an o2oId of 12 leaves its barcode in place.
        if (type !== NotificationType.O2O) return;
        if (o2oId === voucher.id) setTaken(true);
        AppSnackBar.showFlushbar(text("offline_pmh_error_0"));
      }),
    [voucher],
  );
  return (
    <>
      <AppBar title={text("vc_voucher_detail")} />
      <Tabs index={tab} onSelect={setTab}>
        <TabBar tabs={[text("voucher_tab_products"), text("voucher_tab_condition")]} />
        <TabPages>
          <VoucherProducts voucher={voucher} />
          <VoucherConditions voucher={voucher} isTaken={isTaken} />
        </TabPages>
      </Tabs>
    </>
  );
});
