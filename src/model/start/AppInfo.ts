import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { wholeNumber } from "~/core/utility";
import {
  type BilingualText,
  type ExtraSliderProduct,
  type FloatingButtonConfig,
  type GameCallBack,
  type InviteConfig,
  type LDPVoucher,
  type MemberPriceConfig,
  type MultiCoupons,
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
  type VoucherForNewCustomer,
  type VoucherZoneFnB,
} from "./appInfoParts";

/** A way to pay that the back end offers. */
export interface RemotePaymentType {
  id: number;
  name: string;
}

/**
 * The remote configuration, which the back end sends at every start. A value of a wrong type makes the whole of it
 * unreadable: the back end and the app must agree.
 */
export class AppInfo {
  // Start, versions and maintenance
  readonly maintainMode: number;
  readonly maintainTitle: string;
  readonly maintainDesc: string;
  readonly requireVersion: string;
  readonly forceUpdate: number;
  readonly releaseNote: string;
  readonly releaseNoteRepeat: number;
  readonly releaseNoteKey: string;
  /** Whether the device's token belongs to a signed-in member. */
  tokenValid: boolean;

  // Service notes and tracing
  readonly loyaltyOffNote?: BilingualText;
  readonly tracing: boolean;
  readonly disableAppTracking: boolean;
  readonly legacyAppsflyerTracking: number;
  readonly afUsingBarcode: number;
  readonly afEncode: number;
  readonly afContentType: number;
  readonly logNormalFacebookEvent: number;

  // Checkout, payment and orders
  readonly paymentTypes: RemotePaymentType[];
  paymentVnpayStatus: number;
  paymentVnpayQrStatus: number;
  /** These three are set when the checkout loads its delivery times. */
  paymentMomoStatus = 0;
  paymentVnpayCcStatus = 0;
  paymentZaloStatus = 0;
  readonly onePageCheckout: number;
  /** Seconds. */
  readonly checkoutTimerCountDown: number;
  readonly checkTransferFee: number;
  readonly orderOnlineBanner: number;
  readonly status_orderonline: number;
  readonly orderHistoryStatus: number;
  readonly ecmProductPhoto: string;
  readonly momoPromotionText: string;
  readonly vnPayNote?: BilingualText;
  readonly vnPayQrNote?: BilingualText;
  readonly zaloPayNote?: BilingualText;
  readonly vnPayCCNote?: BilingualText;
  readonly webviewUserAgent: string;
  readonly surveys: unknown[];
  readonly showFlashErrorCoupons: number;
  readonly displayVoucher: number;
  readonly showAddToCartSuccess: number;
  readonly oneHourDeliveryStatus: boolean;
  readonly flashSaleSecretPrice: string;

  // Catalogue, search and home
  readonly cateCampaignID: number;
  readonly cateCampaign: BilingualText;
  readonly catePackageCampaignID: number;
  readonly catePackageCampaign: BilingualText;
  readonly cateSearchViewID: number;
  readonly cateSearchView: BilingualText;
  readonly cateSearchView2ID: number;
  readonly cateSearchView2: BilingualText;
  readonly cateSearchView3ID: number;
  readonly cateSearchView3: BilingualText;
  readonly searchGreeting: BilingualText;
  readonly maxKeywordSearchHistory: number;
  readonly categoryImageUrl: string;
  readonly productAlignFrame: string;
  readonly memberPriceConfig: MemberPriceConfig;
  readonly extraSliderProduct: ExtraSliderProduct;
  readonly floatingButton: FloatingButtonConfig;
  readonly qeCollectionBanner: BilingualText;
  readonly qePromotionBanner: BilingualText;
  readonly qeCollectionCTA_1: BilingualText;
  readonly qeCollectionCTA_2: BilingualText;
  readonly qeCollectionCTA_3: BilingualText;
  readonly stallStatus: number;
  readonly enableCatalog: number;
  readonly fnbVoucher?: VoucherZoneFnB;
  readonly autoplayVideo: number;
  readonly brandingDomain: string;
  readonly gameCallBack?: GameCallBack;
  readonly inviteConfig?: InviteConfig;

  // Stores and price check
  readonly distanceLabelStatus: number;
  readonly distanceMatrix: number;
  readonly zuvemoIgnoreLocation: number;
  /** How near its store a shopper must be to check prices, in kilometres. */
  readonly distanceCheckPrice: number;
  /** The ids of the stores that sell online. */
  readonly orderStores: number[];

