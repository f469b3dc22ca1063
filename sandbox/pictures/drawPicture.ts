/*
 * Turns a path into a picture: the pattern splits it into language, group and slug, and the
 * group's function draws the slug. A path that doesn't fit, or names no group, gives undefined.
 */
import type { Language } from "../core/Devices";
import { drawBank } from "./bank";
import { drawBanner, drawLanding } from "./banner";
import { drawBrand } from "./brand";
import { drawCampaign, drawHighlight } from "./campaign";
import { box, picture } from "./drawing";
import { drawFrame } from "./frame";
import { drawGame } from "./game";
import { drawLeaflet } from "./leaflet";
import { drawNewsfeed } from "./newsfeed";
import { drawProductBody, productDrawings } from "./product/products";
import { drawCategory, drawCircle, drawFloating } from "./shortcuts";
import { drawStore } from "./store";
import { drawVoucher } from "./voucher";

export { productDrawings };

/**
 * The pattern below lets only the letters a to z through, so a key with a hyphen or a digit could
 * never be reached.
 */
const groups: Record<string, (slug: string, language: Language) => string> = {
  bank: drawBank,
  banner: drawBanner,
  brand: drawBrand,
  campaign: drawCampaign,
  category: drawCategory,
  circle: drawCircle,
  floating: drawFloating,
  frame: drawFrame,
  game: drawGame,
  highlight: drawHighlight,
  landing: drawLanding,
  leaflet: drawLeaflet,
  newsfeed: drawNewsfeed,
  product: slug => picture(400, 400, box(0, 0, 400, 400, 0, "#fff") + drawProductBody(slug)),
  shortcut: drawCircle,
  store: drawStore,
  voucher: drawVoucher,
};

/** The shop picture under a path such as "product/apple" or "en/banner/fresh", as SVG text. */
export function drawPicture(path: string): string | undefined {
  // "en/banner/fresh.svg" gives "en/", "banner" and "fresh". Without a match all three are
  // undefined, and the empty name then finds no group.
  const [, language, group, slug] = /^(en\/)?([a-z]+)\/([\w-]+)(?:\.svg)?$/.exec(path) ?? [];
  return Object.hasOwn(groups, group ?? "") ? groups[group](slug, language ? "en" : "vi") : undefined;
}
