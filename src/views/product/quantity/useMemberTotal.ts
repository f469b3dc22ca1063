import { useEffect, useState } from "react";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { hasMemberPrice, isCardMember } from "~/model/product/productFacts";
import { ECMRepository } from "~/repository/cart/ECMRepository";

/** Several taps ask once. In milliseconds. */
const PAUSE = 300;

/** What so many of a product cost a member, where that isn't the price of one times the number. */
export function useMemberTotal(product: ECMProduct, quantity: number): number | undefined {
  const [known, setKnown] = useState<{ of: string; total: number }>();
  const asked = `${product.barcode}/${quantity}`;
  const isAsked = quantity > 0 && hasMemberPrice(product) && isCardMember();
  useEffect(() => {
    if (!isAsked) return;
    const timer = setTimeout(async () => {
      const total = await ECMRepository.calPriceFromQuantity(product, quantity);
      setKnown({ of: asked, total });
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [asked, isAsked]);
  return known?.of === asked && known.total > 0 ? known.total : undefined;
}
