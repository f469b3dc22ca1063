import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import { callOff } from "../payment/callOff";
import { HotlineLine } from "./HotlineLine";
import styles from "./ResultPage.module.css";
import { isCheckoutOpen } from "./showOutcome";

/** An order wasn't paid. The page below lets the shopper try again. */
export const ECMRegisterErrorView = observer(function ECMRegisterErrorView(props: {
  zaloPayMessage?: string;
}) {
  const close = useClose();
  // The points and the vouchers of the unpaid order are free again for the next one. Without a checkout there is none:
  // the page below has the way to pay the same order.
  const retry = async () => {
    if (!isCheckoutOpen() || (await callOff())) close();
  };
  return (
    <>
      <AppBar title={text("opc_payment_orders_title")} />
      <ScrollView>
        <div className={styles.head}>
          <img src="/assets/images/order_online/icon-error.svg" width={76} height={76} alt="" />
          {props.zaloPayMessage && <h2>{props.zaloPayMessage}</h2>}
          <h2>{text("e_register_error_title")}</h2>
          <p>{text("e_register_error_body")}</p>
          <HotlineLine
            number={currentStore.hotline}
            before={text("e_register_success_body_hotline_prefix")}
            behind={text("e_register_success_body_hotline_suffix")}
          />
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={retry}>{text("e_try_again")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
