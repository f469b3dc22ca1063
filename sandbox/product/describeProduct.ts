/*
 * Turns a product of the catalogue into the record that lists, the cart and product pages receive,
 * with its texts in the language asked for. describeProduct joins two parts: the product's own
 * fields from describeOne and, under parent, the family it belongs to. Family members are
 * described by describeOne as well, not by describeProduct, or each member would describe its
 * family again without end. The one thing kept here is an index by id, built from products at
 * load; the traits are looked up by that same id.
 */
import type { Language } from "../core/Devices";
import { vendorNames } from "../pictures/vendorBrands";
import { categories } from "./categories";
import { type Product, products } from "./products";
import {
  families,
  gifts,
  isForAdults,
  memberPriceOf,
  messages,
  mustComeWithinTheHour,
  priceless,
  sponsored,
  stocks,
} from "./traits";

/**
 * Wins over TO_AGREE_TO when a product is for adults and has a message too; the text of the
 * message is sent all the same.
 */
const ADULTS_ONLY = 1;
const TO_AGREE_TO = 2;

/**
 * Were two products to share an id, the later one would hide the earlier.
 */
const byId = new Map(products.map(product => [product.id, product]));
/**
 * Searches the whole catalogue, whichever store sells the product, and gives undefined for an
 * unknown id.
 */
export const findProduct = (id: number) => byId.get(id);

/** A product as the lists, the cart and its page get it. */
export function describeProduct(product: Product, language: Language) {
  return { ...describeOne(product, language), parent: describeFamily(product, language) };
}

function describeOne(product: Product, language: Language) {
  const { id, barcode, category, picture, name, price, priceBefore } = product;
  const memberPrice = memberPriceOf(product);
  // What a product lacks becomes 0, an empty text or an empty list, so the keys are the same for
  // all. A category of 21 gives "2,21". For 1101, promotion_price and price_normal both carry the
  // 85,000 from before the promotion; without one they are 0 and the current price. The ?? keeps a
  // stock of 0 from turning into 100.
  return {
    id,
    barcode,
    name: name[language],
    category_id: `${Math.floor(category / 10)},${category}`,
    thumbnail: [`pictures/product/${picture}`, `pictures/product/${picture}-2`],
    video_url: id === 7202 ? [`${VIDEO}`] : [],
    frame: priceBefore && id % 10 === 1 ? "/pictures/frame/sale" : "",
    description: "",
    full_description: describe(product, language),
    short_detail_note: "",
    detail: describeDetail(product, language),
    price: priceless.includes(id) ? 0 : price,
    promotion_price: priceBefore ?? 0,
    price_normal: priceBefore ?? price,
    member_price: memberPrice ?? 0,
    is_existed_member_price: memberPrice ? 1 : 0,
    stock: stocks[id] ?? 100,
    skipStock: 0,
    disable: 1,
    type: 0,
    schemeId: 0,
    message_product: messages[id]?.[language] ?? "",
    message_id: isForAdults(product) ? ADULTS_ONLY : messages[id] ? TO_AGREE_TO : "",
    product_sponsor: sponsored.includes(id),
    hour_delivery: mustComeWithinTheHour(product) ? 1 : 0,
    dynamic_link: `https://www.my-zu.example/p/${barcode}`,
    gift: describeGifts(id, language),
    attributes: describeOptions(id, language),
  };
}

const VIDEO = "/pictures/video/rice-cooker.mp4";

/**
 * The result is HTML, in which only the name differs from product to product.
 */
function describe({ name }: Product, language: Language): string {
  return language === "vi"
    ? `<p><b>${name.vi}</b> được chọn lọc kỹ và kiểm tra mỗi ngày trước khi lên kệ.</p><p>Bảo quản nơi khô ráo, thoáng mát, tránh ánh nắng trực tiếp. Xem hạn sử dụng trên bao bì.</p><ul><li>Giao tận nhà hoặc nhận tại cửa hàng</li><li>Đổi trả trong 7 ngày</li></ul>`
    : `<p><b>${name.en}</b> is carefully chosen and checked every day before it reaches the shelf.</p><p>Keep it in a dry and cool place, out of the sun. Best before: see the package.</p><ul><li>Delivered to your home, or ready at the store</li><li>Returns within 7 days</li></ul>`;
}

function describeDetail({ barcode, category, picture }: Product, language: Language) {
  const shelf = categories.flatMap(({ children }) => children).find(({ id }) => id === category);
  // The maker is read from the end of the picture name, so a picture that ends with no known maker
  // is shown as the chain's own brand.
  const maker = Object.keys(vendorNames).find(maker => picture.endsWith(maker));
  const rows = [
    [{ vi: "Thương hiệu", en: "Brand" }, maker ? vendorNames[maker] : "Zu!"],
    [{ vi: "Nhóm hàng", en: "Category" }, shelf?.name[language] ?? ""],
    [{ vi: "Xuất xứ", en: "Origin" }, language === "vi" ? "Việt Nam" : "Vietnam"],
    [{ vi: "Mã vạch", en: "Barcode" }, barcode],
  ] as const;
  return rows.map(([name, value]) => ({ name: name[language], value }));
}

/** Where there are none, the back end sends an empty list. */
function describeGifts(id: number, language: Language) {
  const offer = gifts[id];
  if (!offer) return [];
  return {
    title: offer.title[language],
    numGif: offer.most,
    giftUserMax: offer.most,
    giftUserMaxCart: 0,
    list: offer.gifts.map(({ product, price }) => {
      const gift = byId.get(product);
      // Name, picture and usual price of a gift come from the catalogue, so a wrong id in the
      // gifts stops here instead of leaving a gap.
      if (!gift) throw new Error(`There is no product ${product} to give`);
      // A free gift has no percent. Otherwise it is the saving: 20,000 for what costs 80,000 gives
      // "75%".
      return {
        id: gift.id,
        itemName: gift.name[language],
        thumbnail: `pictures/product/${gift.picture}`,
        price,
        normal_price: gift.price,
        percent: price === 0 ? "" : `${Math.round(100 - (price / gift.price) * 100)}%`,
        count: 0,
        stock: stocks[gift.id] ?? 50,
      };
    }),
  };
}

/**
 * The keys of a family's products are product ids; the first family that has the id counts.
 */
const familyOf = (id: number) => families.find(({ products }) => id in products);

const sayOption = (value: string | Record<Language, string>, language: Language) =>
  typeof value === "string" ? value : value[language];

function describeOptions(id: number, language: Language) {
  const family = familyOf(id);
  if (!family) return "";
  return family.attributes.map(({ id: attribute, name, options }, i) => {
    // Option ids stand in the order of the family's attributes and are paired by index, so both
    // must be reordered together.
    const option = family.products[id][i];
    return {
      id: attribute,
      value: name[language],
      status: 1,
      option: { id: option, value: sayOption(options[option], language), status: 1 },
    };
  });
}

function describeFamily({ id }: Product, language: Language) {
  const family = familyOf(id);
  if (!family) return "";
  // Object keys are strings, hence the Number before an id is sent or looked up. Whole-number keys
  // come in ascending order, however they were written.
  return {
    attributes: family.attributes.map(({ id, name, options }) => ({
      id,
      value: name[language],
      status: 1,
      option: Object.entries(options).map(([id, value]) => ({
        option: { id: Number(id), value: sayOption(value, language), status: 1 },
      })),
    })),
    list: Object.keys(family.products).flatMap(id => {
      const product = byId.get(Number(id));
      // Ids that the catalogue lacks drop out of the list. The product asked for is in it, beside
      // its siblings.
      return product ? describeOne(product, language) : [];
    }),
  };
}
