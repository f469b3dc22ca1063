/*
 * Shows the selectable vouchers in three groups, with a code field above and an apply button
 * below. On opening, the provider takes over the cart's vouchers; from then on the rows and the
 * code field change the provider's selection. Nothing here hands that selection to applyVouchers
 * until the member presses apply, and the page closes if that succeeds.
 */
import { ChevronDown, ChevronUp } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import { VoucherSelectableProvider } from "~/provider/voucher/VoucherSelectableProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import { applyVouchers } from "./applyVouchers";
import { CodeSearch } from "./CodeSearch";
import { SelectableVoucher } from "./SelectableVoucher";
import styles from "./VoucherSelectionView.module.css";

/**
 * The order here is the order on the page. The kind is what listOf filters by, and "as const"
 * keeps it a literal type instead of a plain string.
 */
const GROUPS = [
  { kind: "delivery", titleKey: "voucher_free_ship", guideKey: "delivery_voucher_selection_guide" },
  { kind: "discount", titleKey: "voucher_discount", guideKey: "voucher_selection_guide" },
  { kind: "programme", titleKey: "voucher_quill", guideKey: "voucher_selection_guide" },
] as const;

/** Has the member choose the vouchers of the cart. */
export const VoucherSelectionView = observer(function VoucherSelectionView() {
  const provider = read(VoucherSelectableProvider);
  const close = useClose();
  useEffect(() => {
    // Starts from the vouchers of the cart, so that the selection on the page matches what is
    // already in use.
    provider.takeFromCart();
    appAnalytics.logLoyaltyNewEventSystem("062.000", "load_page_voucher_selection");
  }, [provider]);
  const apply = async () => {
    appAnalytics.logLoyaltyNewEventSystem("062.002", "click_on_apply");
    // When applyVouchers resolves to false, the page stays open with the selection as it was left.
    if (await applyVouchers(provider.selected)) close();
  };
  // Read during this component's own render, so that its observer tracks the lists; the function
  // given to Loaded may run in another component's render.
  const groups = GROUPS.map(group => ({ ...group, vouchers: provider.listOf(group.kind) }));
  return (
    <>
      <AppBar title={text("voucher_selection")} />
      <ScrollView onRefresh={() => provider.fetchSelectableVoucherList()}>
        <CodeSearch />
        <Loaded of={provider.vouchers}>
          {() =>
            groups.every(({ vouchers }) => vouchers.length === 0) ? (
              <EmptyListUI titleKey="k_empty" />
            ) : (
              groups.map(group => <Group key={group.kind} {...group} />)
            )
          }
        </Loaded>
      </ScrollView>
      <PageFoot>
        <p className={styles.count}>{textFormat("quantity_voucher_applied", [provider.selected.length])}</p>
        <PrimaryButton disabled={provider.vouchers.status === "loading"} onPress={apply}>
          {text("apply")}
        </PrimaryButton>
      </PageFoot>
    </>
  );
});

/** So many of a group are there at first, beside the chosen ones. */
const FIRST = 5;

interface GroupProps {
  titleKey: string;
  guideKey: string;
  vouchers: VoucherLoyalty[];
}

/**
 * Shows one group, shortened until the member opens it. Each group keeps its own open state.
 */
const Group = observer(function Group({ titleKey, guideKey, vouchers }: GroupProps) {
  const [isOpen, setOpen] = useState(false);
  // Stands after useState, because hooks must run in the same order on each render, even for a
  // group that is empty now and filled later.
  if (vouchers.length === 0) return null;
  const provider = read(VoucherSelectableProvider);
  // Chosen vouchers stay in sight in a closed group. With 8 vouchers and the one at index 6
  // chosen, indexes 0 to 4 and 6 are shown, six rows in all. The button to show more goes by the
  // full length, so it is there as well.
  const shown = vouchers.filter((voucher, i) => isOpen || i < FIRST || provider.isSelected(voucher));
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <section className={styles.group}>
      <h2>{text(titleKey)}</h2>
      <p>{text(guideKey)}</p>
      {shown.map((voucher, i) => (
        <SelectableVoucher key={i} voucher={voucher} />
      ))}
      {vouchers.length > FIRST && (
        <button type="button" className={styles.more} onClick={() => setOpen(!isOpen)}>
          {text(isOpen ? "show_less" : "show_more")} <Chevron size={20} />
        </button>
      )}
    </section>
  );
});
