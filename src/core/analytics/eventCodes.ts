/**
 * The codes of the events and the names that go with them. Reports are built on them, so they stand as they are,
 * misspellings included.
 */

/** What members do, for `logLoyaltyNewEventSystem`. */
export interface LoyaltyEvents {
  "011.000": "load_page_getstart";
  "011.001": "input_phone";
  "011.002": "sign_in_with_email";
  "012.000": "load_page_sign_in_email";
  "012.001": "input_email";
  "012.002": "input_wrong_email";
  "013.003": "input_OTP";
  "014.000": "load_page_complete_profile";
  "014.001": "complete_profile";
  "014.002": "sign_up_skip";
  "014.003": "sign_up_skip_confirm";
  "021.000": "use_app_first_time";
  "021.001": "check_point";
  "021.004": "click_quill_program";
  "021.005": "check_voucher_listing";
  "021.006": "my_voucher_wallet";
  "021.007": "click_quill_member";
  "021.009": "click_register_homepage";
  "031.000": "load_page_listing_voucher";
  "031.001": "click_collect_voucher_tab";
  "031.002": "click_point_voucher_tab" | "click_view_detail_voucher";
  "031.003": "click_collect_voucher";
  "031.004": "click_exchange_voucher";
  "032.000": "load_page_voucher_detail";
  "032.001": "collect_voucher_success" | "filter_voucher";
  "032.002": "exchange_voucher_confirm";
  "032.003": "input_PIN_exchange_voucher";
  "032.004": "exchange_voucher_success";
  "032.005": "exchange_voucher_show_qr";
  "042.000": "load_page_cash_voucher";
  "043.001": "exchange_cash_voucher";
  "044.001": "exchange_cash_voucher_confirm,";
  "045.001": "input_PIN_exchange_cash_voucher";
  "046.001": "exchange_successfully";
  "048.001": "redeem_cash_voucher_cannot_exchange";
  "049.001": "show_qr";
  "051.000": "load_page_my_wallet";
  "051.001": "use_voucher";
  "052.000": "view_detail_voucher";
  "061.000": "load_page_shopping_cart";
  "062.000": "load_page_voucher_selection";
  "062.002": "click_on_apply";
}

/** What shoppers do on the shop's screens, for `logNewEventSystem`. Two screens may share a code. */
export interface ScreenEvents {
  "001": "click_on_the_search_box";
  "002": "pick_store" | "click_share_product";
  "003": "click_icon_shopping_cart";
  "004": "view_product" | "view_product_pwp" | "view_more_promotion";
  "005": "add_to_favorite" | "click_qe_stall_view_more";
  "006": "add_to_cart" | "add_to_cart_pwp" | "go_to_cart";
  "007": "plus_add_to_cart" | "plus_add_to_cart_pwp";
  "008": "minus_from_cart" | "minus_from_cart_pwp";
  "009": "add_to_shopping_cart";
  "010": "save_voucher" | "view_more_content";
  "011": "voucher_detail" | "click_tab_campaign" | "click_tab_vendor";
  "013":
    | "click_home_banner"
    | "click_home_middle_banner"
    | "close_product_variation"
    | "view_category_l1"
    | "click_brand_store_banner_top";
  "014": "click_home_tab_cirle" | "click_brand_store_logo";
  "015": "click_home_campaign_main" | "click_brand_store_vendor_page";
  "016": "click_home_campaign_sub1" | "click_brand_store_vp_view_more";
  "017": "click_home_campaign_sub2";
  "018": "click_highlight_campaign_banner";
  "019": "click_home_highlight_campaign_view_more";
  "020": "click_home_flash_sale_view_more";
  "021": "click_banner_list_campaign";
  "022": "choose_option";
  "023": "view_except_product_pwp";
  "025": "click_qe_banner_top";
  "026": "click_cate_item_qe";
  "027": "click_collection_item_qe";
  "028": "click_banner_bottom_qe";
}

/** The steps of the checkout page, for `logOPC`. */
interface CheckoutSteps {
  "000": "Load checkout view";
  "001": "Vemo staff";
  "002": "Go to store";
  "003": "Button edit information";
  "004": "Button view more product";
  "005": "COD";
  "006": "Momo";
  "007": "VNPay" | "VNPayQR";
  "009": "Button back OPC";
  "010": "VNPayCC";
}

/** One of them with its label. */
export type CheckoutStep = { [S in keyof CheckoutSteps]: [S, CheckoutSteps[S]] }[keyof CheckoutSteps];

/** The steps of the buyer's information, for `logOPCEditInformation`. */
export interface BuyerSteps {
  "000": "On open edit information";
  "001": "Button close edit information";
  "002": "Button change address";
  "003": "Button confirm update information";
}

/** The steps of the address list, for `logOPListAddress`. */
export interface AddressListSteps {
  "000": "On open list address";
  "001": "Button close list address";
  "002": "Button edit address";
  "003": "Button remove address";
  "004": "Button add new address";
  "005": "Button confirm selected address";
}

/** The steps of the address form, for `logOPEditAddress`. */
export interface AddressFormSteps {
  "000": "On open edit address";
  "001": "Button close edit address";
  "002": "Select province";
  "003": "Select district";
  "004": "Select ward";
  "005": "Enter address";
  "006": "Toggle switch default address";
  "007": "Button confirm edit address";
}

/** The steps of the checkout's product list, for `logOPListProducts`. */
export interface ProductListSteps {
  "000": "On open list product";
  "001": "Button close view more product";
  "002": "Button update more product";
}

/** For `logVoucherV2`. */
export interface VoucherCodes {
  "1003_011": "View more";
  "1003_012": "View voucher detail";
  "1003_013": "Save vouchers";
}

/** For `logFlashSaleV2`. */
export interface FlashSaleCodes {
  "1003_014": "View more";
  "1003_015": "View items in flash sale";
}
