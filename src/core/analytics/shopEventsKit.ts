/*
 * Turns what a shopper does with products into events for attribution, engagement and analytics,
 * and for views, additions and purchases also for the Graph API. Most methods first await the
 * category chains of their products and then send in one go, so the services are told together and
 * in a fixed order. Chains match the products by position. Remote switches add older attribution
 * events or change values, and shopOfEvents lends the cart and its counts.
 */
import type { PaymentType } from "~/model/checkout/payments";
import type { ECMProduct } from "~/model/product/ECMProduct";
import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";
import { engagement } from "~/platform/engagement";
import { remoteSwitches } from "../remoteSwitches";
import {
  cartPropertiesOf,
  categoriesOf,
  contentOf,
  contentValues,
  currency,
  encode,
  itemOf,
  itemsOf,
  oldItemOf,
  oldLineOf,
  propertiesOf,
} from "./describeProducts";
import { logToGraph } from "./graphApi";
import { shopOfEvents } from "./shopOfEvents";

/** Adding a product on the page of a stall, a campaign or a flash sale. */
export type AddFromStall =
  | "Landing_Product_btnAdd_Click"
  | "FlashSale_Landing_Product_btnAdd_Click"
  | "Landing_Product_AddToCart"
  | "Promotion_Product_AddToCart"
  | "FlashSale_Landing_Product_AddToCart";

/**
 * Sent as they stand to analytics and attribution, so the spelling is part of the event.
 */
type OpenFromStall =
  | "Landing_Product_click"
  | "Promotion_Product_click"
  | "FlashSale_Promotion_Product_click"
  | "FlashSale_Landing_Product_click";

/**
 * What a shopper does with products, from the first look to the order. Each service has names and values of its own,
 * by which the chain's campaigns are set up and paid.
 */
