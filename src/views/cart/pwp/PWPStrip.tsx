import { activeLevel } from "~/model/cart/PWPItem";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { CategoryProductBox } from "~/views/product/tile/CategoryProductBox";
import styles from "./PWPStrip.module.css";

/** From so many on, they stand in two rows. */
const MANY = 6;

/** The products that can be had at special prices, or could with more in the cart. */
export function PWPStrip({ answer }: { answer: CartAnswer }) {
  const active = activeLevel(answer);
  const { listproduct } = active ?? answer.pwpItems[0];
  if (listproduct.length === 0) return null;
  const isDouble = listproduct.length >= MANY;
  return (
    <ul className={isDouble ? styles.double : styles.strip}>
      {listproduct.map(product => (
        <li key={product.id}>
          <CategoryProductBox
            product={product}
            source="cart_page"
            isPwp
            isLow={isDouble}
            greyAddButton={!active}
          />
        </li>
      ))}
    </ul>
  );
}
