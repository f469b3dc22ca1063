/*
 * Builds the flat record of settings, texts and links that the app reads at its start. The groups
 * below are constants made once when the module loads, and `createConfiguration` merges them on
 * each call with the parts that depend on the language or the site address. Texts reach the app in
 * three ways: already chosen by language, as JSON text with both languages, or as pairs of keys
 * ending in `_vi` and `_en`.
 */
import type { Language } from "../core/Devices";
import { stores } from "../store/stores";

/** What the app is told at every start. Numbers may travel as text; some records travel as JSON text. */
export type RemoteConfiguration = Record<string, unknown>;

/**
 * Gives one JSON text that holds both languages, so a value made with it doesn't depend on the
 * `language` asked for. It is a constant that the groups call while the module loads, so it must
 * stay above them.
 */
const both = (vi: string, en: string) => JSON.stringify({ vi, en });

/** The configuration in a language, with links to the web site at an address. */
export function createConfiguration(
  language: Language,
  site = "https://www.my-zu.example",
): RemoteConfiguration {
  // A key found in two groups takes the value of the later one. The merge is shallow: nested
  // objects such as `order_payment` are shared by all results, so a caller must not change them in
  // place. The two links are added here because the groups don't know the site address, which
  // should come without a closing slash.
  return {
    ...start,
    ...notes[language],
    ...services,
    ...checkout,
    ...catalogue,
    ...home,
    ...store,
    ...account,
    surveys: JSON.stringify([{ ...survey[language], link: `${site}/survey/order` }]),
    link_website_bct: `${site}/registration`,
    image_cache_days: 7,
    image_cache_version: 1,
  };
}

/**
 * `release_note_key` has the digits of `requireVersion` without the dots, but nothing ties them
 * together: changing one leaves the other as it is. The note itself is in `notes`, once per
 * language.
 */
const start: RemoteConfiguration = {
  maintain: 0,
  requireVersion: "2.3.6",
  force_update: 0,
  release_note_repeat: 1,
  release_note_key: "236",
};

/** What has one text at a time, in the language of the device. */
const notes: Record<Language, RemoteConfiguration> = {
  vi: {
    maintain_title: "Zu! đang bảo trì",
    maintain_desc: "Zu! sẽ trở lại trong ít phút. Mong Quý khách thông cảm.",
    release_note: "<ul><li>Mua sắm nhanh hơn</li><li>Tích điểm dễ hơn</li></ul>",
    momo_promotion_text: "Giảm 20,000đ cho đơn đầu tiên qua MoMo",
    invite_config: invitation({
      title: "Chơi cùng mình trên My Zu!",
      description: "Cùng chơi và nhận quà tại Zu! và Vemo.",
      action_btn: "Mời bạn bè",
      sub_title: "Mỗi người bạn mới là một lượt chơi",
    }),
  },
  en: {
    maintain_title: "Zu! is under maintenance",
    maintain_desc: "We will be back in a few minutes. Thank you for your patience.",
    release_note: "<ul><li>Faster shopping</li><li>Points are easier to earn</li></ul>",
    momo_promotion_text: "20,000đ off your first order with MoMo",
    invite_config: invitation({
      title: "Play with me on My Zu!",
      description: "Play together and win gifts at Zu! and Vemo.",
      action_btn: "Invite friends",
      sub_title: "Every new friend is one more turn",
    }),
  },
};

/**
 * Kept out of `notes` because the link is still to be added: `createConfiguration` joins title,
 * button and link into one object and writes a list of that one as JSON text.
 */
const survey: Record<Language, { title: string; button: string }> = {
  vi: { title: "Quý khách thấy việc đặt hàng hôm nay thế nào?", button: "Góp ý" },
  en: { title: "How was your order today?", button: "Tell us" },
};

/**
 * Joins the four texts of a language to six fields that are the same in both, and returns JSON
 * text. `texts` comes last, so a field of the same name in it would win. As a function declaration
 * it can be called from `notes` above.
 */
function invitation(texts: Record<string, string>): string {
  return JSON.stringify({
    baseDeepLink: "invite.my-zu.example",
    brandDomain: "invite.my-zu.example",
    campaign: "invite_friend",
    thumbnail: "/pictures/game/invite",
    small_banner: "/pictures/banner/invite-small",
    block_banner: "/pictures/banner/invite",
    ...texts,
  });
}

/**
 * `tracing` is the text "false", not a boolean. A plain truth test in JavaScript would take it as
 * true, so it has to be compared as text.
 */
const services: RemoteConfiguration = {
  loyalty_maintenance: both(
    "Hệ thống thành viên đang bảo trì. Vui lòng thử lại sau.",
    "The membership service is under maintenance. Please try again later.",
  ),
  tracing: "false",
  disable_app_tracking: 0,
  legacy_appsflyer_tracking: 0,
  af_using_barcode: 1,
  af_encode: 0,
  af_content_type: 1,
  log_normal_fb_event: 1,
};

/**
 * `order_payment` travels as an object, unlike the records in `home` that are written as JSON
 * text. The note keys mostly follow its values, as with `vnpayqr` and `vnpayqr_note`, but `zalo`
 * goes with `zalopay_note`, and `cod` and `momo` have no note here. `ecm_product_photo` ends in a
 * slash, while `category_image_url` in the next group does not.
 */
