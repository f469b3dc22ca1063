/*
 * Lists the member prices by quantity, each with a button that adds that many. The tiers load
 * through page.memberPrices, and a tap runs add, which turns away whoever is no card member and
 * otherwise works out a new total for putFromPage.
 */
import { CirclePlus } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong } from "~/locale/format";
import { hasMemberPrice, isCardMember } from "~/model/product/productFacts";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import type { ProductProvider } from "~/provider/product/ProductProvider";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { useLoaded } from "~/ui/Loaded";
import { Placeholder } from "~/ui/Placeholder";
import type { ECMProductDetailProps } from "./ECMProductDetail";
import styles from "./MemberPriceRows.module.css";
import { putFromPage } from "./putFromPage";

interface Props {
  page: ProductProvider;
  openedFrom: Omit<ECMProductDetailProps, "product">;
}

/** The product reopens after the sign-in, or the card, that a member price asks for. */
const WAY_BACK = "back_product_detail";

/** What members pay when they take several, each time with a button that puts as many into the cart. */
export const MemberPriceRows = observer(function MemberPriceRows({ page, openedFrom }: Props) {
  const { shownProduct: product, memberPrices } = page;
  const tiers = useLoaded(memberPrices);
  // The placeholder stands only where tiers may still come: not after an error, and not for a
  // product without a member price, where it would hold a place for nothing.
  if (!tiers && memberPrices.status !== "error" && hasMemberPrice(product))
    return (
      <div className={styles.place}>
        <Placeholder rows={3} />
      </div>
    );
  if (!tiers?.length) return null;

  const add = async (pack: number) => {
    // Nothing goes into the cart on this path. The barcode is stored before the sign-in is asked
    // for, and someone already signed in isn't asked again.
    if (!isCardMember()) {
      void StorageManager.setStorage(WAY_BACK, product.barcode);
      if (!GlobalConfig.isLogin) void appRequestLogin(text("member_price_request_login"));
      return;
    }
    // putFromPage sets a total and doesn't add to one, so what is there already must be counted
    // in: with availableInShoppingList at 2 and a tier of 3, it gets 5.
    const quantity = pack + read(ECMProvider).availableInShoppingList(product);
    await putFromPage(product, quantity, openedFrom, { asksAgain: true });
  };

  return (
    <section className={styles.tiers}>
      <h2>{text("product_member_price")}</h2>
      {tiers.map(({ qty, tierPrice }, row) => (
        <div key={row} className={styles.tier}>
          <img src="/assets/images/ecommerce/member_price_tag.svg" width={30} height={30} alt="" />
          <p>{textFormat("member_price_tier", [qty, dong(tierPrice)])}</p>
          <button type="button" aria-label={text("e_add_to_cart")} onClick={() => add(qty)}>
            <CirclePlus />
          </button>
        </div>
      ))}
    </section>
  );
});
