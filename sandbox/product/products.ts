/*
 * Holds the catalogue and works out what each store sells of it. All is computed once, at load:
 * the short rows become products, the generated ones from the ranges follow them, all get a
 * barcode, and each store that sells online gets a list of its own. productsAt merely looks that
 * list up. The lists share the same product objects, and their order carries through to whoever
 * pages them, so callers should filter or copy and not sort or change them in place.
 */
import type { Language } from "../core/Devices";
import { stores } from "../store/stores";
import { giftProducts, rangedProducts } from "./ranges";

/**
 * Filled in two steps: the rows and the ranges give all but the barcode, which is added when the
 * three sources are joined.
 */
export interface Product {
  /**
   * Must be unique across the three sources, which keep apart by size: four digits in the rows,
   * from 10,000 in the ranges, from 800,000 in the gift department. Other code chooses by its
   * digits: a promoted product whose id ends in 1 gets the sale frame, so renumbering changes more
   * than the number.
   */
  id: number;
  /**
   * Thirteen digits derived from the id. Favourites and the product routes name a product by it,
   * so a new id also means a new barcode, and marks on the old one no longer find the product.
   */
  barcode: string;
  /** Its shelf; the first digit is that of the department. */
  category: number;
  /** What `/pictures/product/` draws: the kind of product, its variety and its maker. */
  picture: string;
  name: Record<Language, string>;
  /**
   * What is asked now. During a promotion this is the lower price, and priceBefore the higher one.
   */
  price: number;
  /** Until a promotion began. */
  priceBefore?: number;
}

/**
 * Fields go by position. If the product has a maker, the picture must end with the maker's key,
 * because describeDetail reads the brand from there. The place of a row matters too:
 * listBuyTogether offers the products that follow one in the store's list, which is not quite in
 * order of id, as 6211 and 6212 stand between 6201 and 6202.
 */
type Row = [id: number, picture: string, vi: string, en: string, price: number, priceBefore?: number];