export const shopEventsKit = {
  async logOrderOnlineViewItem(product: ECMProduct): Promise<void> {
    const { barcode, price } = product;
    const [category] = await categoriesOf([product]);
    // A view counts as one piece, whatever count the product carries: milk with a count of 5 is
    // still sent with quantity 1.
    const content = [{ id: barcode, quantity: 1 }];
    // The older event goes out in addition to the newer one, and before it.
    if (remoteSwitches.isOn("legacyAppsflyerTracking"))
      attribution.logEvent("view_item", oldItemOf(product, category));
    attribution.logEvent("af_content_view", contentValues(product, category, content));
    // Not awaited, as it waits for an idle moment and for the network; the events below would be
    // held up.
    void logToGraph("fb_mobile_content_view", content, price);
    engagement.trackEvent("Product Viewed", propertiesOf(product, category));
    analytics.logEvent("view_item", { items: [itemOf(product, category)], value: price, currency });
  },

  async logOrderOnlineAddToCart(product: ECMProduct, quantity: number): Promise<void> {
    // The given product may carry a count that isn't the cart's, so it is replaced in a copy. This
    // happens before the await, so a change of the cart during the wait doesn't alter the content.
    const content = contentOf([{ ...product, count: shopOfEvents.countInCart(product) }]);
    const [category] = await categoriesOf([product]);
    // The value of what is added, not of all that is in the cart. With 3 added at 25000 and 5 then
    // in the cart, the value is 75000 while the content says 5.
    const value = product.price * quantity;
    if (remoteSwitches.isOn("legacyAppsflyerTracking")) {
      attribution.logEvent("add_to_cart", oldLineOf(product, category, quantity));
    }
    const values = contentValues(product, category, content);
    // The quantity added, beside a content that holds the quantity in the cart.
    attribution.logEvent("af_add_to_cart", { ...values, af_quantity: quantity });
    void logToGraph("fb_mobile_add_to_cart", content, value);
    engagement.trackEvent("Add To Cart", propertiesOf(product, category));
    analytics.logEvent("add_to_cart", { items: [itemOf(product, category, quantity)], value, currency });
  },

  async logOrderOnlineRemoveFromCart(product: ECMProduct): Promise<void> {
    const { id, price } = product;
    const [category] = await categoriesOf([product]);
    attribution.logEvent("remove_from_cart", { af_content_id: `${id}`, af_content_type: category });
    engagement.trackEvent("Removed From Cart", propertiesOf(product, category));
    // Reported as one piece at its price, whatever count the product carries.
    analytics.logEvent("remove_from_cart", { items: [itemOf(product, category, 1)], value: price, currency });
  },

  async moEngageEventAddToWishList(product: ECMProduct): Promise<void> {
    const [category] = await categoriesOf([product]);
    engagement.trackEvent("Add To Wishlist", propertiesOf(product, category));
  },

  async logEventOpenProductStall(eventName: OpenFromStall, product: ECMProduct): Promise<void> {
    const { id, price } = product;
    const [category] = await categoriesOf([product]);
    analytics.logEvent(eventName, oldItemOf(product, category));
    // The id goes out as a number here, but as text in the event for adding from a stall.
    attribution.logEvent(eventName, {
      af_price: price,
      af_content_id: id,
      af_content_type: category,
      af_currency: currency,
    });
  },

  async logEventAddToCartStall(
    eventName: AddFromStall,
    product: ECMProduct,
    quantity: number,
  ): Promise<void> {
    const { id, price } = product;
    const [category] = await categoriesOf([product]);
    analytics.logEvent(eventName, oldLineOf(product, category, quantity));
    // The price is that of one piece, with the quantity beside it. Analytics gets the multiplied
    // value too: 3 at 25000 make 75000.
    attribution.logEvent(eventName, {
      af_price: price,
      af_content_id: `${id}`,
      af_content_type: category,
      af_currency: currency,
      af_quantity: quantity,
    });
  },

  logOrderOnlineViewCategory(category: string): void {
    // The caller already has the name of the category, so there is nothing to wait for.
    attribution.logEvent("view_category", { itemCategory: category });
    attribution.logEvent("af_list_view", { af_content_type: category });
    analytics.logEvent("view_item_list", { item_list_name: category });
  },

  logSearchEcommerce(keyword: string): void {
    attribution.logEvent("af_search", { af_search_string: keyword });
    engagement.trackEvent("Search Attempt", { keyword });
  },

  /** The quantity is that of all lines together. */
  async logOrderOnlineBeginCheckout(
    lines: readonly ECMProduct[],
    quantity: number,
    total: number,
  ): Promise<void> {
    // One chain for each line, in the order of the lines; a product without categories gives empty
    // text, which keeps the positions aligned.
    const categories = await categoriesOf(lines);
    attribution.logEvent("begin_checkout", { action: "click_order_now_button" });
    attribution.logEvent("af_initiated_checkout", {
      af_price: total,
      af_content_id: lines.map(({ id }) => id),
      af_content_type: categories,
      af_currency: currency,
      af_quantity: quantity,
    });
    analytics.logEvent("begin_checkout", { items: itemsOf(lines, categories), value: total, currency });
    // A product without a link is told as null here, and as empty text in the events of the order.
    engagement.trackEvent("Checkout Started", cartPropertiesOf(lines, null));
  },

  firebaseLogPaymentInfo(paymentType: PaymentType): void {
    // The cart is read at the moment of the choice, as the caller passes no lines.
    const { lines, total } = shopOfEvents.cart();
    // Without chains the items have no item_category, and the event needs no await.
    const items = itemsOf(lines);
    analytics.logEvent("add_payment_info", { items, payment_type: paymentType, value: total, currency });
  },

  /** The order is sent to the back end, which may still refuse it. */
  logOnCheckout(paymentType: PaymentType, lines: readonly ECMProduct[]): void {
    analytics.logEvent("ecommerce_submit");
    attribution.logEvent("ecommerce_submit");
    // Has no need of the categories, so all three events are out before the method returns.
    engagement.trackEvent("Purchase", { ...cartPropertiesOf(lines, ""), payment_type: paymentType });
  },

  /** An order is placed, or paid. One that is paid by scanning a code has no payment type. */
  async logOrderOnlineEcommercePurchase(
    lines: readonly ECMProduct[],
    storeName: string,
    orderId: string,
    total: number,
    { paymentType }: { paymentType?: PaymentType } = {},
  ): Promise<void> {
    const categories = await categoriesOf(lines);
    const content = contentOf(lines);
    if (remoteSwitches.isOn("legacyAppsflyerTracking")) {
      attribution.logEvent("e_commerce_purchase", { transactionId: orderId, value: total, currency });
    }
    // Three switches shape this event: one turns the content into JSON text, one names products by
    // barcode instead of id, and one sends the category chains instead of "product". Ids,
    // quantities and chains are lists in the order of the lines. The order's id serves as the
    // receipt's id too.
    attribution.logEvent("af_purchase", {
      af_revenue: total,
      af_price: total,
      af_content: encode(content),
      af_content_id: lines.map(({ id, barcode }) => (remoteSwitches.isOn("afUsingBarcode") ? barcode : id)),
      af_content_type: remoteSwitches.isOn("afContentType") ? categories : "product",
      af_currency: currency,
      af_quantity: lines.map(({ count }) => count),
      af_order_id: orderId,
      af_receipt_id: orderId,
    });
    void logToGraph("fb_mobile_purchase", content, total);
    // An order without a payment type still sends the property, as empty text.
    const payment_type = paymentType ?? "";
    engagement.trackEvent("Purchase Completed", { ...cartPropertiesOf(lines, ""), payment_type });
    // The store is part of the event's name, so each store has an event of its own, without
    // values.
    attribution.logEvent(`af_purchase_on_${nameForEvent(storeName)}`);
    const items = itemsOf(lines, categories);
    analytics.logEvent("purchase", { items, transaction_id: orderId, value: total, currency });
  },
};

/** "Vemo Thăng Long & Co!" as "Vemo_Thang_Long__Co". */
function nameForEvent(storeName: string): string {
  // NFD splits an accented letter into the letter and its marks, which can then be removed: "ă"
  // becomes "a". The letter "đ" doesn't split, so both its cases are replaced by hand.
  const plain = storeName
    .trim()
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/đ/g, "d")
    .replace(/Đ/g, "D");
  // Spaces are replaced before "&" is dropped, so "Long & Co!" passes through "Long_&_Co!" and
  // ends as "Long__Co", with two underscores. Other punctuation stays.
  return plain.replaceAll(" ", "_").replace(/[!&]/g, "");
}
