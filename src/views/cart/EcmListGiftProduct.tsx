import { Gift } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import type { GiftResponse } from "~/model/product/GiftResponse";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { ServerWords } from "~/ui/ServerWords";
import styles from "./EcmListGiftProduct.module.css";

/** The gifts that come with a product, and on what condition. */
export function EcmListGiftProduct({ gift, showCondition }: { gift: GiftResponse; showCondition?: boolean }) {
  return (
    <section className={styles.gifts}>
      <h3>
        <Gift size={14} /> {text("e_gift")}
      </h3>
      {showCondition && gift.title && <ServerWords>{gift.title}</ServerWords>}
      {gift.list.map(({ id, thumbnail, itemName, price }) => (
        <div key={id} className={styles.gift}>
          <span className={styles.picture}>
            <CustomNetworkImage image={thumbnail} />
          </span>
          <p>{itemName}</p>
          <b>{price < 1 ? text("e_ship_free") : `${formatPrice(price)}đ`}</b>
        </div>
      ))}
    </section>
  );
}
