import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useState } from "react";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { AppBar } from "~/ui/AppBar";
import { ask } from "~/ui/dialog/ask";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { WebPage } from "~/views/common/WebPage";
import { isCheckoutOpen, showPaid, showUnpaid } from "../result/showOutcome";
import { callOff, wantsToCallOff } from "./callOff";

interface Props {
  paymentUrl: string;
  /** The order that is paid here. */
  orderId: number;
}

/** How long the page may take to show, in milliseconds. */
const PATIENCE = 20_000;

/** The payment service's own page. It is left only with an answer to what becomes of the order. */
export const ECMPaymentWebView = observer(function ECMPaymentWebView({ paymentUrl, orderId }: Props) {
  const close = useClose();
  const [attempt, setAttempt] = useState(0);
  const [isLoaded, setLoaded] = useState(false);
  const tellSlowPage = useEffectEvent(() => {
    if (isLoaded) return;
    const answers = { again: text("e_try_again"), other: text("e_another_payment_method") };
    void ask({ title: text("some_thing_wrong"), answers }).then(answer => {
      if (answer === "again") setAttempt(attempt + 1);
      else if (answer === "other") close();
    });
  });
  useEffect(() => {
    const timer = setTimeout(() => tellSlowPage(), PATIENCE);
    return () => clearTimeout(timer);
  }, [attempt]);

  const leave = async () => {
    const answers = { close: text(isCheckoutOpen() ? "another_payment_method" : "close") };
    const tell = (title: string) => ask({ title, answers });
    if ((await wantsToCallOff()) && (await callOff(tell))) close();
  };
  useBack(() => {
    void leave();
    return true;
  });
  const takeMessage = (message: unknown) => {
    // Of several reports the first one counts.
    if (typeof message !== "string" || read(OpenOrder).order?.id !== orderId) return;
    if (message === "success") void showPaid();
    else showUnpaid();
  };
  return (
    <>
      <AppBar title={text("e_zalopay_webview")} onBack={leave} />
      <WebPage
        key={attempt}
        url={paymentUrl}
        title={text("e_zalopay_webview")}
        onMessage={takeMessage}
        onLoad={() => setLoaded(true)}
      />
    </>
  );
});
