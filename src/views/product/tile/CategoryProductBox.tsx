import { observer } from "mobx-react-lite";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMAddButton } from "~/views/cart/ECMAddButton";
import { openProduct } from "../openProduct";
import { savingOf, tilePrices } from "../prices";
import { MemberPriceTag } from "./MemberPriceTag";
import { ProductCard } from "./ProductCard";
import { ProductName } from "./ProductName";
import { ProductPrices } from "./ProductPrices";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  priceFirst?: boolean;
  /** Whether the price and the one before stand in one line. */
  inlinePrice?: boolean;
  campaign?: CampaignItem;
  /** Whether the product's page takes the place of the one that it was tapped on. */
  replaceOnTap?: boolean;
  /** Whether it is an offer for who buys something else. */
  isPwp?: boolean;
  /** Whether it can't be added yet. */
  greyAddButton?: boolean;
}

/** A product in a grid, or in the slider of a campaign. */
export const CategoryProductBox = observer(function CategoryProductBox(props: Props) {
  const { product, source, priceFirst, inlinePrice, campaign, replaceOnTap, isPwp, greyAddButton } = props;
  const open = () => {
    const metadata = { campaign_id: campaign?.id ?? 0, campaign_name: campaign?.name ?? "" };
    void openProduct(product, { source, metadata, inPlace: replaceOnTap });
  };
  const name = <ProductName isLevel>{product.name}</ProductName>;
  return (
    <ProductCard
      product={product}
      source={source}
      saving={savingOf(product)}
      hasHeart={!isPwp}
      onPress={open}
    >
      <MemberPriceTag product={product} />
      {!priceFirst && name}
      <ProductPrices prices={tilePrices(product)} isInline={inlinePrice} />
      {priceFirst && name}
      <ECMAddButton product={product} source={source} isPwp={isPwp} disabled={greyAddButton} />
    </ProductCard>
  );
});
