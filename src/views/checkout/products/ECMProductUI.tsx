/*
 * Draws one product line with its picture, name, count, line total and gifts. The product's type
 * decides on the extras: a pwp line gets a discount badge on its picture, and a memberPrice line
 * gets a label if the shopper is a card member too. What counts as a gift, a total or a price by
 * quantity comes from productFacts, so this component calculates nothing itself.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { type ECMProduct, ProductType } from "~/model/product/ECMProduct";
import { giftsOf, isCardMember, isPricedByQuantity, productTotal } from "~/model/product/productFacts";
import { GiftList } from "~/views/cart/gift/GiftList";
import { tilePrices } from "~/views/product/prices";
import { ProductName } from "~/views/product/tile/ProductName";
import { ProductPicture } from "~/views/product/tile/ProductPicture";
import { ProductPrices } from "~/views/product/tile/ProductPrices";
import styles from "./ECMProductUI.module.css";

/** A line of the cart as it is ordered. */
export const ECMProductUI = observer(function ECMProductUI({ product }: { product: ECMProduct }) {
  const { name, count, type, gift } = product;
  // The gifts are drawn from this list and not from the one in the product: GiftList gets a copy
  // of the gift with its list replaced, and the product stays unchanged.
  const gifts = giftsOf(gift);
  // A product priced by quantity shows no price of its own, only the line total beside the count.
  return (
    <article className={styles.line}>
      <div className={styles.picture}>
        <ProductPicture product={product} />
        {type === ProductType.pwp && (
          <img src="/assets/images/ecommerce/discountx64.svg" width={18} height={18} alt="" />
        )}
      </div>
      <div className={styles.detail}>
        <ProductName>{name}</ProductName>
        {!isPricedByQuantity(product) && <ProductPrices prices={tilePrices(product)} isInline />}
        <p className={styles.sum}>
          {text("e_quality")}: {count}
          <b>{dong(productTotal(product))}</b>
        </p>
        {type === ProductType.memberPrice && isCardMember() && (
          <span className={styles.member}>{text("product_member_price")}</span>
        )}
      </div>
      {gift && gifts.length > 0 && (
        <div className={styles.gifts}>
          <GiftList gift={{ ...gift, list: gifts }} />
        </div>
      )}
    </article>
  );
});
