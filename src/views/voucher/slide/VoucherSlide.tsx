/*
 * Filters the loaded vouchers down to those worth offering and lays them out as a row of cards.
 * The list comes from VoucherUserProvider, and the place decides whether the zone's own lists of
 * ids narrow it further. The same place goes on to each card for its analytics.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import { isOver, isUsedUp } from "~/model/voucher/voucherFacts";
import { VoucherUserProvider } from "~/provider/voucher/VoucherUserProvider";
import { useLoaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import { StripHead } from "~/ui/StripHead";
import { SmallVoucherItem } from "./SmallVoucherItem";
import styles from "./VoucherSlide.module.css";

interface Props {
  /** The screen that it stands on. */
  place: "home" | "brand_store" | "quick_ecommerce";
}

/** The shop's vouchers that can be used, side by side. Without any there is no such row. */
export const VoucherSlide = observer(function VoucherSlide({ place }: Props) {
  // Without a loaded list the row counts as empty, so it is absent during loading and appears once
  // there is something to show.
  const all = useLoaded(read(VoucherUserProvider).listVouchers) ?? [];
  // Only a display of exactly 0 hides a voucher; one without that value passes. The zone is asked
  // about only for "quick_ecommerce", so its configuration has no effect on the other screens.
  const vouchers = all.filter(
    voucher =>
      voucher.display !== 0 &&
      !isUsedUp(voucher) &&
      !isOver(voucher) &&
      (place !== "quick_ecommerce" || isInZone(voucher)),
  );
  if (vouchers.length === 0) return null;
  const viewAll = () => {
    appAnalytics.logVoucherV2("1003_011", "View more");
    void navigator.push("/my-voucher");
  };
  return (
    <section className={styles.slide}>
      <StripHead title={text("vc_voucher_code")} onViewAll={viewAll} />
      <ul>
        {vouchers.map(voucher => (
          <li key={`${voucher.vouchersType} ${voucher.id}`}>
            <SmallVoucherItem voucher={voucher} place={place} />
          </li>
        ))}
      </ul>
    </section>
  );
});

/** The fast delivery has vouchers of its own. */
function isInZone({ id, vouchersType }: VoucherItem): boolean {
  const zone = GlobalConfig.appInfo?.fnbVoucher;
  // Without a configured zone no voucher qualifies, and the row disappears from the fast delivery.
  if (!zone) return false;
  const { voucherBrand, voucherZu, voucherDelivery } = zone;
  // The type picks the list to search, so an id that stands only in the list of another type
  // doesn't count. Types other than "Voucher" and "PMH" are looked up among the delivery vouchers.
  const ids =
    vouchersType === "Voucher" ? voucherBrand : vouchersType === "PMH" ? voucherZu : voucherDelivery;
  return ids.includes(id);
}
