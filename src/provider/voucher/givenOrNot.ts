import { type Answer, madeOrNot } from "~/core/Answer";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { isUsedUp } from "~/model/voucher/voucherFacts";
import { type Given, VoucherRepository } from "~/repository/voucher/VoucherRepository";

/**
 * What comes of giving the member a voucher of the shop, and whether it is one more. Where the answer got lost, the vouchers
 * that they have tell. So they do after a refusal: it may have been saved on another phone, or before the sign-in.
 */
export async function givenOrNot(
  giving: Promise<Given>,
  voucher: Partial<Pick<VoucherItem, "id" | "vouchersType">>,
): Promise<Answer<{ isNew: boolean }, string>> {
  const isIt = ({ id, vouchersType }: VoucherItem) =>
    id === voucher.id && vouchersType === (voucher.vouchersType ?? vouchersType);
  const findIt = async () => (await VoucherRepository.fetchAllVoucher(true))?.find(isIt);
  const answer = await madeOrNot(giving, async () => (await findIt()) && true);
  if ("data" in answer) return { data: { isNew: true } };
  const found = "refusal" in answer && (await findIt());
  return found && !isUsedUp(found) ? { data: { isNew: false } } : answer;
}