/** What the chain sells. An id begins with the shelf's. */
const rows: Row[] = [
  [1101, "apple", "Táo Fuji 1 kg", "Fuji apples 1 kg", 69_000, 85_000],
  [1102, "orange", "Cam sành 1 kg", "King oranges 1 kg", 45_000],
  [1103, "banana", "Chuối già 1 kg", "Bananas 1 kg", 25_000],
  [1104, "dragon-fruit", "Thanh long ruột đỏ 1 kg", "Red dragon fruit 1 kg", 39_000, 49_000],
  [1105, "mango", "Xoài cát Hòa Lộc 1 kg", "Hòa Lộc mangoes 1 kg", 79_000],
  [1106, "watermelon", "Dưa hấu không hạt 2.5 kg", "Seedless watermelon 2.5 kg", 54_000],

  [1201, "tomato", "Cà chua Đà Lạt 500 g", "Đà Lạt tomatoes 500 g", 18_900],
  [1202, "greens", "Cải ngọt 500 g", "Choy sum 500 g", 14_500],
  [1203, "carrot", "Cà rốt Đà Lạt 500 g", "Đà Lạt carrots 500 g", 13_900, 16_900],
  [1204, "potato", "Khoai tây Đà Lạt 1 kg", "Đà Lạt potatoes 1 kg", 32_000],
  [1205, "cucumber", "Dưa leo 500 g", "Cucumbers 500 g", 15_900],

  [1301, "eggs", "Trứng gà ta hộp 10 quả", "Free-range eggs, box of 10", 38_000],
  [1302, "pork", "Ba rọi heo 500 g", "Pork belly 500 g", 89_000],
  [1303, "beef-dong-nang", "Thăn bò 300 g", "Beef sirloin 300 g", 115_000, 132_000],
  [1304, "chicken-dong-nang", "Đùi gà 1 kg", "Chicken legs 1 kg", 69_000],
  [1305, "tofu", "Đậu hũ non 300 g", "Silken tofu 300 g", 9_500],

  [1401, "fish", "Cá bạc má 500 g", "Mackerel 500 g", 52_000],
  [1402, "shrimp-lang-chai", "Tôm thẻ 500 g", "Whiteleg shrimp 500 g", 119_000, 139_000],

  [2101, "milk-sua-khong-duong-co-lanh", "Sữa tươi không đường 1 lít", "Unsweetened fresh milk 1 l", 33_000],
  [2102, "milk-pack-sua-socola", "Sữa socola 4 x 180 ml", "Cocoa milk 4 x 180 ml", 31_500],
  [2103, "yogurt-co-lanh", "Sữa chua Cỏ Lành 4 x 100 g", "Cỏ Lành yogurt 4 x 100 g", 26_000, 29_500],
  [2104, "cheese-co-lanh", "Phô mai Cỏ Lành 8 miếng", "Cỏ Lành cheese, 8 pieces", 39_000],

  [2201, "water-pack-gio-suoi", "Nước suối 24 x 500 ml", "Spring water 24 x 500 ml", 92_000, 105_000],
  [2202, "soda-vi-cam-sen-ngot", "Nước cam có ga Sen Ngọt 330 ml", "Sen Ngọt orange soda 330 ml", 9_000],
  [2203, "tea-tra-xanh-sen-ngot", "Trà xanh Sen Ngọt 455 ml", "Sen Ngọt green tea 455 ml", 9_500],
  [2204, "juice-nuoc-tao-ep", "Nước táo ép 1 lít", "Apple juice 1 l", 48_000, 56_000],
  [2205, "coffee-ca-phe-rang-xay-song-trang", "Cà phê Sông Trăng 500 g", "Sông Trăng coffee 500 g", 115_000],

  [2301, "beer-case-song-trang", "Bia Sông Trăng 24 lon", "Sông Trăng beer x 24", 329_000, 365_000],
  [2302, "wine-vang-do-song-trang", "Vang đỏ Sông Trăng 750 ml", "Sông Trăng red wine 750 ml", 189_000],

  [3101, "rice-gao-thom-5kg-hat-lua", "Gạo ST25 túi 5 kg", "ST25 rice 5 kg", 179_000, 199_000],
  [3102, "rice-gao-nep-2kg-hat-lua", "Gạo nếp Hạt Lụa 2 kg", "Hạt Lụa sticky rice 2 kg", 68_000],
  [3103, "rice-noodles-bun-kho-nep-xinh", "Bún khô Nếp Xinh 400 g", "Nếp Xinh rice vermicelli 400 g", 24_500],

  [3201, "noodles-mi-tom-chua-cay", "Mì tôm chua cay 30 gói", "Hot shrimp noodles x 30", 112_000, 129_000],
  [3202, "noodle-cup-bep-may", "Mì ly Bếp Mây 65 g", "Bếp Mây cup noodles 65 g", 9_800],

  [3301, "fish-sauce-nuoc-mam-40-do-dam", "Nước mắm 40 độ đạm 500 ml", "Fish sauce 40°N 500 ml", 58_500],
  [3302, "cooking-oil-dau-dau-nanh-bep-may", "Dầu ăn can 5 lít", "Cooking oil 5 l", 239_000, 268_000],
  [3303, "soy-sauce-nuoc-tuong-bep-may", "Nước tương Bếp Mây 500 ml", "Bếp Mây soy sauce 500 ml", 21_000],
  [3304, "chili-sauce-bep-may", "Tương ớt Bếp Mây 270 g", "Bếp Mây chilli sauce 270 g", 14_500],
  [3305, "sugar-duong-tinh-luyen-bep-may", "Đường tinh luyện 1 kg", "Refined sugar 1 kg", 27_500],
  [3306, "seasoning-hat-nem-nam", "Hạt nêm nấm 400 g", "Mushroom stock 400 g", 42_000],

  [4101, "chips-vi-rong-bien", "Snack rong biển 95 g", "Seaweed crisps 95 g", 22_000],
  [4102, "biscuits-banh-quy-bo", "Bánh quy bơ 320 g", "Butter biscuits 320 g", 59_000, 72_000],
  [4103, "nuts-hat-dieu-rang-muoi-nha-soc", "Hạt điều Nhà Sóc 200 g", "Nhà Sóc cashew nuts 200 g", 94_000],
  [4104, "candy-keo-dua-nha-soc", "Kẹo dừa Nhà Sóc 400 g", "Nhà Sóc coconut candy 400 g", 46_000],

  [4201, "bread", "Bánh mì baguette 2 ổ", "Baguettes x 2", 28_000],
  [4202, "cake-dau-tay", "Bánh kem dâu 16 cm", "Strawberry cake 16 cm", 185_000],

  [4301, "frozen-food-cha-gio", "Chả giò 500 g", "Spring rolls 500 g", 62_000, 74_000],
  [4302, "ice-cream-vani", "Kem vani hộp 450 ml", "Vanilla ice cream 450 ml", 55_000],
  [4303, "sausage-xuc-xich-bep-may", "Xúc xích Bếp Mây 500 g", "Bếp Mây sausages 500 g", 58_000],

  [5101, "laundry-detergent", "Nước giặt hương hoa 3.6 kg", "Floral detergent 3.6 kg", 154_000, 189_000],
  [5102, "fabric-softener-xa-huong-nang", "Nước xả vải hương nắng 3 lít", "Fabric softener 3 l", 139_000],

  [5201, "dish-soap-rua-chen-chanh", "Nước rửa chén chanh 750 ml", "Lemon dish soap 750 ml", 26_500],
  [5202, "floor-cleaner-nuoc-lau-san", "Nước lau sàn 1 lít", "Floor cleaner 1 l", 34_000],
  [5203, "trash-bags", "Túi rác tự hủy 3 cuộn", "Degradable bin bags x 3", 39_000],

  [5301, "toilet-paper-may-hong", "Giấy vệ sinh Mây Hồng 10 cuộn", "Toilet paper, 10 rolls", 79_000, 95_000],
  [5302, "tissues-may-hong", "Khăn giấy Mây Hồng 180 tờ", "Mây Hồng tissues x 180", 19_900],

  [6101, "shampoo-dau-goi-buoi", "Dầu gội bưởi 650 g", "Pomelo shampoo 650 g", 148_000, 175_000],
  [6102, "shower-gel-talimoa", "Sữa tắm Talimoa 850 g", "Talimoa shower gel 850 g", 135_000],
  [6103, "toothpaste-bac-ha-lumisoa", "Kem đánh răng bạc hà 180 g", "Mint toothpaste 180 g", 32_000],

  [6201, "diapers-ta-quan-size-m", "Tã quần size M 64 miếng", "Nappies size M x 64", 265_000, 319_000],
  [6211, "diapers-ta-quan-size-l", "Tã quần size L 58 miếng", "Nappies size L x 58", 269_000, 325_000],
  [6212, "diapers-ta-quan-size-xl", "Tã quần size XL 52 miếng", "Nappies size XL x 52", 275_000],
  [6202, "baby-formula-co-lanh", "Sữa bột Cỏ Lành số 2 900 g", "Cỏ Lành formula stage 2 900 g", 389_000],
  [6203, "wet-wipes-may-hong", "Khăn ướt cho bé 100 tờ", "Baby wipes x 100", 29_000],

  [6301, "pet-food-thuc-an-cho-meo", "Thức ăn cho mèo 1.2 kg", "Cat food 1.2 kg", 118_000],

  [7101, "pan-kuvinta", "Chảo chống dính Kuvinta 26 cm", "Kuvinta non-stick pan 26 cm", 219_000, 289_000],
  [7102, "pot-kuvinta", "Nồi inox Kuvinta 24 cm", "Kuvinta steel pot 24 cm", 345_000],
  [7103, "thermos-nomikao", "Bình giữ nhiệt Nomikao 500 ml", "Nomikao flask 500 ml", 179_000],

  [7201, "fan-tekomua", "Quạt đứng Tekomua", "Tekomua standing fan", 549_000, 690_000],
  [7202, "rice-cooker-nomikao", "Nồi cơm điện Nomikao 1.8 lít", "Nomikao rice cooker 1.8 l", 790_000],
  [7203, "kettle-tekomua", "Ấm siêu tốc Tekomua 1.7 lít", "Tekomua kettle 1.7 l", 249_000],

  [7301, "towel", "Khăn tắm cotton 60 x 120 cm", "Cotton bath towel 60 x 120 cm", 99_000],
  [7311, "towel", "Khăn tắm cotton 70 x 140 cm", "Cotton bath towel 70 x 140 cm", 139_000],
  [7312, "towel-3", "Khăn tắm cotton xanh lá 70 x 140 cm", "Green cotton bath towel 70 x 140 cm", 139_000],
  [7302, "pillow", "Gối nằm 45 x 65 cm", "Pillow 45 x 65 cm", 129_000, 159_000],
];

