import { madeOrNot } from "~/core/Answer";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { type Given, VoucherRepository } from "~/repository/voucher/VoucherRepository";

/** What comes of giving the member a voucher of the shop. Where the answer got lost, the vouchers that they have tell. */
export function givenOrNot(
  giving: Promise<Given>,
  voucher: Partial<Pick<VoucherItem, "id" | "vouchersType">>,
): Promise<Given> {
  const isIt = ({ id, vouchersType }: VoucherItem) =>
    id === voucher.id && vouchersType === (voucher.vouchersType ?? vouchersType);
  return madeOrNot(giving, async () => (await VoucherRepository.fetchAllVoucher(true))?.some(isIt));
}
