import { Zap } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { FlashSaleSliderEntry } from "~/model/flash-sale/FlashSaleSlider";
import { FlashSaleProvider } from "~/provider/flash-sale/FlashSaleProvider";
import { AppCountDownTimer } from "~/views/flash-sale/AppCountDownTimer";
import { ECMFlashSaleProductBox } from "~/views/flash-sale/ECMFlashSaleProductBox";
import { linkToFlashSaleDetail } from "~/views/flash-sale/linkToFlashSaleDetail";
import styles from "./ProductRow.module.css";
import { Slider } from "./Slider";

/** The products of an hour of a flash sale, until it is over. */
export const ECMSliderFlashSaleProduct = observer(function ECMSliderFlashSaleProduct(props: {
  entry: FlashSaleSliderEntry;
}) {
  const { id, flashSaleId, schemeName, listProduct, outOfStockLabel, end } = props.entry;
  const { endedSchemes } = read(FlashSaleProvider);
  if (endedSchemes.has(id)) return null;
  const viewAll = () => {
    appAnalytics.logFlashSaleV2("1003_014", "View more");
    appAnalytics.logNewEventSystem("020", "click_home_flash_sale_view_more", "home", { id: flashSaleId });
    void linkToFlashSaleDetail(`${flashSaleId}`, { flashSaleSliderId: `${id}` });
  };
  return (
    <Slider
      title={text(schemeName)}
      icon={<Zap size={18} />}
      extra={<AppCountDownTimer end={end} onEnd={() => endedSchemes.add(id)} />}
      onViewAll={viewAll}
    >
      <ul className={styles.row}>
        {listProduct.map(product => (
          <li key={product.id}>
            <ECMFlashSaleProductBox
              product={product}
              flashSaleId={flashSaleId}
              outOfStockLabel={outOfStockLabel}
            />
          </li>
        ))}
      </ul>
    </Slider>
  );
});
