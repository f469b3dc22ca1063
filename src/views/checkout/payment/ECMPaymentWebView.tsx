/*
 * Shows the payment address in a web page within the app and turns the messages that come from it
 * into an outcome for the open order. Going back by the bar or by the navigator runs the same
 * step, which asks, calls the order off, and closes the page only if that worked. The link to
 * another way to pay skips the question.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { AppBar } from "~/ui/AppBar";
import { LinkButton } from "~/ui/button/LinkButton";
import { ask } from "~/ui/dialog/ask";
import { useClose, useLeave } from "~/ui/navigator/entryContext";
import { WebPage } from "~/views/common/WebPage";
import { isCheckoutOpen, showPaid, showUnpaid } from "../result/showOutcome";
import { callOff, wantsToCallOff } from "./callOff";

interface Props {
  paymentUrl: string;
  /** The order that is paid here. */
  orderId: number;
}

/** The payment service's own page. It is left only with an answer to what becomes of the order. */
export const ECMPaymentWebView = observer(function ECMPaymentWebView({ paymentUrl, orderId }: Props) {
  const close = useClose();
  const leave = async () => {
    const answers = { close: text(isCheckoutOpen() ? "another_payment_method" : "close") };
    const tell = (title: string) => ask({ title, answers });
    // A no to the question ends it here: callOff isn't run, close isn't either, and false goes
    // back to the caller.
    const isLeft = (await wantsToCallOff()) && (await callOff(tell));
    if (isLeft) close();
    return isLeft;
  };
  useLeave(leave);
  const takeMessage = (message: unknown) => {
    // Of several reports the first one counts.
    if (typeof message !== "string" || read(OpenOrder).order?.id !== orderId) return;
    // Only this exact word counts as paid. Whatever other string arrives, an empty one included,
    // is shown as unpaid.
    if (message === "success") void showPaid();
    else showUnpaid();
  };
  return (
    <>
      <AppBar title={text("e_zalopay_webview")} onBack={leave} />
      <WebPage
        url={paymentUrl}
        title={text("e_zalopay_webview")}
        onMessage={takeMessage}
        otherWay={
          <LinkButton onPress={async () => (await callOff()) && close()}>
            {text("e_another_payment_method")}
          </LinkButton>
        }
      />
    </>
  );
});
