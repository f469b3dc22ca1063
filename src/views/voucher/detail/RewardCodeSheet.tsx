/*
 * Opens a tall bottom sheet with the picture of a voucher and its code for the till.
 * showRewardCode is the way in; the sheet itself isn't exported.
 */
import { ShoppingCart } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { codeOf, pictureOf } from "~/model/voucher/voucherFacts";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { navigator } from "~/ui/navigator/Navigator";
import { openCart } from "~/views/cart/openCart";
import { TillCode } from "../TillCode";
import styles from "./RewardCodeSheet.module.css";

/** Opens what the till scans. */
export function showRewardCode(voucher: VoucherLoyalty): void {
  // Not awaited: the caller goes on while the sheet is open.
  void navigator.open(<RewardCodeSheet voucher={voucher} />, { kind: "sheet", label: voucher.title });
}

const RewardCodeSheet = observer(function RewardCodeSheet({ voucher }: { voucher: VoucherLoyalty }) {
  // Without a code the sheet still opens, and says so in place of the code.
  const code = codeOf(voucher);
  // Only 0 and 1 bring the cart button; with any other value, or none, the sheet has no button at
  // its foot.
  const isOnline = voucher.o2o === 0 || voucher.o2o === 1;
  return (
    <BottomSheet
      title={voucher.title}
      isTall
      foot={
        isOnline && (
          <PrimaryButton isPale onPress={openCart}>
            <ShoppingCart size={20} /> {text("apply_to_cart")}
          </PrimaryButton>
        )
      }
    >
      <div className={styles.content}>
        <div className={styles.picture}>
          <CustomNetworkImage image={pictureOf(voucher)} fit="cover" />
        </div>
        {code ? <TillCode code={code} /> : <p>{text("voucher_without_code")}</p>}
      </div>
    </BottomSheet>
  );
});
