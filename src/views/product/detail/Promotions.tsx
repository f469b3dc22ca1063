import { ChevronDown, Gift } from "lucide-react";
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { ProductProvider } from "~/provider/product/ProductProvider";
import { ServerWords } from "~/ui/ServerWords";
import { EcmListGiftProduct } from "~/views/cart/EcmListGiftProduct";
import styles from "./Promotions.module.css";

interface Props {
  page: ProductProvider;
  /** Whether the member can choose among the gifts here, once their product is in the cart. */
  showAddButton?: boolean;
  /** Gets the variant whose gifts are opened, none when they are closed. */
  onChange?: (product?: ECMProduct) => void;
}

/** The gifts that come with the product, or with each of its variants. One list of them is open at a time. */
export const Promotions = observer(function Promotions(props: Props) {
  const { page, showAddButton, onChange } = props;
  const { currentProduct, productHasSelectedPromotion: open } = page;
  const offers = (currentProduct.parent?.list ?? [currentProduct]).filter(({ gift }) => gift);
  // Where it is put into the cart, a product shows its own gifts even when its variants have none.
  const products = offers.length === 0 && showAddButton && currentProduct.gift ? [currentProduct] : offers;
  if (products.length === 0) return null;

  const toggle = (product: ECMProduct) => {
    const isOpened = product.id !== open?.id;
    page.setCurrentProductHasSelectedPromotion(isOpened ? product : undefined);
    if (product !== currentProduct) onChange?.(isOpened ? product : undefined);
    if (!isOpened) return;
    const { id: product_id, barcode, name: product_name } = product;
    const metadata = { product_id, barcode, product_name };
    appAnalytics.logNewEventSystem("004", "view_more_promotion", "product_detail", metadata);
  };

  return (
    <section className={styles.promotions}>
      <h2>{text("product_detail_promotion")}</h2>
      {products.map(product => (
        <div key={product.id} className={styles.promotion}>
          <button type="button" aria-expanded={product.id === open?.id} onClick={() => toggle(product)}>
            <Gift size={20} />
            <ServerWords>{product.gift?.title ?? ""}</ServerWords>
            <ChevronDown size={20} />
          </button>
          {product.id === open?.id && <EcmListGiftProduct product={product} showAddButton={showAddButton} />}
        </div>
      ))}
    </section>
  );
});
