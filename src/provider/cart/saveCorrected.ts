import type { Cart, ResponseCart } from "~/model/cart/ResponseCart";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { Corrections } from "./correctCart";

type Options = Parameters<typeof ECMRepository.saveTempCartOnline>[1];

/** Saves a cart that nobody looks at. What is wrong with it and can be mended is mended, and the rest sent again. */
export function saveCorrected(cart: Cart, accepted: Cart, options?: Options): Promise<ResponseCart> {
  const corrections = new Corrections(accepted);
  const save = async (cart: Cart): Promise<ResponseCart> => {
    const answer = await ECMRepository.saveTempCartOnline(cart, options);
    const corrected = "refusal" in answer && corrections.correct(cart, answer.refusal);
    return corrected ? save(corrected) : answer;
  };
  return save(cart);
}
