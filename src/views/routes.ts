/*
 * Maps paths to functions that load the code of a page when called. A `page` function imports a
 * module and picks one component from it by name, and some entries also carry an `isNameless`
 * mark. Entries for signed-in members pass through `forMembers`, which adds an `instead` function
 * to what the entry already holds. The entries of `startRoutes` are spread into the same table.
 * Other code opens a page by its path, as the scan intro does with `/scaning-receipt`, so a path
 * and its callers have to change together.
 */
import { GlobalConfig } from "~/core/GlobalConfig";
import type { Route, Routes } from "~/ui/navigator/Route";
import { startRoutes } from "./startRoutes";

/**
 * Two paths share this entry: `/voucher_listing` uses it as it is, and `/my-voucher` wraps it in
 * `forMembers`. The wrapping makes a copy, so the member check of the second path doesn't reach
 * the first.
 */
const voucherListing = {
  // The import stands inside the function, so the module is loaded when the page is asked for and
  // not together with this table. Once it has loaded, later calls get the same module again. A
  // plain import at the top would pull the page in at once.
  page: async () => (await import("./voucher/listing/VoucherListingView")).VoucherListingView,
};

/**
 * Wrapped once here, so that `/lumo`, `/quill_membership` and `/loyalty_membership` share one
 * entry and its member check. The call runs while this module loads, above the place where
 * `forMembers` is written. That works because function declarations are hoisted; a `const` arrow
 * function in its place would throw here.
 */
const membershipCard = forMembers({
  page: async () => (await import("./member/QuillOneMembershipView")).QuillOneMembershipView,
});

/**
 * Where the code of every page is. `pages.ts` says what each one is opened with. It comes after the first page, since it
 * names most of the app's files.
 */
