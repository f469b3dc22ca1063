import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { readVoucherLoyalty, type VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";

/**
 * Puts a voucher into the cart of which only the code is known, and gives it as the cart has it then. It takes the place
 * of the shop's other one.
 */
export async function addVoucherCode(code: string): Promise<VoucherLoyalty | undefined> {
  const cart = read(ECMProvider);
  const others = cart.vouchers.filter(({ vouchersType }) => vouchersType !== "Voucher");
  const voucher = readVoucherLoyalty(new JsonReader({ code, title: code }), "Voucher");
  await cart.chooseVouchers([...others, voucher]);
  return cart.vouchers.find(other => other.code.toUpperCase() === code.toUpperCase());
}
