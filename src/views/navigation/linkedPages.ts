import type { PlainPage } from "../pages";

/**
 * The pages that pushes, banners and links may open by their names: those that a shopper can begin with. What comes in
 * the course of something, or ends it, is not among them.
 */
const linkedPages: readonly PlainPage[] = [
  "/set-translate",
  "/my-store",
  "/choose-store",
  "/check-price-intro-view",
  "/ecm-search-product",
  "/favorite-product",
  "/ecm-history",
  "/exchange-and-return-request",
  "/receipts",
  "/scan-receipt-intro",
  "/scaning-receipt",
  "/most-purchase",
  "/account-lumo_history",
  "/lumo",
  "/quill_membership",
  "/quill_about",
  "/quillone_terms",
  "/loyalty_membership",
  "/loyalty_my_wallet",
  "/loyalty_my_wallet_history",
  "/voucher_listing",
  "/my-voucher",
  "/redeem_cash_coupon",
  "/landing_page_voucher",
  "/newsfeed",
  "/notification",
  "/game-rule",
  "/moe_card",
  "/account-setting",
  "/account_share",
  "/profile_info",
  "/change_security_question",
  "/change_pin",
  "/app_security",
  "/set-notification",
  "/account-faq",
  "/account-contact",
  "/supportpage",
  "/termspage",
  "/remove-account",
  "/sign_in_email",
  "/recovery_account",
];

/** The page of a name that came from outside, where that may open one. */
export function findLinkedPage(name: string): PlainPage | undefined {
  return linkedPages.find(page => page === `/${name}`);
}