export const routes: Routes = {
  ...startRoutes,
  "/set-translate": {
    // The spread comes first, so a path written out here wins over the same path in `startRoutes`.
    page: async () => (await import("./account/LanguageSelectorPage")).LanguageSelectorPage,
  },

  // Stores and price check
  "/my-store": { page: async () => (await import("./store/MyStoreView")).MyStoreView },
  "/choose-store": { page: async () => (await import("./store/ChooseStoreView")).ChooseStoreView },
  "/choose-store-check-price": {
    // One module exports both store pages. This path and `/choose-store` differ in the component
    // they take from it, so after either has been opened the other needs no further loading.
    page: async () => (await import("./store/ChooseStoreView")).ChooseStoreViewCheckPrice,
  },
  "/check-price-intro-view": {
    page: async () => (await import("./price-check/CheckPriceIntro")).CheckPriceIntro,
  },
  "/check-price-scan-view": {
    page: async () => (await import("./price-check/ScanPriceView")).ScanPriceView,
  },
  "/check-price-result-view": {
    page: async () => (await import("./price-check/CheckPriceResult")).CheckPriceResult,
  },
  "/check-price-feedback-view": {
    page: async () => (await import("./price-check/FeedBackComplete")).FeedBackComplete,
  },
  "/check-price-takephoto-not-sell-view": {
    page: async () => (await import("./price-check/TakeProductNotSellPhoto")).TakeProductNotSellPhoto,
  },

  // Product catalogue
  "/ecm-search-product": {
    page: async () => (await import("./product/search/ECMSearchProductView")).ECMSearchProductView,
  },
  "/ecm-product-detail": {
    page: async () => (await import("./product/detail/ECMProductDetail")).ECMProductDetail,
  },
  "/favorite-product": {
    page: async () => (await import("./product/favorite/ECMFavoriteProductView")).ECMFavoriteProductView,
    isNameless: true,
  },

  // Cart, checkout and orders
  "/cart": { page: async () => (await import("./cart/CartViewLoyalty")).CartViewLoyalty },
  "/ecm-one-page-checkout-view": {
    page: async () => (await import("./checkout/ECMOnePageCheckout")).ECMOnePageCheckout,
  },
  "/ecm-register-suceess-view": {
    // The spelling of the path is part of its name. Whatever opens this page has to write it the
    // same way, so it can't be changed here alone.
    page: async () => (await import("./checkout/result/ECMRegisterSuccessView")).ECMRegisterSuccessView,
  },
  "/ecm-register-error-view": {
    page: async () => (await import("./checkout/result/ECMRegisterErrorView")).ECMRegisterErrorView,
  },
  "/ecm-tracking-order-view": {
    page: async () => (await import("./order/tracking/ECMTrackingOrderView")).ECMTrackingOrderView,
  },
  "/ecm-history": {
    page: async () => (await import("./order/history/ECMHistoryView")).ECMHistoryView,
  },
  "/exchange-and-return-request": {
    page: async () => (await import("./order/return/FundReturnRequest")).FundReturnRequest,
  },

  // Membership, points card and receipts
  "/receipts": { page: async () => (await import("./receipt/ReceiptsView")).ReceiptsView },
  "/scan-receipt-intro": forMembers({
    // The intro and the scanner are wrapped separately, so opening the scanner directly, without
    // the intro, meets the same member check.
    page: async () => (await import("./receipt/scan/ScanReceiptIntroView")).ScanReceiptIntroView,
  }),
  "/scaning-receipt": forMembers({
    // `ScanReceiptIntroView` pushes exactly this spelling once the camera is allowed.
    page: async () => (await import("./receipt/scan/ScanReceiptView")).ScanReceiptView,
  }),
  "/most-purchase": {
    page: async () => (await import("./receipt/MostPurchaseView")).MostPurchaseView,
  },
  "/account-lumo_history": {
    page: async () => (await import("./member/AccountPointsLumo")).AccountPointsLumo,
  },
  "/account-connect": { page: async () => (await import("./member/link/ConnectLumo")).ConnectLumo },
  "/account-information": {
    page: async () => (await import("./member/holder/Information")).Information,
  },
  "/verified_email": { page: async () => (await import("./member/holder/EmailVerify")).EmailVerify },
  "/lumo": membershipCard,
  "/quill_membership": membershipCard,
  "/quill_about": { page: async () => (await import("./member/AboutQuillOneV2View")).AboutQuillOneV2View },
  "/quillone_terms": { page: async () => (await import("./member/QuillOneTermsV2")).QuillOneTermsV2 },
  "/loyalty_membership": membershipCard,
  "/loyalty_my_wallet": {
    page: async () => (await import("./voucher/wallet/LoyaltyMyWallet")).LoyaltyMyWallet,
  },
  "/loyalty_my_wallet_detail": {
    page: async () => (await import("./voucher/wallet/WalletCouponDetailView")).WalletCouponDetailView,
  },
  "/loyalty_my_wallet_history": {
    page: async () => (await import("./voucher/wallet/LoyaltyMyWalletHistory")).LoyaltyMyWalletHistory,
  },

  // Vouchers and cash vouchers
  "/voucher_listing": voucherListing,
  "/my-voucher": forMembers(voucherListing),
  "/loyalty_voucher_detail": {
    // Not the page that a scanned receipt leads to, which is `/voucher_details` below.
    page: async () => (await import("./voucher/detail/LoyaltyVoucherDetailView")).LoyaltyVoucherDetailView,
  },
  "/loyalty_voucher_info": {
    page: async () => (await import("./voucher/detail/LoyaltyVoucherInfo")).LoyaltyVoucherInfo,
  },
  "/loyalty_voucher_checkout": {
    page: async () => (await import("./voucher/cart/VoucherSelectionView")).VoucherSelectionView,
  },
  "/voucher_details": {
    // `showVoucherDialog` opens this path and hands over the whole voucher, not just its id.
    page: async () => (await import("./voucher/shop/VoucherDetailsView")).VoucherDetailsView,
    isNameless: true,
  },
  "/redeem_cash_coupon": forMembers({
    page: async () => (await import("./voucher/cash/RedeemCashCouponView")).RedeemCashCouponView,
  }),
  "/landing_page_voucher": {
    page: async () => (await import("./voucher/slide/LandingPageVoucher")).LandingPageVoucher,
    isNameless: true,
  },

  // Flash sale, stalls and quick commerce
  "/flash_sale_detail_view": {
    page: async () => (await import("./flash-sale/FlashSaleView")).FlashSaleView,
  },
  "/stall_detail_view": {
    page: async () => (await import("./stall/StallDetailView")).StallDetailView,
  },
  "/quick_ecommerce": {
    page: async () => (await import("./quick-commerce/QuickEcommerce")).QuickEcommerce,
    isNameless: true,
  },
  "/quick_ecommerce_cate_detail": {
    page: async () =>
      (await import("./quick-commerce/QuickEcommerceCategoryDetail")).QuickEcommerceCategoryDetail,
    isNameless: true,
  },
  "/qe_stall_detail_view": {
    // Quick commerce has a stall page of its own; `/stall_detail_view` above loads a different
    // component.
    page: async () => (await import("./quick-commerce/QuickEcommerceStallDetail")).QuickEcommerceStallDetail,
    isNameless: true,
  },

  // Home, campaigns and content
  "/newsfeed": { page: async () => (await import("./newsfeed/NewsfeedView")).NewsfeedView },
  "/notification": {
    page: async () => (await import("./notification/NotificationView")).NotificationView,
  },
  "/catalog-detail-view": {
    page: async () => (await import("./leaflet/CatalogDetailView")).CatalogDetailView,
  },
  "/campaign_detail_view": {
    page: async () => (await import("./campaign/CampaignDetailView")).CampaignDetailView,
  },
  "/game-rule": { page: async () => (await import("./game/GameRule")).GameRule },
  "/game-web-view": { page: async () => (await import("./game/GameWebView")).GameWebView },
  "/survey": { page: async () => (await import("./common/ShowWebView")).ShowWebView },
  "/moe_card": { page: async () => (await import("./notification/MoEngageCard")).MoEngageCard },

  // Web pages
  "/web-view": { page: async () => (await import("./common/WebViewRouter")).WebViewRouter, isNameless: true },
  "/show-web-view": {
    // The same component as for `/survey`, but only this entry is marked nameless.
    page: async () => (await import("./common/ShowWebView")).ShowWebView,
    isNameless: true,
  },
  "/pdf_preview": { page: async () => (await import("./common/PDFPreview")).PDFPreview, isNameless: true },

  // Profile and account settings
  "/account-setting": {
    page: async () => (await import("./account/tab/AccountSettingV2")).AccountSettingV2,
  },
  "/account_personal": {
    page: async () => (await import("./member/holder/AccountPersonal")).AccountPersonal,
  },
  "/account_share": {
    page: async () => (await import("./account/invite/AccountShareView")).AccountShareView,
  },
  "/profile_info": forMembers({
    // Of the three similar paths `/account-information`, `/account_personal` and `/profile_info`,
    // this is the one with a member check in the table.
    page: async () => (await import("./profile/information/ProfileInformationView")).ProfileInformationView,
  }),
  "/change_phone": forMembers({
    page: async () => (await import("./profile/contact/ChangePhoneView")).ChangePhoneView,
  }),
  "/change_email": forMembers({
    page: async () => (await import("./profile/contact/ChangeEmailView")).ChangeEmailView,
  }),
  "/verify_email": forMembers({
    // Easily confused with `/verified_email` above, which loads `EmailVerify` and isn't wrapped in
    // `forMembers`.
    page: async () => (await import("./profile/contact/VerifyEmailView")).VerifyEmailView,
  }),
  "/update_email": forMembers({
    page: async () => (await import("./profile/contact/UpdateEmailView")).UpdateEmailView,
  }),
  "/change_security_question": forMembers({
    page: async () => (await import("./profile/security/ChangeSecurityQuestion")).ChangeSecurityQuestion,
  }),
  "/change_pin": forMembers({
    page: async () => (await import("./profile/security/ChangePinView")).ChangePinView,
  }),
  "/app_security": { page: async () => (await import("./account/tab/AppSecurity")).AppSecurity },
  "/set-notification": {
    page: async () => (await import("./account/AccountNotifications")).AccountNotifications,
  },
  "/account-faq": { page: async () => (await import("./account/support/AccountFaq")).AccountFaq },
  "/account-contact": {
    page: async () => (await import("./account/support/AccountContact")).AccountContact,
  },
  "/supportpage": { page: async () => (await import("./account/tab/SupportCenter")).SupportCenter },
  "/termspage": { page: async () => (await import("./account/tab/TermsPolicies")).TermsPolicies },
  "/consent_info": { page: async () => (await import("./account/consent/ConsentInfo")).ConsentInfo },
  "/remove-account": forMembers({
    // The mark below goes through `forMembers` too and is kept, since the wrapping copies whatever
    // the entry holds.
    page: async () => (await import("./account/removal/AccountRemove")).AccountRemove,
    isNameless: true,
  }),
  "/remove-account-success": {
    // This page and the next one aren't wrapped, unlike `/remove-account`, so they can also be
    // opened when nobody is signed in.
    page: async () => (await import("./account/removal/AccountRemoveSuccess")).AccountRemoveSuccess,
    isNameless: true,
  },
  "/remove-account-done": {
    page: async () => (await import("./account/removal/AccountRemoveDoneView")).AccountRemoveDoneView,
    isNameless: true,
  },

  // Sign-in and account security
  "/sign_in_email": { page: async () => (await import("./sign-in/SignInEmailView")).SignInEmailView },
  "/input_pin": { page: async () => (await import("./sign-in/InputPinView")).InputPinView },
  "/register_by_otp": { page: async () => (await import("./sign-in/InputOTPView")).InputOTPView },
  "/input-phone": { page: async () => (await import("./sign-in/InputPhone")).InputPhone },
  "/verified-phone": { page: async () => (await import("./sign-in/VerifiedPhone")).VerifiedPhone },
  "/setup_pin": { page: async () => (await import("./sign-in/SetupPINView")).SetupPINView },
  "/setup_confirm_pin": {
    // The steps of signing in stay outside `forMembers`: who takes them isn't logged in yet, and
    // would be sent to `/sign_in` from every wrapped one.
    page: async () => (await import("./sign-in/SetupConfirmPINView")).SetupConfirmPINView,
  },
  "/setup_security_question": {
    page: async () => (await import("./sign-in/SetupSecurityQuestionView")).SetupSecurityQuestionView,
  },
  "/recovery_account": {
    page: async () => (await import("./sign-in/RecoveryAccountView")).RecoveryAccountView,
  },
  "/reset_pin": { page: async () => (await import("./sign-in/ResetPINView")).ResetPINView },
};

/** A guest gets the sign-in page instead. */
function forMembers<Props>(route: Route<Props>): Route<Props> {
  // `instead` is a function, so the login state is read when it is called and not when the table
  // is built; who has signed in since then gets the page. Undefined means that nothing takes the
  // page's place. The spread leaves the given route unchanged and copies its `page` and marks.
  // Since `instead` comes after the spread, it would replace one that the route already had.
  return { ...route, instead: () => (GlobalConfig.isLogin ? undefined : "/sign_in") };
}
