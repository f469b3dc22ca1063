import type { JsonReader } from "~/core/JsonReader";
import { wholeNumber } from "~/core/utility";
import { type GiftResponse, readGiftResponse } from "./GiftResponse";
import { type ProductAttributes, readFamilyAttribute, readOwnAttribute } from "./ProductAttributes";

/** What a product is sold as. Others pass through unchanged. */
export const ProductType = { normal: 0, flashSale: 1, pwp: 2, quickCommerce: 3, memberPrice: 6 };

/** The products of which a shopper chooses one by its options. */
export interface ProductVariation {
  attributes: ProductAttributes[];
  list: ECMProduct[];
}

/** A product, and a line of the cart. What can be told from it stands in `productFacts`. */
export interface ECMProduct extends ReturnType<typeof readFields> {
  gift?: GiftResponse;
  /** Only a line that the back end refuses to show has it, and goes back with it. */
  idProduct?: number;
  /** The family that it belongs to. */
  parent?: ProductVariation;
}

type CategoryKey = "category_id" | "category";

/** The back end's cart gives the categories under a key of its own. */
export function readECMProduct(json: JsonReader, categoryKey: CategoryKey = "category_id"): ECMProduct {
  const fields = readFields(json, categoryKey);
  return { ...fields, gift: readGift(json, fields.id), parent: readParent(json) };
}

/** A line of the back end's cart. */
export const readCartLine = (json: JsonReader): ECMProduct => readECMProduct(json, "category");

/** A product as `readECMProduct` reads it back, for the cart's copy on the phone. */
export function writeECMProduct(product: ECMProduct): object {
  const { category, listCategory, thumbnails, thumbnail } = product;
  return {
    id: product.id,
    category_id: (listCategory.length > 0 ? listCategory : [category]).join(","),
    name: product.name,
    thumbnail: thumbnails.length === 0 && thumbnail ? [thumbnail] : thumbnails,
    video_url: product.videoUrl,
    full_description: product.fullDescription,
    description: product.description,
    detail_note: product.detailNote,
    price: product.price,
    price_voucher: product.priceVoucher,
    promotion_price: product.promotionPrice,
    price_normal: product.priceNormal,
    count: product.count,
    count_old: product.countOld,
    stock: product.stock,
    stock_old: product.stockOld,
    skipStock: product.skipStock,
    barcode: product.barcode,
    disable: product.disable,
    message_product: product.warningMessage,
    message_id: product.warningMessageID,
    product_sponsor: product.productSponsor,
    type: product.type,
    schemeId: product.schemeId,
    short_detail_note: product.shortDetailNote,
    member_price: product.memberPrice,
    is_existed_member_price: product.activeMemberPrice,
    dynamic_link: product.dynamicLink,
    hour_delivery: product.forceInstantDelivery ? 1 : 0,
  };
}

const readFields = (json: JsonReader, categoryKey: CategoryKey) => {
  const categories = `${json.value(categoryKey) ?? ""}`.split(",").map(wholeNumber);
  const pictures = json.value("thumbnail");
  return {
    id: json.int("id"),
    barcode: json.text("barcode"),
    name: json.text("name", undefined) ?? json.text("itemName", "product"),
    /** The first category, or the only one. */
    category: categories[0],
    /** All categories, where there are several. */
    listCategory: categories.length > 1 ? categories : [],
    thumbnails: Array.isArray(pictures) ? pictures.map(String) : [],
    /** The picture of a product that has a single one. */
    thumbnail: typeof pictures === "string" ? pictures : "",
    videoUrl: json.values("video_url").map(String),
    /** Laid over the picture. */
    frame: json.text("frame", ""),
    fullDescription: json.text("full_description", ""),
    description: json.text("description", ""),
    detailNote: json.text("detail_note", ""),
    shortDetailNote: json.text("short_detail_note", ""),
    /** The table of its properties. */
    detail: json.list("detail", readProductInfo, []),

    /** All prices are in dong. */
    price: Number(json.value("price")) || 0,
    /** Before the promotion. */
    promotionPrice: price(json, "promotion_price"),
    /** What counts towards a voucher's minimum. */
    priceVoucher: price(json, "price_voucher"),
    priceNormal: price(json, "price_normal") ?? 0,
    memberPrice: json.int("member_price", 0),
    /** 1 where members have a price of their own. */
    activeMemberPrice: json.int("is_existed_member_price", 0),
    /** 1 where the member price holds for a limited number. */
    maxCalcNum: json.int("max_calc_num", 0),
    /** Of a cart line, as the back end counts it. */
    subTotal: json.int("sub_total", 0),

    count: json.int("count", 1),
    countOld: json.int("count_old", -1),
    stock: json.int("stock", -1),
    stockOld: json.int("stock_old", -1),
    /** 1 where the stock doesn't limit what can be ordered. */
    skipStock: json.int("skipStock", -1),
    limitBuyInPmh: json.int("limit", 0),
    /** 0 not sold in the store now, 1 can be ordered, 2 taken out of the store. */
    disable: json.int("disable", 1),

    /** What the shopper must agree to before the first one goes into the cart. */
    warningMessage: json.text("message_product", ""),
    /** 1 for beer and wine, which are for adults only. */
    warningMessageID: json.value("message_id") === "" ? 0 : json.int("message_id", 0),
    productSponsor: json.bool("product_sponsor", false),
    /** One of `ProductType`. */
    type: json.int("type", 0),
    /** Its flash sale. */
    schemeId: json.int("schemeId", 0),
    /** The address to share. */
    dynamicLink: json.text("dynamic_link", ""),
    /** Whether it comes within the hour. */
    forceInstantDelivery: json.value("hour_delivery") === 1,
    /** Its own options, one of each attribute of its family. */
    attributes: isBlank(json, "attributes") ? [] : json.list("attributes", readOwnAttribute, []),
  };
};

export type ProductInfo = ReturnType<typeof readProductInfo>;
const readProductInfo = (json: JsonReader) => ({
  name: json.text("name", ""),
  /** HTML. */
  value: json.text("value", ""),
});

/** A price may come as a number or as its text. */
function price(json: JsonReader, key: string): number | undefined {
  const number = Number.parseFloat(`${json.value(key)}`);
  return Number.isNaN(number) ? undefined : number;
}

/** Where there is none, the back end sends an empty list or text. */
function readGift(json: JsonReader, productId: number): GiftResponse | undefined {
  const gift = json.value("gift");
  if (Array.isArray(gift) || (typeof gift === "string" && gift.trim() === "")) return undefined;
  const offer = json.object("gift", undefined);
  return offer && offer.keys.length > 0 ? readGiftResponse(offer, productId) : undefined;
}

function readParent(json: JsonReader): ProductVariation | undefined {
  const family = isBlank(json, "parent") ? undefined : json.object("parent", undefined);
  return (
    family && {
      attributes: family.list("attributes", readFamilyAttribute, []),
      list: family.list("list", product => readECMProduct(product), []),
    }
  );
}

const isBlank = (json: JsonReader, key: string) => json.value(key) === "";
