import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { read } from "~/core/read";
import { wait } from "~/core/wait";
import { whenBack } from "~/core/whenBack";
import { text, textFormat } from "~/locale/AppTranslations";
import type { KnownOrder } from "~/model/checkout/SentOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { TotalAndButton } from "~/views/cart/total/TotalAndButton";
import { showOutcome } from "../result/showOutcome";
import { showPart } from "../showPart";
import { callOff, wantsToCallOff } from "./callOff";
import { canBePaid, payOrder } from "./payOrder";

interface Props {
  order: KnownOrder;
  /** The checkout leads to the other ways to pay. On its own page it can only be called off. */
  isOnItsPage?: boolean;
}

/** Leads on with an order that waits for its payment. There is one at a time, and no other can be sent meanwhile. */
export const WaitingOrder = observer(function WaitingOrder({ order, isOnItsPage }: Props) {
  useEffect(() => {
    void lookAgain();
    return whenBack(lookAgain);
  }, []);
  const another = isOnItsPage ? (
    <PrimaryButton isPale onPress={async () => (await wantsToCallOff()) && callOff()}>
      {text("e_cancel_payment_popup_confirm")}
    </PrimaryButton>
  ) : (
    <PrimaryButton isPale onPress={async () => (await callOff()) && showPart("checkout-payment")}>
      {text("another_payment_method")}
    </PrimaryButton>
  );
  const isKnown = canBePaid(order);
  return (
    <>
      <TotalAndButton label={textFormat("opc_waiting_order", [order.id])} total={order.total}>
        {isKnown ? (
          <PrimaryButton onPress={() => pay(order)}>{text("e_cancel_payment_popup_continue")}</PrimaryButton>
        ) : (
          another
        )}
      </TotalAndButton>
      {isKnown && another}
    </>
  );
});

/** The payment may have come without a word to the app. */
const lookAgain = async () => showOutcome(await read(OpenOrder).look());

/** It may have been paid, or called off, since. */
async function pay(order: KnownOrder): Promise<void> {
  // A browser opens no other window long after the tap.
  await behindLoading(() => Promise.race([lookAgain(), wait(3000)]));
  if (read(OpenOrder).order?.id === order.id) payOrder(order);
}
