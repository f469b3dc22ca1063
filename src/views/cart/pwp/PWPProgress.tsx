/*
 * Draws a mark for each level, a bar filled to the percentage from progressOf, and below them what
 * is missing for the next level, or the word that the order has enough. All three compare the same
 * totalPricePwp with the levels' prices, and a total equal to a price counts as reached in each.
 * The words open the list of products that don't count.
 */
import { Check, ChevronRight, Info } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { offersOf } from "~/locale/counted";
import { dong } from "~/locale/format";
import type { CartAnswer } from "~/model/cart/ResponseCart";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { LinkButton } from "~/ui/button/LinkButton";
import { showTab } from "~/views/navigation/simpleTargets";
import { nextLevel, progressOf } from "./levels";
import styles from "./PWPProgress.module.css";
import { showExceptions } from "./showExceptions";

/** How much more the shopper must buy for the next offers. */
export function PWPProgress({ answer }: { answer: CartAnswer }) {
  // It is undefined once no level is left to reach. With levels at 200,000 đ and 500,000 đ and a
  // total of 162,000 đ, it is the first, and the words ask for 38,000 đ more.
  const next = nextLevel(answer);
  return (
    <div className={styles.progress}>
      <ol>
        {answer.pwpItems.map(({ id, priceCart }, i, { length }) => (
          <li key={id}>
            <span className={markOf(priceCart <= answer.totalPricePwp, i > 0 && i === length - 1)}>
              {priceCart <= answer.totalPricePwp && <Check size={14} />}
            </span>
            {dong(priceCart)}
          </li>
        ))}
      </ol>
      <div className={styles.bar}>
        <span style={{ width: `${progressOf(answer)}%` }} />
      </div>
      <div className={styles.next}>
        <button type="button" className={styles.words} onClick={showExceptions}>
          {next
            ? `${text("pwp_buy_more")} ${dong(next.priceCart - answer.totalPricePwp)} ${text("pwp_in_order_to_buy")} ${offersOf(next.limitTotal)}`
            : text("pwp_order_enough")}
          <Info size={18} />
        </button>
        <LinkButton onPress={() => showTab(ViewIndex.Category)}>
          {text("pwp_buy_more")} <ChevronRight size={16} />
        </LinkButton>
      </div>
    </div>
  );
}

/** The last of several levels promises most. */
function markOf(isReached: boolean, isLast: boolean) {
  // This goes before the check for the last, so that the final mark changes too once it is
  // reached. A single level is not passed as last, because the caller also asks for an index above
  // 0.
  if (isReached) return styles.reached;
  return isLast ? styles.last : styles.ahead;
}
