import { observer } from "mobx-react-lite";
import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { ECMAddButton } from "~/views/cart/ECMAddButton";
import { openProduct } from "../openProduct";
import { savingOf, tilePrices } from "../prices";
import { ProductCard } from "./ProductCard";

interface Props {
  product: ECMProduct;
  /** The screen that it stands on, as the events name it. */
  source: string;
  campaign?: CampaignItem;
  /** Whether the product's page takes the place of the one that it was tapped on. */
  replaceOnTap?: boolean;
  /** Whether it is an offer for who buys something else. */
  isPwp?: boolean;
  /** Whether there is little room for its height. */
  isLow?: boolean;
  /** Whether it can't be added yet. */
  greyAddButton?: boolean;
}

/** A product in a grid, or in the slider of a campaign. */
export const CategoryProductBox = observer(function CategoryProductBox(props: Props) {
  const { product, source, campaign, replaceOnTap, isPwp, isLow, greyAddButton } = props;
  const open = () => {
    const metadata = { campaign_id: campaign?.id ?? 0, campaign_name: campaign?.name ?? "" };
    void openProduct(product, { source, metadata, inPlace: replaceOnTap });
  };
  return (
    <ProductCard
      product={product}
      source={source}
      prices={tilePrices(product)}
      saving={savingOf(product)}
      hasHeart={!isPwp}
      isLow={isLow}
      onPress={open}
    >
      <ECMAddButton product={product} source={source} isPwp={isPwp} disabled={greyAddButton} />
    </ProductCard>
  );
});
