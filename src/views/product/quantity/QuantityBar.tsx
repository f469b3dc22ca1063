import { observer } from "mobx-react-lite";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { priceOf } from "~/model/product/productFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Stepper } from "~/ui/button/Stepper";
import styles from "./QuantityBar.module.css";
import { useMemberTotal } from "./useMemberTotal";

interface Props {
  product: ECMProduct;
  /** How many are in the cart. */
  countInCart: number;
  /** How many there are to be. */
  quantity: number;
  onChange: (quantity: number) => void;
  /** Whether it is clear which product is meant. */
  isChosen?: boolean;
  onConfirm: () => void;
}

/** Chooses how many of a product are to be in the cart, tells what they cost, and puts them there. */
export const QuantityBar = observer(function QuantityBar(props: Props) {
  const { product, countInCart, quantity, onChange, isChosen = true, onConfirm } = props;
  const memberTotal = useMemberTotal(product, quantity);
  if (product.schemeId !== 0 && product.stock === 0)
    return <p className={styles.soldOut}>{text("e_flash_sale_product_status_3")}</p>;

  const total = memberTotal ?? priceOf(product) * quantity;
  const isThere = read(ECMProvider).holds(product, quantity);
  const removes = quantity === 0 && countInCart > 0;
  return (
    <div className={styles.bar}>
      <Stepper isLarge isAtOnce value={quantity} onChange={onChange} />
      <PrimaryButton disabled={isThere || !isChosen} onPress={onConfirm}>
        {text(removes ? "e_remove_from_cart" : "e_add_to_cart_detail")}
        {total > 0 && <small className={styles.total}>{dong(total)}</small>}
      </PrimaryButton>
    </div>
  );
});
