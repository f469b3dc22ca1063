/*
 * Warns that a product is for adults only, in a sheet with one button to leave and one to confirm.
 * Confirming records the answer in AgeProvider and then calls onConfirm, if there is one. The
 * panel doesn't close itself on confirming, so whoever shows it must do that, as confirmAge does
 * by passing its close.
 */
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { AgeProvider } from "~/provider/product/AgeProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import styles from "./AgePanel.module.css";

/** Stands in the place of a picture that is for adults only. */
export const ADULTS_ONLY_PICTURE = "/assets/images/ui/product_place_holder.svg";

/** Has the shopper say to be over 18. */
export function AgePanel({ onConfirm }: { onConfirm?: () => void }) {
  const close = useClose();
  const confirm = () => {
    // Comes before onConfirm, because confirmAge asks mustConfirm again once its sheet is closed.
    read(AgeProvider).updateAcceptingProduct();
    onConfirm?.();
  };
  const foot = (
    <div className={styles.buttons}>
      <PrimaryButton isPale onPress={close}>
        {text("e_warning_message_cancel_btn")}
      </PrimaryButton>
      <PrimaryButton onPress={confirm}>{text("e_warning_beer_wine_confirm_btn")}</PrimaryButton>
    </div>
  );
  return (
    <BottomSheet title={text("e_warning_beer_wine_title")} foot={foot}>
      <div className={styles.panel}>
        <img src={ADULTS_ONLY_PICTURE} alt="" />
        <p>{text("e_warning_beer_wine")}</p>
      </div>
    </BottomSheet>
  );
}
