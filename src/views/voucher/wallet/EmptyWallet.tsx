/*
 * Fills an empty list with a picture, two texts and a button that pushes the voucher listing onto
 * the navigator. Both the wallet and its history show it, so a change here reaches both pages.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { navigator } from "~/ui/navigator/Navigator";

/** Stands in where there are no vouchers, with the way to some. */
export const EmptyWallet = observer(function EmptyWallet() {
  return (
    <EmptyListUI
      image="voucher/empty_wallet"
      titleKey="empty_wallet"
      descriptionKey="see_more_wallet_zu"
      button={
        <PrimaryButton onPress={() => navigator.push("/voucher_listing")}>
          {text("see_more_wallet")}
        </PrimaryButton>
      }
    />
  );
});
