/*
 * Generates the bulk of the catalogue, so that there is much to scroll and search without a row
 * for each product. Each range is multiplied out: every variety is made by every maker of its
 * department, with an id from the positions in the lists and a price from the picture name. A
 * second list counts through ornaments, makers and models to fill one large department. Nothing
 * here is random, and both results are plain arrays built at load, to which products.ts adds the
 * barcodes.
 */
import type { Language } from "../core/Devices";
import { numberOf } from "../pictures/choose";
import { spell } from "../pictures/product/spell";
import { type Department, vendorBrands } from "../pictures/vendorBrands";

type Names = Record<Language, string>;
type Variety = [vi: string, en: string];

/** Products of one kind that every maker of a department has, in several varieties. */
interface Range {
  /**
   * Becomes the category as it is, since the ids made here do not begin with the shelf.
   */
  shelf: number;
  /** What is drawn of it. */
  kind: string;
  /**
   * A key of vendorBrands; all makers under it get each variety.
   */
  makers: Department;
  /**
   * Put at the end of the name. May be empty where the varieties state their own size, as those of
   * rice do.
   */
  size: Names;
  /** Of one, give or take a fifth. */
  price: number;
  /**
   * The Vietnamese text also goes into the picture name, and from there into price and promotion,
   * so rewording it can change all three.
   */
  varieties: Variety[];
}

/**
 * Lets a size that reads the same in both languages be given once, as "330 ml".
 */
const range = (
  shelf: number,
  kind: string,
  makers: Department,
  size: string | Names,
  price: number,
  varieties: Variety[],
): Range => ({
  shelf,
  kind,
  makers,
  size: typeof size === "string" ? { vi: size, en: size } : size,
  price,
  varieties,
});

/**
 * New ranges and varieties belong at the end of their lists. One put in between shifts the ids and
 * barcodes of those after it, and whatever is noted by id would then belong to another product.
 */
