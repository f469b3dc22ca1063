/** The colours of a maker: its own, the dark and pale ones beside it, and one that stands out on them. */
export interface Colours {
  /**
   * Serves as the full background of vouchers and scenes, and as the ink of sums on white.
   */
  main: string;
  /**
   * Used for shadows, and for patterns laid half transparent over the main colour.
   */
  deep: string;
  /**
   * Light enough to lie behind products, as on category tiles and the top of the stand.
   */
  pale: string;
  accent: string;
}

/**
 * Pictures pick a whole set, so the four colours of a row have to work together.
 */
export const colourSets: Colours[] = [
  { main: "#d8232a", deep: "#9c1219", pale: "#fde3e1", accent: "#ffd34d" },
  { main: "#f07c1d", deep: "#b95407", pale: "#ffedd6", accent: "#fff3a8" },
  { main: "#f2b20c", deep: "#b97a00", pale: "#fff5d1", accent: "#fffbe2" },
  { main: "#4c9f38", deep: "#2c6b1f", pale: "#e8f5df", accent: "#ffe066" },
  { main: "#0f8a5f", deep: "#075c3e", pale: "#ddf3ea", accent: "#ffc94a" },
  { main: "#12939b", deep: "#0a6268", pale: "#daf2f3", accent: "#ffdf6b" },
  { main: "#1e7fd0", deep: "#10528d", pale: "#deeefb", accent: "#ffd84f" },
  { main: "#2c4fb3", deep: "#1a3179", pale: "#e2e8fa", accent: "#ffcf55" },
  { main: "#6a46b5", deep: "#452a80", pale: "#ebe4f9", accent: "#ffcf55" },
  { main: "#b53f94", deep: "#7c2464", pale: "#f9e2f2", accent: "#ffe27a" },
  { main: "#e0527e", deep: "#a92f57", pale: "#fde5ed", accent: "#fff0a6" },
  { main: "#7b4a2b", deep: "#4f2c16", pale: "#f3e6da", accent: "#f5b942" },
  { main: "#39424e", deep: "#1f252d", pale: "#e7eaee", accent: "#ffc94a" },
  { main: "#7d9c1f", deep: "#556d0e", pale: "#f0f5da", accent: "#ffe27a" },
];

/**
 * These are the keys of vendorBrands; its Record type makes the compiler demand an entry for each
 * one.
 */
export type Department = "fresh" | "food" | "drinks" | "care" | "home";

/** The makers of the sandbox's products, by slug. None exists outside it. */
export const vendorBrands: Record<Department, Record<string, string>> = {
  fresh: { "xom-rau": "Xóm Rau", "dong-nang": "Đồng Nắng", "lang-chai": "Làng Chài" },
  food: {
    "bep-may": "Bếp Mây",
    "hat-lua": "Hạt Lụa",
    "nep-xinh": "Nếp Xinh",
    "nha-soc": "Nhà Sóc",
    "oi-gion": "Ối Giòn",
  },
  drinks: {
    "co-lanh": "Cỏ Lành",
    "gio-suoi": "Gió Suối",
    "sen-ngot": "Sen Ngọt",
    "song-trang": "Sông Trăng",
  },
  care: {
    "may-hong": "Mây Hồng",
    "tinh-tuom": "Tinh Tươm",
    belimoa: "Belimoa",
    talimoa: "Talimoa",
    lumisoa: "Lumisoa",
  },
  home: { kuvinta: "Kuvinta", nomikao: "Nomikao", tekomua: "Tekomua" },
};

/**
 * Joins the departments into one lookup, so "may-hong" gives "Mây Hồng" without knowing its
 * department. Slugs have to be unique across departments, because a later one would overwrite an
 * earlier one. A slug that isn't listed gives undefined.
 */
export const vendorNames: Record<string, string> = Object.assign({}, ...Object.values(vendorBrands));
