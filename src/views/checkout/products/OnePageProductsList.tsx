/*
 * Shows a short form of the cart held by ECMProvider: the first lines that can be ordered, then
 * those left out, with the reason and the store's name above them. An empty cart gives way to a
 * placeholder, a retry or an empty notice, depending on the view status. The button for viewing
 * all opens the cart sheet and afterwards has the cart loaded again, and the observers draw what
 * has changed.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ButtonViewAll } from "~/ui/button/ButtonViewAll";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { Placeholder } from "~/ui/Placeholder";
import { Row, Section } from "~/ui/Section";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { showCartSheet } from "~/views/cart/ECMSheet";
import { ShopButton } from "~/views/navigation/ShopButton";
import { ECMProductUI } from "./ECMProductUI";
import styles from "./OnePageProductsList.module.css";

/** So many lines of the cart are shown here. */
const SHOWN = 2;

/** What is ordered, in short, and what the store doesn't have any more. */
export const OnePageProductsList = observer(function OnePageProductsList({ hasSum }: { hasSum: boolean }) {
  const cart = read(ECMProvider);
  const { cartProducts, outOfStockProducts, disabledProducts, removedProducts, viewStatus } = cart;
  // Counts lines, not pieces, and only those that can be ordered: two lines of three pieces each
  // give 2.
  const title = `${text("k_product")} (${cartProducts.length})`;
  // Is false unless loading failed, so it can stand in the markup and also fall through to the
  // empty notice.
  const failed = viewStatus === "error" && (
    <SomethingWentWrong onPress={() => cart.viewCartOnlineBaseStore()} />
  );
  if (cartProducts.length === 0) {
    return (
      <Section title={title}>
        {viewStatus === "loading" ? (
          <Placeholder rows={3} />
        ) : (
          failed || <EmptyListUI image="ui/noitem" titleKey="e_your_cart_empty" button={<ShopButton />} />
        )}
      </Section>
    );
  }
  // With five lines the title says 5 and two are drawn. After a failed reload the lines already
  // there stay, below the retry.
  return (
    <Section title={title} action={<ButtonViewAll onPress={showAll} />}>
      {failed}
      <Lines lines={cartProducts.slice(0, SHOWN)} />
      <LeftOut why={text("e_product_out_of_stock")} lines={outOfStockProducts} />
      <LeftOut why={text("e_product_remove_from_store")} lines={[...disabledProducts, ...removedProducts]} />
      {hasSum && (
        <Row label={text("opc_total_amount_products")}>
          <b>{dong(cart.productsTotal)}</b>
        </Row>
      )}
    </Section>
  );
});

function Lines({ lines }: { lines: ECMProduct[] }) {
  // The type belongs in the key because one product can stand in the cart under two types; by id
  // alone those lines would share a key.
  return lines.map(line => <ECMProductUI key={`${line.id}/${line.type}`} product={line} />);
}

/** What was in the cart and can't be ordered at this store. It isn't in the sum. */
const LeftOut = observer(function LeftOut({ why, lines }: { why: string; lines: ECMProduct[] }) {
  if (lines.length === 0) return null;
  // Without a chosen store the reason stands alone, as the name falls back to an empty string.
  return (
    <>
      <p className={styles.leftOut}>{why + (read(ECMRegisterData).store?.name ?? "")}</p>
      <Lines lines={lines} />
    </>
  );
});

async function showAll(): Promise<void> {
  appAnalytics.logOPC("004", "Button view more product");
  // The reload has to wait for the sheet, or it would miss what the shopper changes there.
  await showCartSheet({ atCheckout: true });
  await read(ECMProvider).viewCartOnlineBaseStore();
}
