import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { ListStore } from "~/provider/store/ListStore";
import { useLoaded } from "~/ui/Loaded";
import { ECMSliderFlashSaleProduct } from "./ECMSliderFlashSaleProduct";

/** The flash sales that run now, where the store sells online. */
export const FlashSaleSliders = observer(function FlashSaleSliders() {
  const flashSales = useLoaded(read(FlashSaleProvider).flashSaleSlider);
  if (!read(ListStore).enableOrderOnline()) return null;
  return (flashSales?.home ?? []).map(entry => <ECMSliderFlashSaleProduct key={entry.id} entry={entry} />);
});
