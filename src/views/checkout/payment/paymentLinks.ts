import { read } from "~/core/read";
import { wholeNumber } from "~/core/utility";
import { finishOrder } from "~/provider/checkout/finishOrder";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { showPlacedOrder, showUnpaidOrder } from "../result/showPlacedOrder";

type Listener = (resultCode: number) => void;

/** The payment's page, while it is open. It then takes the links alone. */
let page: Listener | undefined;

/** Has the payment's page told what the links into the app say. Returns how to stop. */
export function onPaymentLink(listener: Listener): () => void {
  page = listener;
  return () => {
    if (page === listener) page = undefined;
  };
}

/**
 * Takes a link by which a payment service leads back into the app. False for any other link: it is one only while an
 * order waits for its payment, so that nobody else can empty the cart.
 */
export async function takePaymentLink(query: URLSearchParams): Promise<boolean> {
  const open = read(OpenOrder);
  await open.loaded;
  const { order } = open;
  if (order?.id === undefined) return false;
  const code = wholeNumber(query.get("resultCode") ?? "1");
  // Payment codes are answered by their own service.
  if (code === undefined || order.paymentType === "vnpayqr") return true;
  if (page) page(code);
  else if (code === 0 && query.get("message") === "Successful.") {
    finishOrder(order);
    showPlacedOrder({ order: order.id });
  } else showUnpaidOrder();
  return true;
}