const sold = rows.map(([id, picture, vi, en, price, priceBefore]) => {
  // The shelf is the id without its last two digits: 1101 gives 11 and 6211 gives 62. This holds
  // for four-digit ids only; the generated products bring their category with them.
  return { id, category: Math.floor(id / 100), picture, name: { vi, en }, price, priceBefore };
});

/**
 * The rows come first and so fill the first pages. Padding the id to eight digits makes twelve
 * with the prefix, 1101 becoming 893600001101, and the check digit is the thirteenth. padStart
 * does not shorten, so an id of nine digits would make the barcode too long. withCheckDigit can be
 * called above its place because it is a function declaration; as a const it would not exist yet
 * at load.
 */
export const products: Product[] = [...sold, ...rangedProducts, ...giftProducts].map(product => ({
  ...product,
  barcode: withCheckDigit(`8936${`${product.id}`.padStart(8, "0")}`),
}));

/**
 * Stores that do not sell online get no entry, so for them, as for an unknown code, productsAt
 * gives an empty list. Shelves from 70 up, with the 5,000 products on shelf 81 among them, go only
 * to stores whose name begins with "Zu!". The test is on the name, so renaming a store can change
 * what it sells.
 */
const inStores = new Map(
  stores
    .filter(({ sellsOnline }) => sellsOnline)
    // The stores of the smaller brand have no room for household goods.
    .map(({ siteCode, name }) => [
      siteCode,
      products.filter(({ category }) => category < 70 || name.startsWith("Zu!")),
    ]),
);

/** What a store sells online. */
export const productsAt = (siteCode: number): Product[] => inStores.get(siteCode) ?? [];

/** The last digit of a barcode makes the weighted sum of all a multiple of ten. */
function withCheckDigit(digits: string): string {
  // Weights alternate 1, 3 from the left. For 893600001101 that is 8 + 27 + 3 + 18 + 1 + 3 + 3 =
  // 63, the zeros adding nothing. The weights fit twelve digits, where the check digit that
  // follows counts once.
  const sum = [...digits].reduce((sum, digit, index) => sum + Number(digit) * (index % 2 ? 3 : 1), 0);
  // 63 leaves 3, so the digit is 7 and the barcode 8936000011017. The outer remainder matters when
  // the sum is already a multiple of ten: 10 - 0 would add two digits, and it must be 0.
  return `${digits}${(10 - (sum % 10)) % 10}`;
}
