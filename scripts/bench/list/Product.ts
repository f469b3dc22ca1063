import { drawPictures } from "./drawPictures";

/** A product of the shop, with all that its tile tells. */
export interface Product {
  id: number;
  name: string;
  price: number;
  oldPrice?: number;
  hasMemberPrice: boolean;
  hasGift: boolean;
  picture: string;
}

const pictures = await drawPictures(150);

export function productAt(i: number): Product {
  const price = 12_000 + (i % 90) * 1000;
  return {
    id: i,
    name: `Nước mắm cá cơm Phú Quốc ${i + 1}${i % 3 ? ", chai thủy tinh 500 ml" : ""}`,
    price,
    oldPrice: i % 2 ? price * 1.25 : undefined,
    hasMemberPrice: i % 3 === 0,
    hasGift: i % 4 === 0,
    picture: pictures[i % pictures.length],
  };
}
