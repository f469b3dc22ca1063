/*
 * Lists the vouchers that cost points, with a button that opens the filter sheet. The choice lives
 * in VoucherListingProvider: the sheet gets it as its start, hands back a new one, and the list
 * then draws the provider's pointVouchers. Whether the member is verified decides beside this if
 * the profile dialog is shown and if the vouchers can be exchanged.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { VoucherListingProvider } from "~/provider/voucher/VoucherListingProvider";
import { ProfileUpdateDialog } from "~/ui/dialog/ProfileUpdateDialog";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Loaded, useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { FilterButton } from "../FilterButton";
import styles from "./PointVouchers.module.css";
import { chooseVouchers, POINTS_RANGE_LIST } from "./VoucherFilterSheet";
import { VoucherItemLoyalty } from "./VoucherItemLoyalty";

/** The vouchers that are had for points, which the member can narrow and sort. */
export const PointVouchers = observer(function PointVouchers() {
  const provider = read(VoucherListingProvider);
  // Compared with false in both places below, so while there is no answer yet the dialog stays
  // away and the vouchers stay enabled.
  const isVerified = useLoaded(read(UserStateProvider).verified);
  const choose = async () => {
    const { choice } = provider;
    const chosen = await chooseVouchers({
      choice,
      ranges: POINTS_RANGE_LIST,
      newestKey: "newest_add",
      isLogged: true,
    });
    // Leaving the sheet gives undefined and keeps the old choice. A reset gives an empty object,
    // which counts as true here and so does replace it.
    if (chosen) provider.updateSelectedFilter(chosen);
  };
  return (
    <ScrollView onRefresh={() => provider.pointListing.load()}>
      <div className={styles.list}>
        <FilterButton count={provider.choice.range?.length} onPress={choose}>
          {text("point_filter")}
        </FilterButton>
        {isVerified === false && <ProfileUpdateDialog point={false} beforeView="/voucher_listing" />}
        <Loaded of={provider.pointListing}>
          {() =>
            provider.pointVouchers.length === 0 ? (
              <EmptyListUI titleKey="k_empty" />
            ) : (
              provider.pointVouchers.map((voucher, i) => (
                <VoucherItemLoyalty
                  key={i}
                  voucher={voucher}
                  mode="PointVoucher"
                  isEnabled={isVerified !== false}
                />
              ))
            )
          }
        </Loaded>
      </div>
    </ScrollView>
  );
});