const checkout: RemoteConfiguration = {
  order_payment: { "1": "cod", "2": "vnpay", "3": "momo", "4": "vnpaycc", "5": "zalo", "6": "vnpayqr" },
  one_page_checkout: 1,
  checkout_timer_countDown: 600,
  check_transfer_fee_new_checkout_flow: 1,
  checkout_flow_banner: 1,
  status_orderonline: 1,
  order_history_status: 1,
  ecm_product_photo: "/pictures/product/",
  vnpay_note: both("Thẻ ATM nội địa có đăng ký Internet Banking", "Domestic ATM cards with internet banking"),
  vnpayqr_note: both("Quét mã bằng ứng dụng ngân hàng", "Scan the code with your banking app"),
  zalopay_note: both("Thanh toán qua ứng dụng ZaloPay", "Pay in the ZaloPay app"),
  vnpaycc_note: both("Thẻ Visa, Mastercard, JCB", "Visa, Mastercard and JCB cards"),
  webview_user_agent: "Zu! Mobile App",
  show_flash_error_coupons: 1,
  display_voucher: 4,
  show_add_to_cart_success: 1,
  "1h_delivery_status": 1,
  flash_sale_secret_price: "x",
};

/**
 * Labels here are split over two keys, so a new one needs both its `_en` and its `_vi` entry.
 * `[name]` in the greetings is sent as it stands; nothing here fills it in.
 */
const catalogue: RemoteConfiguration = {
  product_campaign: 1,
  product_campaign_en: "Member prices",
  product_campaign_vi: "Giá thành viên",
  product_package_campaign: 2,
  product_package_campaign_en: "Better together",
  product_package_campaign_vi: "Mua cùng nhau rẻ hơn",
  tab_product_for_search_view: 3,
  tab_product_for_search_view_title_en: "Bought again and again",
  tab_product_for_search_view_title_vi: "Được mua nhiều",
  tab_product_2_for_search_view: 4,
  tab_product_2_for_search_view_title_en: "Fresh today",
  tab_product_2_for_search_view_title_vi: "Tươi ngon hôm nay",
  tab_product_3_for_search_view: 5,
  tab_product_3_for_search_view_title_en: "For your home",
  tab_product_3_for_search_view_title_vi: "Cho tổ ấm",
  search_greeting_en: "Hi [name], what are you looking for today?",
  search_greeting_vi: "Chào [name], hôm nay Quý khách muốn tìm gì?",
  max_keyword_search_history: 10,
  category_image_url: "/pictures",
  product_align_frame: "center",
  autoplay_video: 0,
};

/**
 * The records with several fields are JSON text inside the configuration, so a reader has to parse
 * them a second time. `voucher_delivery` is an empty list, which keeps all three voucher lists
 * present.
 */
const home: RemoteConfiguration = {
  memberprice_zone: JSON.stringify({
    enable: 1,
    link_to: "linktoecmcategory",
    value: "0",
    extra_value: "0",
  }),
  extra_slider_product: JSON.stringify({ promotion: 1, best_sale: 1, extra_1: 0, extra_2: 0 }),
  floating_button_config: JSON.stringify({
    visible: true,
    link_to: "linktoscene",
    link_to_value: "list_voucher",
    extra_value: "0",
    width: 80,
    height: 80,
    image: "/pictures/floating/gift",
  }),
  qe_collection_banner: both("Bộ sưu tập", "Collections"),
  qe_promotion_banner: both("Khuyến mãi", "Promotions"),
  qe_collection_cta_1: both("Mua ngay", "Buy now"),
  qe_collection_cta_2: both("Mua ngay", "Buy now"),
  qe_collection_cta_3: both("Mua ngay", "Buy now"),
  stall_status: 1,
  enable_catalog: 1,
  fnb_voucher: JSON.stringify({ voucher_brand: [6, 9], voucher_zu: [10], voucher_delivery: [] }),
  game_call_back: JSON.stringify({
    link_to: "category",
    value: "0",
    extra_value: "0",
    out_of_gift: "/pictures/game/out-of-gifts",
  }),
};

/**
 * `order_store_id` is worked out once, when the module loads: a store with id 7 that sells online
 * becomes the entry "7" with its name, and the others are left out. Later changes to `stores`
 * don't show until a restart.
 */
const store: RemoteConfiguration = {
  distance_label_status: 1,
  distance_matrix: 0,
  zuvemo_ignore_location: 0,
  min_dinstance_checkprice: 0.5,
  order_store_id: Object.fromEntries(
    stores.filter(({ sellsOnline }) => sellsOnline).map(({ id, name }) => [`${id}`, name]),
  ),
};

/**
 * The consent version is a separate value that isn't derived from the two texts, so editing them
 * leaves "v1" in place. The three coupon records share one shape, an object with a list of type
 * and value, written as JSON text.
 */
const account: RemoteConfiguration = {
  show_consent: 1,
  version_user_consent: "v1",
  user_consent_vi:
    "<p>Tôi đồng ý để Zu! xử lý dữ liệu cá nhân của tôi nhằm tích điểm, giao hàng và gửi ưu đãi.</p>",
  user_consent_en:
    "<p>I agree that Zu! processes my personal data to collect points, deliver orders and send offers.</p>",
  hotline: "1900 0000",
  support_form: 1,
  return_goods: 1,
  return_goods_policy: 1,
  update_info_banner: "/pictures/banner/update-profile",
  create_info_banner: "/pictures/banner/create-card",
  link_info_banner: "/pictures/banner/link-card",
  voucher_for_new_customer: JSON.stringify({ enable: 1, show_success: 1, show_error: 1 }),
  ldp_voucher: JSON.stringify({
    coupon: "/pictures/voucher/welcome",
    button: "/pictures/voucher/welcome-button",
    disable: 0,
  }),
  coupons_current_user: JSON.stringify({ coupons: [{ type: "voucher", value: 1 }] }),
  coupons_new_user: JSON.stringify({ coupons: [{ type: "pmh", value: 2 }] }),
  coupons_link_user: JSON.stringify({ coupons: [{ type: "voucher", value: 3 }] }),
  show_error_add_code: 1,
  push_replacement: 0,
};