const ranges: Range[] = [
  range(21, "milk", "drinks", { vi: "1 lít", en: "1 l" }, 34_000, [
    ["Sữa tươi", "fresh milk"],
    ["Sữa ít đường", "low-sugar milk"],
    ["Sữa không đường", "unsweetened milk"],
    ["Sữa hạt", "nut milk"],
  ]),
  range(21, "milk-pack", "drinks", "4 x 180 ml", 31_000, [
    ["Sữa dâu", "strawberry milk"],
    ["Sữa socola", "cocoa milk"],
    ["Sữa có đường", "sweetened milk"],
    ["Sữa chua uống", "drinking yogurt"],
  ]),
  range(22, "soda", "drinks", "330 ml", 9_000, [
    ["Nước ngọt có ga", "cola"],
    ["Vị cam", "orange soda"],
    ["Vị chanh", "lemon soda"],
    ["Vị dâu", "strawberry soda"],
  ]),
  range(22, "tea", "drinks", "455 ml", 9_500, [
    ["Trà xanh", "green tea"],
    ["Trà đào", "peach tea"],
    ["Trà ô long", "oolong tea"],
    ["Hồng trà", "black tea"],
  ]),
  range(22, "coffee", "drinks", "500 g", 112_000, [
    ["Cà phê rang xay", "ground coffee"],
    ["Cà phê hòa tan", "instant coffee"],
    ["Cà phê hạt", "coffee beans"],
  ]),
  range(23, "beer", "drinks", "330 ml", 15_500, [
    ["Bia lon", "beer"],
    ["Bia tươi", "draught beer"],
    ["Bia đen", "dark beer"],
  ]),
  range(23, "wine", "drinks", "750 ml", 185_000, [
    ["Vang đỏ", "red wine"],
    ["Vang trắng", "white wine"],
    ["Rượu nếp", "rice wine"],
  ]),
  range(31, "rice", "food", "", 150_000, [
    ["Gạo thơm 5kg", "fragrant rice 5 kg"],
    ["Gạo tẻ 5kg", "rice 5 kg"],
    ["Gạo nếp 2kg", "sticky rice 2 kg"],
    ["Gạo lứt 2kg", "brown rice 2 kg"],
  ]),
  range(31, "rice-noodles", "food", "400 g", 24_000, [
    ["Bún khô", "rice vermicelli"],
    ["Miến dong", "glass noodles"],
    ["Bánh phở", "flat noodles"],
    ["Nui", "macaroni"],
  ]),
  range(32, "noodles", "food", { vi: "5 gói", en: "x 5" }, 21_000, [
    ["Mì tôm chua cay", "hot shrimp noodles"],
    ["Mì bò hầm", "beef noodles"],
    ["Phở gà", "chicken pho"],
    ["Hủ tiếu", "hu tieu noodles"],
    ["Mì xào khô", "fried noodles"],
  ]),
  range(32, "cereal", "food", "400 g", 78_000, [
    ["Ngũ cốc", "cereal"],
    ["Yến mạch", "oats"],
    ["Ngũ cốc mật ong", "honey cereal"],
  ]),
  range(33, "fish-sauce", "food", "500 ml", 56_000, [
    ["Nước mắm cá cơm", "anchovy fish sauce"],
    ["Nước mắm nhĩ", "first-press fish sauce"],
    ["Nước mắm 40 độ đạm", "fish sauce 40°N"],
  ]),
  range(33, "soy-sauce", "food", "500 ml", 22_000, [
    ["Nước tương", "soy sauce"],
    ["Xì dầu", "dark soy sauce"],
    ["Dầu hào", "oyster sauce"],
  ]),
  range(33, "cooking-oil", "food", { vi: "1 lít", en: "1 l" }, 49_000, [
    ["Dầu đậu nành", "soybean oil"],
    ["Dầu hướng dương", "sunflower oil"],
    ["Dầu mè", "sesame oil"],
  ]),
  range(41, "chips", "food", "95 g", 21_000, [
    ["Khoai tây chiên", "potato crisps"],
    ["Vị rong biển", "seaweed crisps"],
    ["Vị phô mai", "cheese crisps"],
    ["Bánh phồng tôm", "prawn crackers"],
  ]),
  range(41, "biscuits", "food", "320 g", 58_000, [
    ["Bánh quy bơ", "butter biscuits"],
    ["Bánh xốp kem", "cream wafers"],
    ["Bánh trứng", "egg biscuits"],
  ]),
  range(41, "candy", "food", "350 g", 42_000, [
    ["Kẹo trái cây", "fruit sweets"],
    ["Kẹo dừa", "coconut candy"],
    ["Kẹo sữa", "milk sweets"],
    ["Kẹo bạc hà", "mints"],
  ]),
  range(43, "frozen-food", "food", "500 g", 64_000, [
    ["Há cảo đông lạnh", "frozen dumplings"],
    ["Chả giò", "spring rolls"],
    ["Cá viên", "fish balls"],
    ["Bánh bao", "steamed buns"],
  ]),
  range(43, "sausage", "food", "500 g", 59_000, [
    ["Xúc xích", "sausages"],
    ["Chả lụa", "pork roll"],
    ["Lạp xưởng", "Chinese sausage"],
  ]),
  range(51, "washing-powder", "care", "3 kg", 128_000, [
    ["Bột giặt", "washing powder"],
    ["Bột giặt hương hoa", "floral washing powder"],
    ["Bột giặt tẩy trắng", "whitening washing powder"],
  ]),
  range(51, "fabric-softener", "care", { vi: "3 lít", en: "3 l" }, 138_000, [
    ["Nước xả vải", "fabric softener"],
    ["Xả hương nắng", "sunny softener"],
    ["Xả cho bé", "softener for babies"],
  ]),
  range(52, "dish-soap", "care", "750 ml", 27_000, [
    ["Nước rửa chén", "dish soap"],
    ["Rửa chén trà xanh", "green tea dish soap"],
    ["Rửa chén chanh", "lemon dish soap"],
  ]),
  range(52, "floor-cleaner", "care", { vi: "1 lít", en: "1 l" }, 35_000, [
    ["Nước lau sàn", "floor cleaner"],
    ["Nước tẩy bồn cầu", "toilet cleaner"],
    ["Lau kính", "glass cleaner"],
  ]),
  range(61, "shampoo", "care", "650 g", 142_000, [
    ["Dầu gội", "shampoo"],
    ["Dầu gội bưởi", "pomelo shampoo"],
    ["Dầu gội dược liệu", "herbal shampoo"],
    ["Dầu xả", "conditioner"],
  ]),
  range(61, "shower-gel", "care", "850 g", 134_000, [
    ["Sữa tắm", "shower gel"],
    ["Sữa tắm hoa hồng", "rose shower gel"],
    ["Sữa tắm cho bé", "baby shower gel"],
  ]),
  range(61, "toothpaste", "care", "180 g", 32_000, [
    ["Kem đánh răng bạc hà", "mint toothpaste"],
    ["Kem đánh răng trà xanh", "green tea toothpaste"],
    ["Kem đánh răng than tre", "charcoal toothpaste"],
  ]),
];

