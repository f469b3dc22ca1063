import { JsonError, type JsonReader } from "~/core/JsonReader";
import { wholeNumber } from "~/core/utility";

/** An order that the back end has taken, and where it is paid, as far as that is known. */
export type PlacedOrder = Partial<AnsweredOrder> & Pick<AnsweredOrder, "id" | "total">;
type AnsweredOrder = ReturnType<typeof readPlacedOrder>;
export const readPlacedOrder = (json: JsonReader) => {
  const transaction = json.object("transaction");
  const id = wholeNumber(transaction.looseText("id", ""));
  if (id === undefined) throw new JsonError("the order has no number");
  return {
    id,
    /** In dong. */
    total: transaction.looseInt("total_price"),
    vnpayUrl: addressIn(json, "info_payment", "url"),
    vnpayCcUrl: addressIn(json, "info_payment_vnpay_cc", "url"),
    vnpayQrUrl: addressIn(json, "info_payment_vnpay_qr", "url"),
    momoDeeplink: addressIn(json, "info_payment_momo", "deeplink"),
    infoPaymentZalo: orNothing(() => readInfoPaymentZalo(json.object("info_payment_zalo"))),
  };
};

/** What the ZaloPay app needs to know of an order. */
export type InfoPaymentZalo = ReturnType<typeof readInfoPaymentZalo>;
const readInfoPaymentZalo = (json: JsonReader) => ({
  zpTransToken: json.text("zp_trans_token"),
  appId: json.int("app_id", -1),
});

const addressIn = (json: JsonReader, block: string, key: string) =>
  orNothing(() => json.object(block).text(key) || undefined);

/** A payment that can't be read is as good as none. The order stands all the same. */
function orNothing<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

/** Why the back end doesn't take an order: a key, or what it has against each part, or what has become of a flash sale. */
export interface OrderRefusal {
  message: unknown;
}
