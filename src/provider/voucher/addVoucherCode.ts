import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";
import { addToCart } from "./addToCart";

/**
 * Adds a voucher to the cart of which only the code is known, as one of the shop's, and gives it as the cart has it then.
 */
export async function addVoucherCode(code: string): Promise<VoucherLoyalty | undefined> {
  await addToCart(readVoucherLoyalty(new JsonReader({ code, title: code }), "Voucher"));
  return read(ECMProvider).vouchers.find(other => other.code.toUpperCase() === code.toUpperCase());
}
