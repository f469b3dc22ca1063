/*
 * Renders one row per level, with its price and its limit of offers, and marks the active one.
 * When activeLevel finds a level, a further row tells what is left of its limit, which offersLeft
 * works out from the provider's lines. Those are read during the observer's render, so that this
 * row can follow the cart as well as the answer.
 */
import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { offersOf } from "~/locale/counted";
import { dong } from "~/locale/format";
import { activeLevel } from "~/model/cart/PWPItem";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { offersLeft } from "./levels";
import styles from "./PWPList.module.css";

/** How many products at special prices each level brings, and how many more the cart can have. */
export const PWPList = observer(function PWPList({ answer }: { answer: CartAnswer }) {
  // Without an active level the last row is left out. With a limit of 3 and two special-price
  // lines of count 1 each, that row says 1; it stops at 0 when the lines exceed the limit.
  const active = activeLevel(answer);
  return (
    <div className={styles.levels}>
      <img src="/assets/images/ecommerce/pwp-icon-01.svg" width={40} height={40} alt="" />
      <ul>
        {answer.pwpItems.map(({ id, priceCart, limitTotal, isActive }) => (
          <li key={id} className={isActive ? styles.active : undefined}>
            {text("pwp_current_from")} {dong(priceCart)} {text("pwp_in_order_to_buy_2")}{" "}
            {offersOf(limitTotal)}
          </li>
        ))}
        {active && (
          <li>
            {text("pwp_your_current_order")} {offersOf(offersLeft(active, read(ECMProvider).cartProducts))}
          </li>
        )}
      </ul>
    </div>
  );
});
