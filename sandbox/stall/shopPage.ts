import type { Context } from "hono";
import { success } from "../core/envelopes";
import { readQuery } from "../core/readQuery";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import type { Colours } from "../pictures/vendorBrands";
import { categories } from "../product/categories";
import { describeProduct } from "../product/describeProduct";
import type { Product } from "../product/products";

const PAGE_SIZE = 10;

/** The colours of a page that a maker or a campaign has in the shop, and the looks of its products there. */
export function describeLook({ main, deep, pale, accent }: Colours) {
  return {
    header_color: main,
    bg_color: pale,
    btn_border_radius: 6,
    btn_border_shadow: 0,
    btn_txt_color: "#FFFFFF",
    btn_color: main,
    btn_border_width: 0,
    btn_border_color: main,
    btn_text_bold: true,
    btn_text_shadow: false,
    product_name_color: "#222222",
    product_des_color: "#666666",
    product_price_color: deep,
    product_price_promotion_color: "#888888",
    tab_type: 2,
    scheme_active_color: deep,
    scheme_default_color: accent,
    product_thumb_radius: 8,
  };
}

/** The tabs of such a page: the shelves that its products come from. */
export function describeSchemes(products: Product[]) {
  const shelves = categories.flatMap(({ children }) => children);
  return shelves
    .filter(({ id }) => products.some(({ category }) => category === id))
    .map(({ id, name, picture }, index) => ({
      id,
      nameVi: name.vi,
      nameEn: name.en,
      activeIcon: `/pictures/category/${picture}`,
      inactiveIcon: `/pictures/category/${picture}`,
      sort: index + 1,
      status: true,
    }));
}

/** A page of what one of those tabs has. */
export function answerWithScheme(c: Context<SignedRequest>, products: Product[]) {
  const { page, schemeId } = readQuery(c, "page", "schemeId");
  const found = products.filter(({ category }) => category === schemeId);
  const shown = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
  return success(c, "success", { list: shown.map(product => describeProduct(product, languageOf(c))) });
}

/** A banner of such a page. A tap on it leads to the categories. */
export function describeBanner(id: number, name: string, picture: string) {
  return {
    id,
    name,
    src: `/pictures/landing/${picture}`,
    src_square: `/pictures/highlight/${picture}`,
    type_click: 3,
    type_click_value: "0",
  };
}
