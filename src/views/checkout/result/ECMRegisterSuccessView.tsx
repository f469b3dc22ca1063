/*
 * Confirms a placed order in two layers: the head needs only the number and message passed in,
 * while the details wait for the tracking response and are drawn by PlacedOrderDetail. The app bar
 * offers no way back, so the page is left by its two buttons, one for the order and one for the
 * home tab. Surveys and the hotline stand outside the loaded part and don't depend on it.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { ECMTrackingOrderProvider } from "~/provider/order/ECMTrackingOrderProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageFoot } from "~/ui/PageFoot";
import { showTab } from "~/views/navigation/simpleTargets";
import { openOrder } from "~/views/order/history/openOrder";
import { HotlineLine } from "./HotlineLine";
import { PlacedOrderDetail } from "./PlacedOrderDetail";
import styles from "./ResultPage.module.css";
import { Surveys } from "./Surveys";

interface Props {
  order: number;
  /**
   * Becomes a heading above the confirmation. showOutcome sets it for orders paid by zalo only;
   * without it the heading is left out.
   */
  zaloPayMessage?: string;
}

/** An order stands. Its number is there at once, also when nothing else of it can be had. */
export const ECMRegisterSuccessView = observer(function ECMRegisterSuccessView({
  order,
  zaloPayMessage,
}: Props) {
  // showOutcome and showPlacedOrder both call loadTracking for this number before they open the
  // page, and the response is looked up here by the same number.
  const tracking = read(ECMTrackingOrderProvider).trackingOf(order);
  // Goes to the home tab first and opens the order after that, the same two steps that showOutcome
  // takes for a vnpayqr order.
  const showOrder = () => {
    showTab(ViewIndex.Home);
    void openOrder(order, 0);
  };
  return (
    <>
      <AppBar title={text("opc_payment_orders_title")} back={false} />
      <ScrollView>
        <div className={styles.head}>
          <img src="/assets/images/order_online/icon-success.svg" width={70} height={70} alt="" />
          {zaloPayMessage && <h2>{zaloPayMessage}</h2>}
          <h2>{text("your_order_confirmed")}</h2>
          <p>
            {text("order_placed_number")} <b className={styles.number}>{order}</b>
          </p>
        </div>
        <Loaded of={tracking}>{detail => <PlacedOrderDetail order={detail} />}</Loaded>
        <Surveys />
        <HotlineLine
          number={settings.hotline}
          before={text("contact_hotline_01")}
          behind={text("contact_hotline_02")}
        />
      </ScrollView>
      <PageFoot>
        <PrimaryButton isPale onPress={showOrder}>
          {text("view_your_order")}
        </PrimaryButton>
        <PrimaryButton onPress={() => showTab(ViewIndex.Home)}>
          {text("e_order_success_button")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});
