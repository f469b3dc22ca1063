/*
 * Shows one flash sale time slot as a titled strip with a countdown and a tile for each of its
 * products, and shows nothing once the slot has run out. Whether it has run out is only looked at
 * during a render, so the end of the countdown has to cause one.
 */
import { Zap } from "lucide-react";
import { useReducer } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import { hasRunOut } from "~/model/flash-sale/FlashSaleScheme";
import type { FlashSaleSliderEntry } from "~/model/flash-sale/FlashSaleSlider";
import { AppCountDownTimer } from "~/views/flash-sale/AppCountDownTimer";
import { ECMFlashSaleProductBox } from "~/views/flash-sale/ECMFlashSaleProductBox";
import { linkToFlashSaleDetail } from "~/views/flash-sale/linkToFlashSaleDetail";
import styles from "./ProductRow.module.css";
import { Slider } from "./Slider";

/** The products of a time slot of a flash sale, until it is over. */
export function ECMSliderFlashSaleProduct({ entry }: { entry: FlashSaleSliderEntry }) {
  const { id, flashSaleId, schemeName, listProduct, end } = entry;
  // The count itself is never read. Raising it makes React render again, so that the check below
  // sees the end; without it the strip could stay on screen with its countdown finished.
  const [, redraw] = useReducer(count => count + 1, 0);
  // Stands after the hook, because React needs the same hooks to run in every render.
  if (hasRunOut(entry)) return null;
  const viewAll = () => {
    appAnalytics.logFlashSaleV2("1003_014", "View more");
    appAnalytics.logNewEventSystem("020", "click_home_flash_sale_view_more", "home", { id: flashSaleId });
    void linkToFlashSaleDetail(`${flashSaleId}`, { flashSaleSliderId: `${id}` });
  };
  return (
    <Slider
      title={text(schemeName)}
      icon={<Zap size={18} />}
      extra={<AppCountDownTimer end={end} onEnd={redraw} />}
      onViewAll={viewAll}
    >
      <ul className={styles.row}>
        {listProduct.map(product => (
          <li key={product.id}>
            <ECMFlashSaleProductBox product={product} entry={entry} />
          </li>
        ))}
      </ul>
    </Slider>
  );
}
