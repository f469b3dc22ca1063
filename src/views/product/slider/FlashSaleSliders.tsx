/*
 * Loads the flash sale slots and renders a strip for each one that has products. SlotWatch gets
 * all slots, even those without products, together with the function that loads them anew; the new
 * data comes back through flashSaleSlider and renders the strips again.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { isLate } from "~/model/flash-sale/FlashSaleScheme";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { ListStore } from "~/provider/store/ListStore";
import { useLoaded } from "~/ui/Loaded";
import { SlotWatch } from "~/views/flash-sale/SlotWatch";
import { ECMSliderFlashSaleProduct } from "./ECMSliderFlashSaleProduct";

/** The flash sales that run now or soon, where the store sells online. */
export const FlashSaleSliders = observer(function FlashSaleSliders() {
  const { flashSaleSlider } = read(FlashSaleProvider);
  const slots = useLoaded(flashSaleSlider)?.home;
  if (!slots || !read(ListStore).enableOrderOnline()) return null;
  // Tells SlotWatch whether the load brought usable slots: false when it gave nothing, or when at
  // least one slot is still late.
  const loadSlots = async () => {
    const loaded = await flashSaleSlider.load();
    return loaded !== undefined && !loaded.home.some(isLate);
  };
  return (
    <>
      <SlotWatch slots={slots} onChange={loadSlots} />
      {slots.map(
        entry => entry.listProduct.length > 0 && <ECMSliderFlashSaleProduct key={entry.id} entry={entry} />,
      )}
    </>
  );
});
