import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { wholeNumber } from "~/core/utility";
import {
  type BilingualText,
  readBilingualText,
  readExtraSliderProduct,
  readFloatingButton,
  readGameCallBack,
  readInviteConfig,
  readLdpVoucher,
  readMemberPrice,
  readMultiCoupons,
  readVoucherForNewCustomer,
  readVoucherZone,
} from "./appInfoParts";

/** A way to pay that the back end offers. */
export interface RemotePaymentType {
  id: number;
  name: string;
}

/**
 * The remote configuration, which the back end sends at every start. A value of a wrong type makes the whole of it
 * unreadable: the back end and the app must agree. What nothing reads isn't here, and so can't stop a start.
 */
export type AppInfo = ReturnType<typeof readAppInfo>;
export const readAppInfo = (json: JsonReader) => {
  const paymentTypes = readPaymentTypes(json);
  const products = { en: "Products", vi: "Sản phẩm" };
  const bilingual = (key: string, vi: string, en: string) =>
    embedded(json, key, readBilingualText) ?? { vi, en };
  const nearEnough = "min_dinstance_checkprice";
  return {
    // Start, versions and maintenance
    maintainMode: json.looseInt("maintain"),
    maintainTitle: json.text("maintain_title", ""),
    maintainDesc: json.text("maintain_desc", ""),
    requireVersion: json.text("requireVersion", settings.version),
    forceUpdate: json.looseInt("force_update"),
    releaseNote: json.text("release_note", ""),
    releaseNoteRepeat: json.looseInt("release_note_repeat", 1),
    releaseNoteKey: json.text("release_note_key", settings.version.replaceAll(".", "")),
    /** Whether the device's token belongs to a signed-in member. */
    tokenValid: json.value("token_valid") === true,
    // Service notes and tracing
    loyaltyOffNote: note(json, "loyalty_maintenance"),
    tracing: json.value("tracing") === "true",
    disableAppTracking: json.looseInt("disable_app_tracking") === 1,
    legacyAppsflyerTracking: json.looseInt("legacy_appsflyer_tracking"),
    afUsingBarcode: json.looseInt("af_using_barcode"),
    afEncode: json.looseInt("af_encode"),
    afContentType: json.looseInt("af_content_type"),
    paymentVnpayStatus: paymentTypes.some(type => type.name === "vnpay") ? 1 : 0,
    paymentVnpayQrStatus: paymentTypes.some(type => type.name === "vnpayqr") ? 1 : 0,
    checkTransferFee: json.looseInt("check_transfer_fee_new_checkout_flow"),
    orderOnlineBanner: json.looseInt("checkout_flow_banner"),
    status_orderonline: json.looseInt("status_orderonline"),
    orderHistoryStatus: json.looseInt("order_history_status"),
    ecmProductPhoto: json.text("ecm_product_photo", `${settings.endpoint}/sale-products/`),
    momoPromotionText: json.text("momo_promotion_text", ""),
    vnPayNote: note(json, "vnpay_note"),
    vnPayQrNote: note(json, "vnpayqr_note"),
    zaloPayNote: note(json, "zalopay_note"),
    vnPayCCNote: embedded(json, "vnpaycc_note", readBilingualText),
    surveys: surveys(json.text("surveys")),
    displayVoucher: json.looseInt("display_voucher"),
    showAddToCartSuccess: json.looseInt("show_add_to_cart_success"),
    oneHourDeliveryStatus: json.looseInt("1h_delivery_status") === 1,
    flashSaleSecretPrice: json.text("flash_sale_secret_price", "x"),
    // Catalogue, search and home
    cateCampaignID: json.looseInt("product_campaign"),
    catePackageCampaignID: json.looseInt("product_package_campaign"),
    catePackageCampaign: pair(json, "product_package_campaign", products),
    cateSearchViewID: json.looseInt("tab_product_for_search_view"),
    cateSearchView: pair(json, "tab_product_for_search_view_title", products),
    cateSearchView2ID: json.looseInt("tab_product_2_for_search_view"),
    cateSearchView2: pair(json, "tab_product_2_for_search_view_title", products),
    cateSearchView3ID: json.looseInt("tab_product_3_for_search_view"),
    cateSearchView3: pair(json, "tab_product_3_for_search_view_title", products),
    searchGreeting: pair(json, "search_greeting", {
      en: "Hi [name], What do you want to find today",
      vi: "Hi [name], Bạn muốn tìm gì hôm nay",
    }),
    maxKeywordSearchHistory: json.looseInt("max_keyword_search_history", 10),
    categoryImageUrl: json.text("category_image_url", settings.endpoint),
    productAlignFrame: json.text("product_align_frame", "center"),
    memberPriceConfig: embedded(json, "memberprice_zone", readMemberPrice) ?? {
      enable: false,
      linkTo: "linktoecmcategory",
      value: "0",
      extraValue: "0",
    },
    extraSliderProduct: embedded(json, "extra_slider_product", readExtraSliderProduct) ?? {
      promotion: 0,
      bestSale: 0,
      extra2: 0,
    },
    floatingButton: embedded(json, "floating_button_config", readFloatingButton) ?? {
      visible: false,
      linkTo: "",
      linkToValue: "",
      extraValue: "",
      width: 1,
      height: 1,
      image: "",
    },
    qeCollectionBanner: bilingual("qe_collection_banner", "Bộ sưu tập", "Collections"),
    qePromotionBanner: bilingual("qe_promotion_banner", "Khuyến mãi", "Promotions"),
    qeCollectionCTA_1: bilingual("qe_collection_cta_1", "Mua ngay", "Buy now"),
    qeCollectionCTA_2: bilingual("qe_collection_cta_2", "Mua ngay", "Buy now"),
    qeCollectionCTA_3: bilingual("qe_collection_cta_3", "Mua ngay", "Buy now"),
    stallStatus: json.looseInt("stall_status"),
    enableCatalog: json.looseInt("enable_catalog"),
    fnbVoucher: embedded(json, "fnb_voucher", readVoucherZone),
    autoplayVideo: json.looseInt("autoplay_video"),
    brandingDomain: json.text("branding_domain", settings.brandingDomain),
    gameCallBack: embedded(json, "game_call_back", readGameCallBack),
    inviteConfig: embedded(json, "invite_config", readInviteConfig),
    // Stores and price check
    distanceLabelStatus: json.looseInt("distance_label_status"),
    distanceMatrix: json.looseInt("distance_matrix"),
    zuvemoIgnoreLocation: json.looseInt("zuvemo_ignore_location"),
    /** How near its store a shopper must be to check prices, in kilometres. */
    distanceCheckPrice: json.decimal(nearEnough, 0.1),
    /** The ids of the stores that sell online. */
    orderStores: orderStores(json.object("order_store_id")),
    // Account, consent and support
    showConsent: json.looseInt("show_consent") === 1,
    versionUserConsent: json.text("version_user_consent", "v1"),
    userConsent: pair(json, "user_consent", { en: "", vi: "" }),
    hotlineNumber: json.text("hotline", settings.hotline),
    linkWebsiteBCT: json.text("link_website_bct", ""),
    supportForm: json.looseInt("support_form"),
    returnGoods: json.looseInt("return_goods"),
    returnGoodsPolicy: json.looseInt("return_goods_policy"),
    createInfoBanner: json.text("create_info_banner", ""),
    linkInfoBanner: json.text("link_info_banner", ""),
    voucherForNewCustomer: embedded(json, "voucher_for_new_customer", readVoucherForNewCustomer) ?? {
      enable: false,
    },
    ldpVoucher: embedded(json, "ldp_voucher", readLdpVoucher),
    multiCouponsNewCustomer: embedded(json, "coupons_new_user", readMultiCoupons),
    // Pictures
    imageCacheDays: json.looseInt("image_cache_days", 7),
    imageCacheVersion: json.looseInt("image_cache_version", 1),
    paymentTypes,
  };
};

