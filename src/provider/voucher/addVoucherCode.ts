import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { readVoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { ECMProvider } from "../cart/ECMProvider";

/** Puts a voucher into the cart of which only the code is known. It takes the place of the shop's other one. */
export async function addVoucherCode(code: string): Promise<boolean> {
  const cart = read(ECMProvider);
  const others = cart.vouchers.filter(({ vouchersType }) => vouchersType !== "Voucher");
  const voucher = readVoucherLoyalty(new JsonReader({ code, title: code }), "Voucher");
  await cart.chooseVouchers([...others, voucher]);
  return cart.vouchers.some(other => other.code.toUpperCase() === code.toUpperCase());
}
