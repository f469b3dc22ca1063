import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { tellWithWallet } from "./tellExchange";

/** Whether the member can pay for a voucher in the current store. The member is told why not. */
export async function hasPointsFor({ quillPoint }: VoucherLoyalty): Promise<boolean> {
  const points = read(GetPointProvider);
  if (!(await points.getPointAndCheckProgramAvailableStore())) return false;
  if (points.point >= quillPoint) return true;
  void tellWithWallet(text("insufficient_points"), text("insufficient_points_subtitle"));
  return false;
}
