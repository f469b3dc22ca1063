import { read } from "~/core/read";
import type { Cart, ResponseCart } from "~/model/cart/ResponseCart";
import { BackEndCarts, type SaveOptions } from "./BackEndCarts";
import { Corrections } from "./correctCart";

/** Saves a cart that nobody looks at. What is wrong with it and can be mended is mended, and the rest sent again. */
export function saveCorrected(cart: Cart, accepted: Cart, options?: SaveOptions): Promise<ResponseCart> {
  const corrections = new Corrections(accepted);
  const save = async (cart: Cart): Promise<ResponseCart> => {
    const answer = await read(BackEndCarts).save(cart, options);
    const corrected = "refusal" in answer && corrections.correct(cart, answer.refusal);
    return corrected ? save(corrected) : answer;
  };
  return save(cart);
}
