import type { CampaignItem } from "~/model/campaign/CampaignItem";
import type { FlashSaleItem } from "~/model/flash-sale/FlashSaleItem";
import type { Game } from "~/model/game/Game";
import type { Catalog } from "~/model/leaflet/Catalog";
import type { LoginInfo } from "~/model/member/LoginInfo";
import type { QECategoryDetail } from "~/model/quick-commerce/QECategoryDetail";
import type { StallItem } from "~/model/stall/StallItem";
import type { VoucherItem } from "~/model/voucher/VoucherItem";
import type { VoucherLoyalty } from "~/model/voucher/VoucherLoyalty";
import type { Road } from "~/provider/member/registerCardHolder";
import type { NewMember } from "~/provider/sign-in/Registration";
import type { HomeProps } from "./home/HomePage";
import type { ECMProductDetailProps } from "./product/detail/ECMProductDetail";
import type { OTPProps } from "./sign-in/InputOTPView";
import type { InputPhoneProps } from "./sign-in/InputPhone";
import type { InputPinProps } from "./sign-in/InputPinView";
import type { RecoveryProps } from "./sign-in/RecoveryAccountView";
import type { ResetPINProps } from "./sign-in/ResetPINView";
import type { ConfirmPINProps, Repetition } from "./sign-in/SetupConfirmPINView";
import type { SetupPINProps } from "./sign-in/SetupPINView";
import type { SignInProps } from "./sign-in/SignInView";
import type { ChooseStoreProps, PriceCheckStoreProps } from "./store/ChooseStoreView";

interface Titled {
  title: string;
  url: string;
}

export interface Confirmed {
  confirm: boolean;
}

/** Every page that has a name, with what it is opened with. `routes.ts` says where each one's code is. */
export interface Pages {
  // Start-up and shell
  "/": object;
  "/home": HomeProps;
  "/maintain": object;
  "/welcome": object;
  "/set-translate": object;

  // Stores and price check
  "/my-store": object;
  "/choose-store": ChooseStoreProps;
  "/choose-store-check-price": PriceCheckStoreProps;
  "/choose-store-on-launch": ChooseStoreProps;
  "/check-price-intro-view": object;
  "/check-price-scan-view": object;
  "/check-price-result-view": { barcode: string };
  "/check-price-feedback-view": object;
  "/check-price-takephoto-not-sell-view": { barcode: string };

  // Product catalogue
  "/ecm-search-product": object;
  "/ecm-product-detail": ECMProductDetailProps;
  "/favorite-product": object;

  // Cart, checkout and orders
  "/cart": object;
  "/ecm-one-page-checkout-view": object;
  "/ecm-register-suceess-view": { order: number; zaloPayMessage?: string };
  "/ecm-register-error-view": { zaloPayMessage?: string };
  "/ecm-tracking-order-view": { order: number; status: number };
  /** The step to begin with, by its number, and the way of delivery. */
  "/ecm-history": { tab?: number; isInstant?: boolean };
  "/exchange-and-return-request": object;

  // Membership, points card and receipts
  "/receipts": object;
  "/scan-receipt-intro": object;
  "/scaning-receipt": object;
  "/most-purchase": object;
  "/account-lumo_history": object;
  "/account-connect": { loginInfo: LoginInfo };
  "/account-information": { loginInfo: LoginInfo };
  "/verified_email": { loginInfo: LoginInfo };
  "/lumo": object;
  "/quill_membership": object;
  "/quill_about": object;
  "/quillone_terms": object;
  "/loyalty_membership": object;
  "/loyalty_my_wallet": object;
  "/loyalty_my_wallet_detail": { coupon: VoucherLoyalty };
  "/loyalty_my_wallet_history": object;

  // Vouchers and cash vouchers
  "/voucher_listing": { tab?: string };
  "/my-voucher": { tab?: string };
  "/loyalty_voucher_detail": { voucher: VoucherLoyalty; fromCollect: boolean };
  "/loyalty_voucher_info": { voucher: VoucherLoyalty; showqr: boolean };
  "/loyalty_voucher_checkout": object;
  "/voucher_details": { voucher: VoucherItem };
  "/redeem_cash_coupon": object;
  "/landing_page_voucher": object;

  // Flash sale, stalls and quick commerce
  "/flash_sale_detail_view": { flashSaleItem: FlashSaleItem; flashSaleSliderId: number };
  "/stall_detail_view": { stall: StallItem; schemeActiveId?: number };
  "/quick_ecommerce": object;
  "/quick_ecommerce_cate_detail": { category: QECategoryDetail };
  "/qe_stall_detail_view": { stall: StallItem };

  // Home, campaigns and content
  "/newsfeed": object;
  "/notification": object;
  "/catalog-detail-view": { catalog: Catalog };
  "/campaign_detail_view": { campaign: CampaignItem; schemeActiveId: number };
  "/game-rule": object;
  "/game-web-view": { game: Game };
  "/survey": Titled;
  "/moe_card": object;

  // Web pages
  "/web-view": { url: string };
  "/show-web-view": Titled;
  "/pdf_preview": Titled;

  // Profile and account settings
  "/account-setting": object;
  /** For a new card, or for the one that the customer has just linked. */
  "/account_personal": Road;
  "/account_share": object;
  "/profile_info": { beforeView?: string; beforeVoucher?: object };
  "/change_phone": Confirmed;
  "/change_email": Confirmed;
  "/verify_email": Confirmed;
  "/update_email": Partial<Confirmed>;
  "/change_security_question": object;
  "/change_pin": object;
  "/app_security": object;
  "/set-notification": object;
  "/account-faq": object;
  "/account-contact": object;
  "/supportpage": object;
  "/termspage": object;
  "/consent_info": { from_view: string };
  "/remove-account": object;
  "/remove-account-success": object;
  "/remove-account-done": object;

  // Sign-in and account security
  "/sign_in": SignInProps;
  "/sign_in_email": object;
  "/input_pin": InputPinProps;
  "/register_by_otp": OTPProps;
  "/input-phone": InputPhoneProps;
  "/verified-phone": InputPhoneProps;
  "/setup_pin": SetupPINProps;
  "/setup_confirm_pin": ConfirmPINProps;
  "/setup_security_question": NewMember;
  "/recovery_account": RecoveryProps;
  "/reset_pin": ResetPINProps;
}

/** What those pages close with that give something back. The back button closes any page with nothing. */
export interface Results {
  "/setup_confirm_pin": Repetition;
}

export type PageName = keyof Pages;

/** What stands behind a page's name in a call that opens it: nothing where the page needs nothing. */
export type Argument<N extends PageName> = object extends Pages[N]
  ? [argument?: Pages[N]]
  : [argument: Pages[N]];

export type Result<N extends PageName> = N extends keyof Results ? Results[N] : undefined;

/** The pages that can be opened by their name alone. */
export type PlainPage = { [N in PageName]: object extends Pages[N] ? N : never }[PageName];