  // Account, consent and support
  readonly showConsent: boolean;
  readonly versionUserConsent: string;
  readonly userConsent: BilingualText;
  readonly hotlineNumber: string;
  readonly linkWebsiteBCT: string;
  readonly supportForm: number;
  readonly returnGoods: number;
  readonly returnGoodsPolicy: number;
  readonly updateInfoBanner: string;
  readonly createInfoBanner: string;
  readonly linkInfoBanner: string;
  readonly voucherForNewCustomer: VoucherForNewCustomer;
  readonly ldpVoucher?: LDPVoucher;
  readonly multiCouponsCurrentCustomer?: MultiCoupons;
  readonly multiCouponsNewCustomer?: MultiCoupons;
  readonly showErrorAddCode: number;
  readonly pushReplacement: number;

  // Pictures
  readonly imageCacheDays: number;
  readonly imageCacheVersion: number;

  constructor(json: JsonReader) {
    this.maintainMode = json.looseInt("maintain");
    this.maintainTitle = json.text("maintain_title", "Zu! is under maintenance");
    this.maintainDesc = json.text("maintain_desc", "We are sorry for the inconvenience");
    this.requireVersion = json.text("requireVersion", settings.version);
    this.forceUpdate = json.looseInt("force_update");
    this.releaseNote = json.text(
      "release_note",
      "Vui lòng cập nhật phiên bản mới để có trải nghiệm tốt nhất.",
    );
    this.releaseNoteRepeat = json.looseInt("release_note_repeat", 1);
    this.releaseNoteKey = json.text("release_note_key", settings.version.replaceAll(".", ""));
    this.tokenValid = json.value("token_valid") === true;

    this.loyaltyOffNote = note(json, "loyalty_maintenance");
    this.tracing = json.value("tracing") === "true";
    this.disableAppTracking = json.looseInt("disable_app_tracking") === 1;
    this.legacyAppsflyerTracking = json.looseInt("legacy_appsflyer_tracking");
    this.afUsingBarcode = json.looseInt("af_using_barcode");
    this.afEncode = json.looseInt("af_encode");
    this.afContentType = json.looseInt("af_content_type");
    this.logNormalFacebookEvent = json.looseInt("log_normal_fb_event");

    this.paymentTypes = paymentTypes(json);
    this.paymentVnpayStatus = this.paymentTypes.some(type => type.name === "vnpay") ? 1 : 0;
    this.paymentVnpayQrStatus = this.paymentTypes.some(type => type.name === "vnpayqr") ? 1 : 0;
    this.onePageCheckout = json.looseInt("one_page_checkout");
    this.checkoutTimerCountDown = json.looseInt("checkout_timer_countDown", 600);
    this.checkTransferFee = json.looseInt("check_transfer_fee_new_checkout_flow");
    this.orderOnlineBanner = json.looseInt("checkout_flow_banner");
    this.status_orderonline = json.looseInt("status_orderonline");
    this.orderHistoryStatus = json.looseInt("order_history_status");
    this.ecmProductPhoto = json.text("ecm_product_photo", `${settings.endpoint}/sale-products/`);
    this.momoPromotionText = json.text("momo_promotion_text", "");
    this.vnPayNote = note(json, "vnpay_note");
    this.vnPayQrNote = note(json, "vnpayqr_note");
    this.zaloPayNote = note(json, "zalopay_note");
    this.vnPayCCNote = embedded(json, "vnpaycc_note", readBilingualText);
    this.webviewUserAgent = json.text("webview_user_agent", "Zu! Mobile App");
    this.surveys = surveys(json.text("surveys"));
    this.showFlashErrorCoupons = json.looseInt("show_flash_error_coupons");
    this.displayVoucher = json.looseInt("display_voucher");
    this.showAddToCartSuccess = json.looseInt("show_add_to_cart_success");
    this.oneHourDeliveryStatus = json.looseInt("1h_delivery_status") === 1;
    this.flashSaleSecretPrice = json.text("flash_sale_secret_price", "x");

    const products = { en: "Products", vi: "Sản phẩm" };
    this.cateCampaignID = json.looseInt("product_campaign");
    this.cateCampaign = pair(json, "product_campaign", products);
    this.catePackageCampaignID = json.looseInt("product_package_campaign");
    this.catePackageCampaign = pair(json, "product_package_campaign", products);
    this.cateSearchViewID = json.looseInt("tab_product_for_search_view");
    this.cateSearchView = pair(json, "tab_product_for_search_view_title", products);
    this.cateSearchView2ID = json.looseInt("tab_product_2_for_search_view");
    this.cateSearchView2 = pair(json, "tab_product_2_for_search_view_title", products);
    this.cateSearchView3ID = json.looseInt("tab_product_3_for_search_view");
    this.cateSearchView3 = pair(json, "tab_product_3_for_search_view_title", products);
    this.searchGreeting = pair(json, "search_greeting", {
      en: "Hi [name], What do you want to find today",
      vi: "Hi [name], Bạn muốn tìm gì hôm nay",
    });
    this.maxKeywordSearchHistory = json.looseInt("max_keyword_search_history", 10);
    this.categoryImageUrl = json.text("category_image_url", settings.endpoint);
    this.productAlignFrame = json.text("product_align_frame", "center");
    this.memberPriceConfig = embedded(json, "memberprice_zone", readMemberPrice) ?? {
      enable: false,
      linkTo: "linktoecmcategory",
      value: "0",
      extraValue: "0",
    };
    this.extraSliderProduct = embedded(json, "extra_slider_product", readExtraSliderProduct) ?? {
      promotion: 0,
      bestSale: 0,
      extra2: 0,
    };
    this.floatingButton = embedded(json, "floating_button_config", readFloatingButton) ?? {
      visible: false,
      linkTo: "",
      linkToValue: "",
      extraValue: "",
      width: 1,
      height: 1,
      image: "",
    };
    const bilingual = (key: string, vi: string, en: string) =>
      embedded(json, key, readBilingualText) ?? { vi, en };
    this.qeCollectionBanner = bilingual("qe_collection_banner", "Bộ sưu tập", "Collections");
    this.qePromotionBanner = bilingual("qe_promotion_banner", "Khuyến mãi", "Promotions");
    this.qeCollectionCTA_1 = bilingual("qe_collection_cta_1", "Mua ngay", "Buy now");
    this.qeCollectionCTA_2 = bilingual("qe_collection_cta_2", "Mua ngay", "Buy now");
    this.qeCollectionCTA_3 = bilingual("qe_collection_cta_3", "Mua ngay", "Buy now");
    this.stallStatus = json.looseInt("stall_status");
    this.enableCatalog = json.looseInt("enable_catalog");
    this.fnbVoucher = embedded(json, "fnb_voucher", readVoucherZone);
    this.autoplayVideo = json.looseInt("autoplay_video");
    this.brandingDomain = json.text("branding_domain", settings.brandingDomain);

    this.gameCallBack = embedded(json, "game_call_back", readGameCallBack);
    this.inviteConfig = embedded(json, "invite_config", readInviteConfig);

    this.distanceLabelStatus = json.looseInt("distance_label_status");
    this.distanceMatrix = json.looseInt("distance_matrix");
    this.zuvemoIgnoreLocation = json.looseInt("zuvemo_ignore_location");
    const nearEnough = "min_dinstance_checkprice";
    this.distanceCheckPrice = json.value(nearEnough) === undefined ? 0.1 : json.decimal(nearEnough);
    this.orderStores = orderStores(json.object("order_store_id"));

    this.showConsent = json.looseInt("show_consent") === 1;
    this.versionUserConsent = json.text("version_user_consent", "v1");
    this.userConsent = pair(json, "user_consent", { en: "", vi: "" });
    this.hotlineNumber = json.text("hotline", settings.hotline);
    this.linkWebsiteBCT = json.text("link_website_bct", "");
    this.supportForm = json.looseInt("support_form");
    this.returnGoods = json.looseInt("return_goods");
    this.returnGoodsPolicy = json.looseInt("return_goods_policy");
    this.updateInfoBanner = json.text("update_info_banner", "");
    this.createInfoBanner = json.text("create_info_banner", "");
    this.linkInfoBanner = json.text("link_info_banner", "");
    this.voucherForNewCustomer = embedded(json, "voucher_for_new_customer", readVoucherForNewCustomer) ?? {
      enable: false,
    };
    this.ldpVoucher = embedded(json, "ldp_voucher", readLdpVoucher);
    this.multiCouponsCurrentCustomer = embedded(json, "coupons_current_user", readMultiCoupons);
    this.multiCouponsNewCustomer = embedded(json, "coupons_new_user", readMultiCoupons);
    this.showErrorAddCode = json.looseInt("show_error_add_code");
    this.pushReplacement = json.looseInt("push_replacement");

    this.imageCacheDays = json.looseInt("image_cache_days", 7);
    this.imageCacheVersion = json.looseInt("image_cache_version", 1);
  }

  /** The id of a way to pay, by its name; 0 for one that isn't offered. */
  getPaymentId(name: string): number {
    return this.paymentTypes.find(type => type.name === name)?.id ?? 0;
  }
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

function paymentTypes(json: JsonReader): RemotePaymentType[] {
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

function surveys(text: string): unknown[] {
  try {
    const list = JSON.parse(text);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
