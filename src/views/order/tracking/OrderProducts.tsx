/*
 * Lists the items of an order with picture, name, quantity, price for one and price for all. It
 * only reads the order; each picture is found by its own OrderProductPicture.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { TrackingDetail } from "~/model/order/TrackingDetail";
import { Section } from "~/ui/Section";
import { OrderProductPicture } from "./OrderProductPicture";
import styles from "./OrderProducts.module.css";

/** What was ordered. */
export const OrderProducts = observer(function OrderProducts({ order }: { order: TrackingDetail }) {
  // `normalPrice` is what counts, and `promotionPrice` is struck through only where it is higher.
  // Two at 45000 with a `promotionPrice` of 50000 show 50000 crossed out and 90000 at the end.
  return (
    <Section title={text("e_list_products")}>
      <ul className={styles.products}>
        {order.items.map((item, i) => (
          <li key={i}>
            <OrderProductPicture item={item} />
            <div>
              <h3>{item.productName}</h3>
              <p>
                {`${item.quantity} × ${dong(item.normalPrice)} `}
                {item.promotionPrice > item.normalPrice && <s>{dong(item.promotionPrice)}</s>}
              </p>
            </div>
            <b>{dong(item.normalPrice * item.quantity)}</b>
          </li>
        ))}
      </ul>
    </Section>
  );
});
