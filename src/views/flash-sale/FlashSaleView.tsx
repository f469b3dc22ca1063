/*
 * Shows the time slots of a flash sale as the tabs of a SchemePage and keeps them up to date. The
 * sale lives in state: SlotWatch asks for it again when a slot ends, and a refresh by the shopper
 * goes the same way. Each new answer changes the tabs, the times over the products and the slot
 * that each product is sold under.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { FlashSaleItem } from "~/model/flash-sale/FlashSaleItem";
import { COMING, type FlashSaleScheme, isLate, RUNNING, startOf } from "~/model/flash-sale/FlashSaleScheme";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { eventOf } from "~/model/product/productFacts";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { ECMCategoryRepository } from "~/repository/product/ECMCategoryRepository";
import { tellIfOver } from "../cart/FlashSaleAddButton";
import { openProduct } from "../product/openProduct";
import { SchemePage } from "../product/scheme/SchemePage";
import { areFilled } from "../product/scheme/SchemeTabBar";
import { ECMProductTitle } from "../product/tile/ECMProductTitle";
import { AppCountDownTimer } from "./AppCountDownTimer";
import styles from "./FlashSaleView.module.css";
import { SlotWatch } from "./SlotWatch";

interface Props {
  flashSaleItem: FlashSaleItem;
  /** The time slot to begin with; 0 for the first. */
  flashSaleSliderId: number;
}

/** The page of a flash sale, with a tab for each of its time slots. */
export const FlashSaleView = observer(function FlashSaleView(props: Props) {
  // The prop gives only the first value; from then on loadSlots replaces it.
  const [flashSaleItem, setFlashSaleItem] = useState(props.flashSaleItem);
  const { id, name, slots, tabs } = flashSaleItem;
  // Where nothing is found, the slots shown so far stay. An answer with a late slot is shown too,
  // but it still counts as false, which makes SlotWatch ask again after a pause.
  const loadSlots = async () => {
    const found = await FlashSaleRepository.findFlashSale(id);
    if (found) setFlashSaleItem(found);
    return found !== undefined && !found?.slots.some(isLate);
  };
  useEffect(() => appAnalytics.logEventStallLandingPage("FlashSale_Landing_view", { ncc: name }), [name]);
  // SchemePage takes a name for each language, but text() has already chosen one, so both get the
  // same. A coming slot of the plain tabs takes e_flash_sale_status_2, any other
  // e_flash_sale_status_1.
  const schemes = slots.map(({ id, type, schemeName, icon }) => {
    // The plain tabs only tell what has begun.
    const key = areFilled(tabs) ? schemeName : `e_flash_sale_status_${type === COMING ? 2 : 1}`;
    return { id, nameVi: text(key), nameEn: text(key), icon };
  });
  // An id that fits no slot, such as 0 or one that is gone after a reload, falls back to the
  // first.
  const slotOf = (schemeId: number) => slots.find(slot => slot.id === schemeId) ?? slots[0];
  const owner = { flash_sale_id: id, flash_sale_name: name };

  const open = (product: ECMProduct, scheme: FlashSaleScheme) => {
    // The slot may have ended while its products were still on the screen. Then the product stays
    // closed and only the attempt is logged.
    if (tellIfOver(scheme)) {
      appAnalytics.logNewEventSystem("004", "view_product", "flash_sale", { ...eventOf(product), ...owner });
      return;
    }
    appAnalytics.logEventOpenProductStall("FlashSale_Landing_Product_click", product);
    void openProduct(product, { source: "flash_sale", metadata: owner, flashSaleItem, scheme });
  };
  // The edition is the id of the running slot, so it changes when another one begins, and is
  // undefined while none runs. Head and products look their slot up by id at each drawing, so they
  // follow a reload.
  return (
    <>
      <SlotWatch slots={slots} onChange={loadSlots} />
      <SchemePage
        of={{ ...flashSaleItem, schemes }}
        schemeActiveId={props.flashSaleSliderId}
        fetchProducts={ECMCategoryRepository.fetchFlashSaleProductList}
        edition={slots.find(({ type }) => type === RUNNING)?.id}
        screen="flash_sale"
        owner={owner}
        onBannerTap={() => appAnalytics.logEventForPromotionStallPage("FlashSale_Landing_Banner_click")}
        onRefresh={loadSlots}
        drawHead={schemeId => <SlotTimes slot={slotOf(schemeId)} />}
        drawProduct={(product, schemeId) => (
          <ECMProductTitle
            product={product}
            source="flash_sale"
            hasDeliveryBadge
            slot={slotOf(schemeId)}
            onPress={() => open(product, slotOf(schemeId))}
          />
        )}
      />
    </>
  );
});

/** How long a time slot still runs, or when it begins. */
function SlotTimes({ slot }: { slot: FlashSaleScheme }) {
  // The end is counted down only while the slot runs; for any other the start is told instead.
  const { type, end } = slot;
  return (
    <p className={styles.times}>
      <b>{text(type === RUNNING ? "e_flash_sale_status_3" : "e_flash_sale_status_4")}</b>
      {type === RUNNING ? <AppCountDownTimer end={end} /> : startOf(slot)}
    </p>
  );
}
