/*
 * Shows a waiting page that asks the back end for the open order's state again and again, then
 * hands the order to showOutcome. The asking starts as the page mounts and ends once the order
 * isn't unpaid any more or the page is gone.
 */
import { Clock } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { oneAtATime } from "~/core/oneAtATime";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import { text, textFormat } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import styles from "../result/ResultPage.module.css";
import { showOutcome } from "../result/showOutcome";

/** Milliseconds between two questions. */
const PAUSE = 3000;

/** Waits, for as long as the shopper does, until the back end knows that an order is paid. Some services report it twice. */
export const checkPayment = oneAtATime((order: number) =>
  navigator.pushView(<PaymentCheckView order={order} />),
);

const PaymentCheckView = observer(function PaymentCheckView({ order }: { order: number }) {
  const close = useClose();
  // An effect event calls the latest close, so the effect can do without dependencies and a new
  // render doesn't start a second loop.
  const leave = useEffectEvent(() => close());
  useEffect(() => {
    let isLeft = false;
    const follow = async () => {
      const open = read(OpenOrder);
      // Asks before it waits, so an order that is paid already is shown without a pause. A page
      // left during a pause still asks once more before the loop ends.
      while ((await open.look())?.state === "unpaid" && !isLeft) await wait(PAUSE);
      if (!isLeft) leave();
      // Reached after the shopper has gone back, too, then with an order that may still be unpaid.
      showOutcome(open.order);
    };
    void follow();
    return () => {
      isLeft = true;
    };
  }, []);
  return (
    <>
      <AppBar title={text("opc_payment_orders_title")} />
      <ScrollView>
        <div className={styles.head}>
          <Clock size={64} />
          <h2>{text("opc_checking_payment")}</h2>
          <p>{textFormat("opc_checking_payment_body", [order])}</p>
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton isPale onPress={() => close()}>
          {text("go_back")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});
