/*
 * Shows one line of the cart with its prices, count, voucher note and gifts, and lets the shopper
 * take it out. The cross and the sweep both end in removeLine. The sweep is plain sideways
 * scrolling of the row: a touch marks it as the shopper's own, and the end of the scrolling
 * decides by how far it went.
 */
import { Trash2, X } from "lucide-react";
import { observer } from "mobx-react-lite";
import { type UIEvent, useRef } from "react";
import { text } from "~/locale/AppTranslations";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { isCardMember } from "~/model/product/productFacts";
import { ServerWords } from "~/ui/ServerWords";
import { openProduct } from "~/views/product/openProduct";
import { FavoriteHeart } from "~/views/product/tile/FavoriteHeart";
import { ProductName } from "~/views/product/tile/ProductName";
import { ProductPicture } from "~/views/product/tile/ProductPicture";
import { ProductPrices } from "~/views/product/tile/ProductPrices";
import { ECMAddButton } from "../ECMAddButton";
import { GiftPicker } from "../gift/GiftPicker";
import { removeLine } from "../removeLine";
import styles from "./ECMProductCart.module.css";
import { linePrices } from "./linePrices";
import { VoucherNote } from "./VoucherNote";

/** A line of the cart. Swept to the left, it goes. */
export const ECMProductCart = observer(function ECMProductCart({ line }: { line: ECMProduct }) {
  // Such a line gets a badge and a bold name, and has no heart.
  const isPwp = line.type === ProductType.pwp;
  // A line that is only brought into view, and not swept, stays.
  const isTouched = useRef(false);
  // Kept in a ref because nothing on the page depends on it, so a touch causes no new rendering.
  const touch = () => {
    isTouched.current = true;
  };
  const finishSwipe = ({ currentTarget: row }: UIEvent) => {
    // More than half the row must be scrolled away: at a width of 380 a line goes at 191 and stays
    // at 190.
    if (isTouched.current && row.scrollLeft > row.clientWidth / 2) void removeLine(line);
    // Each sweep needs a touch of its own. If the mark stayed, a later scroll by script could take
    // the line out.
    isTouched.current = false;
  };
  // The article and the bin behind it lie side by side in the scrolling row. The button that opens
  // the product has no content, so its label is all that names it, and cart.test.tsx finds the
  // lines by it.
  return (
    <div className={styles.row} onTouchStart={touch} onScrollEnd={finishSwipe}>
      <article className={styles.line}>
        <button
          type="button"
          className={styles.open}
          aria-label={line.name}
          onClick={() => openProduct(line, { source: "cart_page" })}
        />
        <div className={styles.picture}>
          <ProductPicture product={line} />
          {isPwp && <img src="/assets/images/ecommerce/discountx64.svg" width={18} height={18} alt="" />}
        </div>
        <div className={styles.detail}>
          <ProductName isBold={isPwp}>{line.name}</ProductName>
          <ServerWords className={styles.description}>{line.description}</ServerWords>
          <ProductPrices prices={linePrices(line)} isInline />
          {line.type === ProductType.memberPrice && isCardMember() && (
            <span className={styles.member}>{text("product_member_price")}</span>
          )}
          <div className={styles.count}>
            <ECMAddButton product={line} source="cart_page" isPwp={isPwp} inCart />
          </div>
        </div>
        <div className={styles.buttons}>
          <button
            type="button"
            className={styles.remove}
            aria-label={text("delete")}
            onClick={() => removeLine(line)}
          >
            <X size={18} />
          </button>
          {!isPwp && <FavoriteHeart product={line} source="cart_page" />}
        </div>
        <VoucherNote line={line} />
        {line.gift && (
          <div className={styles.gifts}>
            <GiftPicker line={line} gift={line.gift} showCondition />
          </div>
        )}
      </article>
      <div className={styles.behind} aria-hidden>
        <Trash2 />
      </div>
    </div>
  );
});
