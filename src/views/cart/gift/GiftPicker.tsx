import { text } from "~/locale/AppTranslations";
import type { ECMProduct } from "~/model/product/ECMProduct";
import type { GiftResponse } from "~/model/product/GiftResponse";
import { giftsOf, isUniqueAndFree } from "~/model/product/productFacts";
import { ServerWords } from "~/ui/ServerWords";
import { ChooseGifts } from "./ChooseGifts";
import { GiftList } from "./GiftList";

interface Props {
  line: ECMProduct;
  gift: GiftResponse;
  showCondition?: boolean;
}

/** The gifts that come with a line of the cart, on what condition, and the way to choose others. */
export function GiftPicker({ line, gift, showCondition }: Props) {
  const chosen = giftsOf(gift);
  const isUsedUp = isUniqueAndFree(gift) && chosen.length === 0;
  return (
    <GiftList gift={{ ...gift, list: isUsedUp ? gift.list : chosen }}>
      {isUsedUp && gift.giftUserMax <= gift.giftUserMaxCart && <p>* {text("e_error_max_gift")}</p>}
      {showCondition && <ServerWords>{gift.title}</ServerWords>}
      <ChooseGifts line={line} gift={gift} />
    </GiftList>
  );
}
