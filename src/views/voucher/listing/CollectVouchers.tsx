/*
 * Lays out the free vouchers as one scrolling page of up to three groups: delivery, brands and
 * discount. They come from a single listing of the shared VoucherListingProvider, which pulling to
 * refresh loads again. The brand group differs from the others: tapping a brand changes the
 * provider's brandNames, and what is drawn is the provider's brandVouchers instead of the whole
 * group. As both sides read the same provider, the buttons and the list need no props or callbacks
 * between them.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { read } from "~/core/read";
import { nameOf } from "~/model/start/appInfoParts";
import type { VoucherGroup, VoucherListing } from "~/model/voucher/VoucherListing";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { VoucherListingProvider } from "~/provider/voucher/VoucherListingProvider";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import styles from "./CollectVouchers.module.css";
import { VoucherItemLoyalty } from "./VoucherItemLoyalty";

/** The vouchers that cost nothing, in groups. */
export const CollectVouchers = observer(function CollectVouchers() {
  const provider = read(VoucherListingProvider);
  return (
    <ScrollView onRefresh={() => provider.listing.load()}>
      <Loaded of={provider.listing}>
        {({ delivery, brands, discount, collectionBrands }) => {
          // Looks at the whole groups and not at brandVouchers, so a choice of brands can't turn
          // the page into the empty notice and take the brand buttons away with it.
          const hasAny = [delivery, brands, discount].some(({ vouchers }) => vouchers.length > 0);
          if (!hasAny) return <EmptyListUI titleKey="k_empty" />;
          return (
            <>
              <Group group={delivery} icon="voucher_delivery" />
              <Group group={brands} icon="voucher_brands" shown={provider.brandVouchers}>
                <BrandFilter brands={collectionBrands} />
              </Group>
              <Group group={discount} icon="voucher_discount" />
            </>
          );
        }}
      </Loaded>
    </ScrollView>
  );
});

interface GroupProps {
  group: VoucherGroup;
  /**
   * File name without its ending, looked up in /assets/images/voucher.
   */
  icon: string;
  /** Those of its vouchers that are in sight; all, unless told otherwise. */
  shown?: VoucherLoyalty[];
  children?: ReactNode;
}

function Group({ group, icon, shown = group.vouchers, children }: GroupProps) {
  // Tests the group itself and not what is shown. When shown is empty but the group isn't, the
  // heading and the children stay, so the brands can still be switched back.
  if (group.vouchers.length === 0) return null;
  return (
    <section className={styles.group}>
      <h2>
        <img src={`/assets/images/voucher/${icon}.svg`} width={28} height={28} alt="" />
        {nameOf(group)}
      </h2>
      {children}
      {shown.map((voucher, i) => (
        <VoucherItemLoyalty key={i} voucher={voucher} mode="Collect" />
      ))}
    </section>
  );
}

/** Shows the vouchers of some brands only. */
const BrandFilter = observer(function BrandFilter(props: { brands: VoucherListing["collectionBrands"] }) {
  const provider = read(VoucherListingProvider);
  if (props.brands.length === 0) return null;
  return (
    <div className={styles.brands}>
      {props.brands.map(({ brand, logo }) => (
        <button
          key={brand}
          type="button"
          className={styles.brand}
          aria-pressed={provider.brandNames.includes(brand)}
          onClick={() => provider.toggleBrand(brand)}
        >
          <CustomNetworkImage image={logo} width={30} height={30} />
          {brand}
        </button>
      ))}
    </div>
  );
});
