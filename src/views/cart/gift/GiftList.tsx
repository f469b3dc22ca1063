/*
 * Renders the gifts of a product with picture, name and price, and leaves room for what the caller
 * adds. A function as children is called for each gift and takes the place of its count, as the
 * steppers in ChooseGifts do; anything else goes once below the list.
 */
import { Gift as GiftIcon } from "lucide-react";
import type { ReactNode } from "react";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { Gift, GiftResponse } from "~/model/product/GiftResponse";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import styles from "./GiftList.module.css";

interface Props {
  gift: GiftResponse;
  /** What stands behind each gift, or below them all. */
  children?: ReactNode | ((gift: Gift) => ReactNode);
}

/** The gifts that come with a product. */
export function GiftList({ gift, children }: Props) {
  // A price below 1 reads as free, and the normal price is struck through only where it is higher:
  // 0 against 20,000 shows both.
  return (
    <section className={styles.gifts}>
      <b>
        <GiftIcon size={14} /> {text("e_gift")}
      </b>
      {gift.list.map(one => (
        <div key={one.id} className={styles.gift}>
          <span className={styles.picture}>
            <CustomNetworkImage image={one.thumbnail} />
          </span>
          <p>
            {one.itemName}
            <br />
            <b>{one.price < 1 ? text("e_ship_free") : dong(one.price)}</b>
            {one.normalPrice > one.price && <s>{dong(one.normalPrice)}</s>}
            {one.price >= 1 && one.percent && <small>{textFormat("e_gift_discount", [one.percent])}</small>}
          </p>
          {typeof children === "function" ? children(one) : one.count > 0 && <b>x {one.count}</b>}
        </div>
      ))}
      {typeof children !== "function" && children}
    </section>
  );
}
