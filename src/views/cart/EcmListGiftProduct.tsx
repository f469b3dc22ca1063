import type { GiftResponse } from "~/model/product/GiftResponse";
import { ServerWords } from "~/ui/ServerWords";
import { GiftList } from "./gift/GiftList";

/** The gifts that a product would bring, and on what condition. */
export function EcmListGiftProduct({ gift, showCondition }: { gift: GiftResponse; showCondition?: boolean }) {
  return <GiftList gift={gift}>{showCondition && <ServerWords>{gift.title}</ServerWords>}</GiftList>;
}
