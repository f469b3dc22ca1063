import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { OrderProductPicture } from "./OrderProductPicture";
import styles from "./OrderProducts.module.css";

/** What was ordered. */
export const OrderProducts = observer(function OrderProducts({ order }: { order: TrackingDetail }) {
  return (
    <Section title={text("e_list_products")}>
      <ul className={styles.products}>
        {order.items.map((item, i) => (
          <li key={i}>
            <OrderProductPicture item={item} />
            <div>
              <h3>{item.productName}</h3>
              <p>
                {`${item.quantity} × ${formatPrice(item.normalPrice)}đ `}
                {item.promotionPrice > item.normalPrice && <s>{formatPrice(item.promotionPrice)}đ</s>}
              </p>
            </div>
            <b>{formatPrice(item.normalPrice * item.quantity)}đ</b>
          </li>
        ))}
      </ul>
    </Section>
  );
});
