import { Hono } from "hono";
import type { Language } from "../core/Devices";
import { failure, success } from "../core/envelopes";
import { readBody } from "../core/readBody";
import { readQuery } from "../core/readQuery";
import { BadRequest } from "../core/refuse";
import type { SignedRequest } from "../core/SandboxState";
import { languageOf } from "../core/say";
import { describeProduct, findProduct } from "../product/describeProduct";
import { type Product, productsAt } from "../product/products";
import { gifts, memberPriceOf, stocks, tiersOf, weeklyLimits } from "../product/traits";
import { stores } from "../store/stores";
import { levelFor, levels, offerPrice, offersOf } from "./offers";

/** So many of a product, as it is sold in a flash sale, to members, or as it is. */
interface Line {
  product: Product;
  count: number;
  type: number;
  schemeId: number;
  /** How many of each gift the member has chosen. */
  gifts: Map<number, number>;
}

const LIMIT_DAYS = 7;
/** The type of a line that is an offer for who buys enough else. */
const OFFER = 2;

/** What counts towards the offers. */
const priceOf = (lines: Line[]) =>
  lines.reduce((sum, { product, count, type }) => (type === OFFER ? sum : sum + product.price * count), 0);

/** The cart of each shopper in each store. That of a guest belongs to the device. */
export function cartRoutes() {
  const routes = new Hono<SignedRequest>();
  const carts = new Map<string, Line[]>();

  const keyOf = (session: SignedRequest["Variables"]["session"], storeId: number) => {
    const { member, device } = session;
    return `${member ? `member ${member.id}` : `device ${device.clientId}`} in ${storeId}`;
  };

  routes.get("/api/loyalty/cart/view", c => {
    const { storeId } = readQuery(c, "storeId");
    const lines = carts.get(keyOf(c.var.session, storeId)) ?? [];
    return success(c, "success", describeCart(lines, isCardMember(c), languageOf(c)));
  });

  routes.post("/api/loyalty/cart/save", async c => {
    const { storeId } = readQuery(c, "storeId");
    const { listProduct } = await readBody(c, {
      listProduct: "list",
      platform: "number",
      listVoucher: "list",
      listVoucherDelivery: "list",
      listPmh: "list",
    });
    const lines = listProduct.map(readLine);
    const { siteCode } = stores.find(({ id }) => id === storeId) ?? {};
    const sold = siteCode ? productsAt(siteCode) : [];
    if (lines.some(({ product }) => !sold.includes(product))) {
      c.status(500);
      return failure(c, "unexpected_error_product");
    }
    const offers = lines.filter(({ type }) => type === OFFER);
    const level = levelFor(priceOf(lines));
    if (level && offers.reduce((sum, { count }) => sum + count, 0) > level.limit) {
      c.status(500);
      return failure(c, "unexpected_error_pwp_detail", { data: Number(offers[0].product.barcode) });
    }
    const greedy = lines.find(({ product, gifts: chosen }) => {
      return [...chosen.values()].reduce((sum, count) => sum + count, 0) > (gifts[product.id]?.most ?? 0);
    });
    if (greedy) {
      c.status(500);
      return failure(c, "unexpected_error_gift_giftUserMax", { items: { idParrent: greedy.product.id } });
    }
    const tooMany = lines.filter(({ product, count }) => count > (weeklyLimits[product.id] ?? count));
    if (tooMany.length > 0) {
      c.status(500);
      return failure(c, "unexpected_error_si_le", {
        data: tooMany.map(({ product, count }) => ({
          name: product.name[languageOf(c)],
          barcode: Number(product.barcode),
          quantity: count,
          quantity_order: 0,
          limit: weeklyLimits[product.id],
          day: LIMIT_DAYS,
        })),
        cart: lines.map(({ product: { id, barcode }, count, type, schemeId }) => {
          return { id, id_product: id, barcode, count, type, schemeId };
        }),
      });
    }
    carts.set(keyOf(c.var.session, storeId), lines);
    return success(c, "success", describeCart(lines, isCardMember(c), languageOf(c)));
  });

  return routes;
}

const isCardMember = ({ var: { session } }: { var: SignedRequest["Variables"] }) =>
  Boolean(session.member?.cardNumber);

function readLine(line: unknown): Line {
  const { id, barcode, count, type, schemeId, gift } = line as Record<string, unknown>;
  const product = typeof id === "number" ? findProduct(id) : undefined;
  const isCount = typeof count === "number" && Number.isInteger(count) && count > 0;
  if (!product || product.barcode !== barcode || !isCount) throw new BadRequest("listProduct_invalid");
  if (typeof type !== "number" || typeof schemeId !== "number") throw new BadRequest("listProduct_invalid");
  const chosen = Array.isArray(gift) ? (gift as { id: number; count: number }[]) : [];
  return { product, count, type, schemeId, gifts: new Map(chosen.map(({ id, count }) => [id, count])) };
}

function describeCart(lines: Line[], isCardMember: boolean, language: Language) {
  const listProduct = lines.map(line => describeLine(line, isCardMember, language));
  const level = levelFor(priceOf(lines));
  return {
    listProduct,
    listVoucher: [],
    listVoucherDelivery: [],
    listPmh: [],
    listVoucherZuLoyalty: [],
    listVoucherLoyalty: [],
    listPwp: levels.map(one => ({
      id: one.id,
      pwpId: 1,
      active: one === level ? 1 : 0,
      priceCart: one.price,
      limitTotal: one.limit,
      listproduct: offersOf(one).map(product => describeOffer(product, language)),
    })),
    idLevel: level?.id ?? 0,
    idLevelActive: level?.id ?? 0,
    clearPwp: !level && lines.some(({ type }) => type === OFFER) ? 1 : 0,
    totalPricePwp: priceOf(lines),
    totalPrice: listProduct.reduce((sum, { sub_total }) => sum + sub_total, 0),
    totalPriceFirst: 0,
    totalPriceVoucher: 0,
  };
}

const describeOffer = (product: Product, language: Language) => ({
  ...describeProduct(product, language),
  type: OFFER,
  price: offerPrice(product.price),
  promotion_price: product.price,
});

/** Of what there is too little, the shopper gets what is there. */
function describeLine(line: Line, isCardMember: boolean, language: Language) {
  const { product, count, type, schemeId, gifts } = line;
  const stock = stocks[product.id] ?? Number.POSITIVE_INFINITY;
  const granted = stock === 0 ? count : Math.min(count, stock);
  const describe = type === OFFER ? describeOffer : describeProduct;
  const { category_id, parent, ...described } = describe(product, language);
  const tier = tiersOf(product).findLast(({ qty }) => granted >= qty);
  const memberPrice = isCardMember && type !== OFFER ? (tier?.price ?? memberPriceOf(product)) : undefined;
  return {
    ...described,
    category: category_id,
    count: granted,
    count_old: count,
    type,
    schemeId,
    sub_total: (memberPrice ?? described.price) * granted,
    gift: Array.isArray(described.gift)
      ? described.gift
      : {
          ...described.gift,
          list: described.gift.list.map(gift => ({ ...gift, count: gifts.get(gift.id) ?? 0 })),
        },
  };
}