/** The id of a way to pay, by its name; 0 for one that isn't offered. */
export function getPaymentId({ paymentTypes }: AppInfo, name: string): number {
  return paymentTypes.find(type => type.name === name)?.id ?? 0;
}

/** An object that stands in the configuration as JSON text. */
function embedded<T>(json: JsonReader, key: string, record: (json: JsonReader) => T): T | undefined {
  const text = json.text(key, undefined);
  return text === undefined ? undefined : record(JsonReader.parse(text));
}

/** A note for the shopper; the back end sends an empty text where it has none. */
function note(json: JsonReader, key: string): BilingualText | undefined {
  return json.text(key, "") === "" ? undefined : embedded(json, key, readBilingualText);
}

/** A text that has a key for each language. */
function pair(json: JsonReader, key: string, fallback: BilingualText): BilingualText {
  return { vi: json.text(`${key}_vi`, fallback.vi), en: json.text(`${key}_en`, fallback.en) };
}

function readPaymentTypes(json: JsonReader): RemotePaymentType[] {
  const types = json.object("order_payment", undefined);
  return types?.keys.map(id => ({ id: idOf(id), name: types.text(id) })) ?? [];
}

function orderStores(stores: JsonReader): number[] {
  return stores.keys.map(id => {
    stores.text(id);
    return idOf(id);
  });
}

/** The ids are the keys of an object. */
function idOf(key: string): number {
  return wholeNumber(key) ?? 0;
}

/** What the chain asks of its customers. */
export interface Survey {
  title: string;
  /** What leads to it. */
  button: string;
  link: string;
}

function surveys(text: string): Survey[] {
  try {
    const json = new JsonReader({ surveys: JSON.parse(text) });
    return json.list("surveys", survey => ({
      title: survey.text("title", "Updating"),
      button: survey.text("button"),
      link: survey.text("link"),
    }));
  } catch {
    return [];
  }
}
