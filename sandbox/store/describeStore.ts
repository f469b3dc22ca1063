/*
 * Turns a store into the two shapes that the answers need, one for the store list and one for the
 * store of an order. Both combine facts from the store with wording chosen by language from one
 * table. They differ in key names and in how they tell whether the store sells online, so a change
 * to a fact usually concerns both.
 */
import type { Language } from "../core/Devices";
import type { Store } from "./stores";

/**
 * The shipping texts repeat in words what describeStore sends as freeshipTotalAmount,
 * freeshipDistance and deliveryLimited: 200,000đ, 5 km as "5000" and 20 km as "20000". Change them
 * together, in both languages.
 */
const texts = {
  vi: {
    // A function, because the sentence contains the store's name; the other texts are the same for
    // each store.
    description: (store: Store) =>
      `${store.name} phục vụ thực phẩm tươi sống, hàng tiêu dùng và đồ gia dụng mỗi ngày.`,
    activities: "Nấu ăn cùng đầu bếp vào sáng thứ Bảy, sân chơi trẻ em vào chiều Chủ nhật",
    services: "Giao hàng tận nhà, gói quà miễn phí, giữ xe miễn phí, đổi trả trong 7 ngày",
    notOnline:
      "<p>Cửa hàng này chưa bán hàng online. Mời Quý khách ghé mua trực tiếp hoặc chọn một cửa hàng khác.</p>",
    shippingShort: "Miễn phí giao hàng đơn từ 200,000đ trong 5 km",
    shippingLong:
      "Miễn phí giao hàng cho đơn từ 200,000đ trong phạm vi 5 km. Ngoài 5 km, phí giao hàng là 5,000đ cho mỗi km. Cửa hàng giao xa nhất 20 km.",
  },
  en: {
    // Store 7 gives "Vemo Huế has fresh food, groceries and household goods for you every day."
    description: (store: Store) =>
      `${store.name} has fresh food, groceries and household goods for you every day.`,
    activities: "Cooking with a chef on Saturday mornings, children's playground on Sunday afternoons",
    services: "Home delivery, free gift wrapping, free parking, returns within 7 days",
    notOnline:
      "<p>This store does not sell online yet. Please visit it in person or choose another store.</p>",
    shippingShort: "Free delivery from 200,000đ within 5 km",
    shippingLong:
      "Delivery is free for orders from 200,000đ within 5 km. Beyond 5 km, delivery costs 5,000đ a kilometre. The store delivers up to 20 km away.",
  },
};

/** A store as the store list tells it. Some numbers travel as text there. */
export function describeStore(store: Store, language: Language) {
  const text = texts[language];
  // Ids, site code and region stay numbers, while coordinates and delivery limits go out as text,
  // 21.0483 as "21.0483". messageOffSaleOnline is empty for a store that sells online and
  // otherwise holds an HTML paragraph.
  return {
    storeID: store.id,
    site_code: store.siteCode,
    regionID: store.region,
    name: store.name,
    name_tracking: store.name,
    description: text.description(store),
    openTime: store.opens,
    closeTime: store.closes,
    latitude: `${store.latitude}`,
    longtitude: `${store.longitude}`,
    image: `/pictures/store/${store.id}`,
    address: store.address,
    phoneNumber: store.phone,
    activities: text.activities,
    services: text.services,
    hotline: "1900 0000",
    messageOffSaleOnline: store.sellsOnline ? "" : text.notOnline,
    shippingConditionShort: text.shippingShort,
    shippingConditionLong: text.shippingLong,
    freeshipTotalAmount: "200000",
    freeshipDistance: "5000",
    deliveryLimited: "20000",
  };
}

/** The store of an order. The same facts have other names here. */
export function describeOrderStore(store: Store, language: Language) {
  // Whether the store sells online is a 1 or a 0 here instead of a message: store 9 gives 0. The
  // delivery and payment flags are constants, the same for each store.
  return {
    id: store.id,
    site_code: store.siteCode,
    name: store.name,
    image: `/pictures/store/${store.id}`,
    address: store.address,
    lat: `${store.latitude}`,
    lng: `${store.longitude}`,
    phone: store.phone,
    openTime: store.opens,
    closeTime: store.closes,
    description: texts[language].description(store),
    status: true,
    status_delivery: 1,
    status_payment_momo: 1,
    status_payment_vnpay: 1,
    status_sale_online: store.sellsOnline ? 1 : 0,
  };
}