/**
 * To the nearest 500, so 28,900 becomes 29,000.
 */
const round = (price: number) => Math.round(price / 500) * 500;

/**
 * A product before it has its barcode.
 */
export interface RangedProduct {
  id: number;
  category: number;
  picture: string;
  name: Names;
  price: number;
  /**
   * Present only in a promotion; the gift department never sets it.
   */
  priceBefore?: number;
}

export const rangedProducts: RangedProduct[] = ranges.flatMap((range, i) => {
  // The order of the makers in vendorBrands counts as well, for the index of a maker is the last
  // digit of the id.
  const makers = Object.entries(vendorBrands[range.makers]);
  return range.varieties.flatMap(([vi, en], variety) =>
    makers.map(([maker, brand], j) => {
      // The maker must stay last, since the brand on the product page is found by the end of this
      // name.
      const picture = `${range.kind}-${spell(vi)}-${maker}`;
      // The factor runs from 0.85 to 1.14 as long as numberOf gives whole numbers from 0 up. If it
      // gave 35 for a milk of 34,000, the remainder 5 would make the factor 0.90, and 30,600 would
      // round to 30,500.
      const price = round(range.price * (0.85 + (numberOf(picture) % 30) / 100));
      // Range 4, variety 1 and maker 2 give 10,412. Each position has one decimal digit, so an
      // eleventh maker or variety would run into the ids of the next. With the 35 from above,
      // which divides by 5, there is a promotion too: 30,500 * 1.2 is 36,600, rounded to 36,500.
      // The trim removes the space that an empty size leaves.
      return {
        id: 10_000 + i * 100 + variety * 10 + j,
        category: range.shelf,
        picture,
        name: {
          vi: `${vi} ${brand} ${range.size.vi}`.trim(),
          en: `${brand} ${en} ${range.size.en}`.trim(),
        },
        price,
        priceBefore: numberOf(picture) % 5 === 0 ? round(price * 1.2) : undefined,
      };
    }),
  );
});

/**
 * The kind begins the picture name; the price is a middle one that varies with the product's
 * number.
 */
const ornaments: [kind: string, vi: string, en: string, price: number][] = [
  ["bowls", "Bộ bát sứ", "bowls", 165_000],
  ["thermos", "Bình giữ nhiệt", "flask", 179_000],
  ["lamp", "Đèn bàn", "desk lamp", 245_000],
  ["toy", "Đồ chơi gỗ", "wooden toy", 95_000],
  ["pillow", "Gối tựa", "cushion", 119_000],
  ["towel", "Khăn mặt", "face towel", 35_000],
];

/** A department of 5,000 products: who scrolls through it sees whether the app keeps up. */
export const giftProducts: RangedProduct[] = Array.from({ length: 5000 }, (_, i) => {
  // The ornament changes with each product, the maker after each round of ornaments, and the model
  // after each round of makers, so no combination comes twice. With four makers, number 53 would
  // be a towel (53 % 6 is 5) of the first maker (8 % 4 is 0), model 3.
  const [kind, vi, en, price] = ornaments[i % ornaments.length];
  const makers = Object.entries(vendorBrands.home);
  const [maker, brand] = makers[Math.floor(i / ornaments.length) % makers.length];
  const model = Math.floor(i / ornaments.length / makers.length) + 1;
  // Pictures repeat after twelve models, so 1 and 13 look the same and differ by name. The price
  // factor climbs from 0.80 to 1.29 and starts again every 50 products: number 53 has 0.83, which
  // makes 29,050 of 35,000, rounded to 29,000.
  return {
    id: 800_000 + i,
    category: 81,
    picture: `${kind}-${model % 12}-${maker}`,
    name: { vi: `${vi} ${brand} mẫu ${model}`, en: `${brand} ${en}, model ${model}` },
    price: round(price * (0.8 + (i % 50) / 100)),
  };
});
