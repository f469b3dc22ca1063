import type { ECMProduct } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";
import { isUniqueAndFree } from "~/model/product/productFacts";
import { ChooseGifts } from "./ChooseGifts";
import { GiftList } from "./GiftList";

interface Props {
  line: ECMProduct;
  gift: GiftResponse;
}

/** The gifts that come with a line of the cart, and the way to choose others. */
export function GiftPicker({ line, gift }: Props) {
  const chosen = isUniqueAndFree(gift) ? gift.list : gift.list.filter(({ count }) => count > 0);
  return (
    <GiftList gift={{ ...gift, list: chosen }}>
      <ChooseGifts line={line} gift={gift} />
    </GiftList>
  );
}
