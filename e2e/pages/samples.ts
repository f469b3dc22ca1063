/*
 * Gathers real records from the sandbox and builds from them two tables of what can be opened
 * inside the app. One maps each route to its arguments, the other maps a free name to a function
 * that opens a dialog, a sheet or a variant of a page. The prepare function in inApp.ts merges
 * both into one map of openers, and visitPages goes through the names. All fetching is done before
 * the first of them opens, and before visitPages makes the back ends answer with 500, so a failing
 * visit still has its samples. One missing sample rejects the whole preparation.
 */
import { dataOf } from "~/core/Answer";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { readUserInfo } from "~/model/account/UserInfo";
import { readScannedReceipt } from "~/model/receipt/ScannedReceipt";
import { ECMProvider } from "~/provider/cart/ECMProvider";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { GameZoneProvider } from "~/provider/game/GameZoneProvider";
import { HomePageV2Provider } from "~/provider/home/HomePageV2Provider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { ProductProvider } from "~/provider/product/ProductProvider";
import { StallProvider } from "~/provider/stall/StallProvider";
import { ECMRepository } from "~/repository/cart/ECMRepository";
import { FlashSaleRepository } from "~/repository/flash-sale/FlashSaleRepository";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";
import { QuickEcommerceRepository } from "~/repository/quick-commerce/QuickEcommerceRepository";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";
import { LoyaltyVoucherRepository } from "~/repository/voucher/LoyaltyVoucherRepository";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { sentOrder } from "~/testing/sentOrder";
import { chooseDate } from "~/ui/date/chooseDate";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { navigator } from "~/ui/navigator/Navigator";
import { openAccountSetting } from "~/views/account/AccountSetting";
import { openDevPage } from "~/views/account/DevPageView";
import { editAddress } from "~/views/address/AddAddressView";
import { chooseRegion } from "~/views/address/AddressPicker";
import { showAddresses } from "~/views/address/ListAddressView";
import { showCartSheet } from "~/views/cart/ECMSheet";
import { showExceptions } from "~/views/cart/pwp/showExceptions";
import { openBuyerSheet } from "~/views/checkout/buyer/OnePageInformationUI";
import { isLostOrder, wantsAnother } from "~/views/checkout/confirm/mayOrderAnother";
import { chooseBank } from "~/views/checkout/payment/ListBankView";
import { checkPayment } from "~/views/checkout/payment/PaymentCheckView";
import { chooseStoreRegion } from "~/views/leaflet/chooseStoreRegion";
import { openFinish } from "~/views/member/holder/FinishCreateLumo";
import { openLumoNumber } from "~/views/member/link/InputLumoNumber";
import { scanCard } from "~/views/member/link/scanCard";
import type { PageName, Pages } from "~/views/pages";
import { enterBarcode } from "~/views/price-check/enterBarcode";
import { confirmAge } from "~/views/product/age/confirmAge";
import { showProductView } from "~/views/product/quick-view/showProductView";
import { showVariants } from "~/views/product/variant/showVariants";
import { openReceipt } from "~/views/receipt/ReceiptDetailView";
import { openScannedReceipt } from "~/views/receipt/scan/ScanReceiptDetailView";
import { openScannedReceipts } from "~/views/receipt/scan/ScanReceiptHistoryView";
import { showIntroduction } from "~/views/receipt/scan/showIntroduction";
import { confirmSkip } from "~/views/sign-in/registerDialogs";
import { showConnectionDialog } from "~/views/start/showConnectionDialog";
import { showReleaseNote } from "~/views/start/showReleaseNote";
import { showRewardCode } from "~/views/voucher/detail/RewardCodeSheet";
import { chooseVouchers, POINTS_RANGE_LIST } from "~/views/voucher/listing/VoucherFilterSheet";
import { showCondition } from "~/views/voucher/VoucherCondition";

/**
 * What the test of all pages opens: each page with what it needs, and whatever else has a function that opens it, such
 * as a dialog or a sheet. What a tap would bring along comes from the sandbox.
 */
export async function findSamples() {
  // Shared by the sign-in pages and by the user made below, so that they all speak of the same
  // number.
  const phoneNumber = "0912345678";
  const username = "zu100001";
  const confirm = true;
  /** Comes in several sizes. */
  const barcode = "8936000062019";
  // This one product serves the cart, the product page, the quick view and the variants. Whoever
  // changes the barcode changes all four.
  const product = await the(ECMRepository.fetchProductDetail(barcode));
  const beer = await the(ECMRepository.fetchProductDetail("8936000023010"));
  // The cart belongs to the running app and is not a copy for the test. It is filled here, before
  // anything opens, so that the cart and checkout pages find something in it. Saving is awaited,
  // so it has ended before the names are handed out.
  const cart = read(ECMProvider);
  cart.addNewProduct(product, 2);
  await cart.saveTemporaryCart();
  const shopVoucher = await theFirst(VoucherRepository.fetchAllVoucher(false));
  // The wallet and the campaigns come wrapped in an answer, so dataOf has to unwrap them before a
  // sample can be picked or checked.
  const coupon = await theFirst(LoyaltyVoucherRepository.getCouponMyWallet().then(dataOf));
  const { pointVouchers } = await the(LoyaltyVoucherRepository.campaignSearch().then(dataOf));
  const voucher = pointVouchers[0];
  const receipt = await theFirst(ReceiptRepository.getReceipt());
  // Nothing is scanned for this: the receipt just fetched lends its number, and the price is fixed
  // at 405,900 whatever that receipt says. It therefore has to come after the receipt.
  const scannedReceipt = readScannedReceipt(new JsonReader({ billId: receipt.receiptNo, price: 405_900 }));
  // Four pages share this one object: the survey, both web views and the PDF preview.
  const web = { title: text("st_news"), url: text("acc_account_terms_service_link") };
  const user = readUserInfo(new JsonReader({ customerID: 1, phone: phoneNumber }));
  // Without "as const", TypeScript would widen cardChoice to number and from to string. It keeps
  // them as the exact values 1 and "account" for the three pages and the one opener that take this
  // object.
  const loginInfo = { user, cardChoice: 1, from: "account" } as const;

  // The mapped type demands an entry for each page name, with arguments that fit that page, so a
  // new page without a sample doesn't compile. The cast to "/home" in prepare relies on this
  // check. The order of the entries is also the order of the visit, with the other openers after
  // them. The awaits between the entries run one after another while the object is being built.
  const pages: { [N in PageName]: Pages[N] } = {
    // Start-up and shell
    "/": {},
    "/home": {},
    "/maintain": {},
    "/welcome": {},
    "/set-translate": {},

    // Stores and price check
    "/my-store": {},
    "/choose-store": {},
    "/choose-store-check-price": { callback: () => {} },
    "/choose-store-on-launch": {},
    "/check-price-intro-view": {},
    "/check-price-scan-view": {},
    "/check-price-result-view": { barcode },
    "/check-price-feedback-view": {},
    "/check-price-takephoto-not-sell-view": { barcode },

    // Product catalogue
    "/ecm-search-product": {},
    "/ecm-product-detail": { product },
    "/favorite-product": {},

    // Cart, checkout and orders
    "/cart": {},
    "/ecm-one-page-checkout-view": {},
    "/ecm-register-suceess-view": { order: 700184 },
    "/ecm-register-error-view": {},
    "/ecm-tracking-order-view": { order: 700184, status: 4 },
    "/ecm-history": {},
    "/exchange-and-return-request": {},

    // Membership, points card and receipts
    "/receipts": {},
    "/scan-receipt-intro": {},
    "/scaning-receipt": {},
    "/most-purchase": {},
    "/account-lumo_history": {},
    "/account-connect": { loginInfo },
    "/account-information": { loginInfo },
    "/verified_email": { loginInfo },
    "/lumo": {},
    "/quill_membership": {},
    "/quill_about": {},
    "/quillone_terms": {},
    "/loyalty_membership": {},
    "/loyalty_my_wallet": {},
    "/loyalty_my_wallet_detail": { coupon },
    "/loyalty_my_wallet_history": {},

    // Vouchers and cash vouchers
    "/voucher_listing": {},
    "/my-voucher": {},
    "/loyalty_voucher_detail": { voucher, fromCollect: false },
    "/loyalty_voucher_info": { voucher: coupon, showqr: true },
    "/loyalty_voucher_checkout": {},
    "/voucher_details": { voucher: shopVoucher },
    "/redeem_cash_coupon": {},
    "/landing_page_voucher": {},

    // Flash sale, stalls and quick commerce
    "/flash_sale_detail_view": {
      flashSaleItem: await the(FlashSaleRepository.findFlashSale(41)),
      flashSaleSliderId: 0,
    },
    "/stall_detail_view": { stall: await the(read(StallProvider).fetchStallDetail(1)) },
    "/quick_ecommerce": {},
    "/quick_ecommerce_cate_detail": {
      category: await the(QuickEcommerceRepository.fetchCateInfoQuickEcommerceCate(12)),
    },
    "/qe_stall_detail_view": { stall: await the(QuickEcommerceRepository.fetchStallInfoQuickEcommerce(1)) },

    // Home, campaigns and content
    "/newsfeed": {},
    "/notification": {},
    "/catalog-detail-view": { catalog: await theFirst(CatalogRepository.getCatalogs()) },
    "/campaign_detail_view": {
      campaign: await the(read(HomePageV2Provider).findCampaign(21)),
      schemeActiveId: 0,
    },
    "/game-rule": {},
    "/game-web-view": { game: await theFirst(read(GameZoneProvider).games.get()) },
    "/survey": web,
    "/moe_card": {},

    // Web pages
    "/web-view": web,
    "/show-web-view": web,
    "/pdf_preview": web,

    // Profile and account settings
    "/account-setting": {},
    "/account_personal": { productDetail: false },
    "/account_share": {},
    "/profile_info": {},
    "/change_phone": { confirm },
    "/change_email": { confirm },
    "/verify_email": { confirm },
    "/update_email": {},
    "/change_security_question": {},
    "/change_pin": {},
    "/app_security": {},
    "/set-notification": {},
    "/account-faq": {},
    "/account-contact": {},
    "/supportpage": {},
    "/termspage": {},
    "/consent_info": { from_view: "account" },
    "/remove-account": {},
    "/remove-account-success": {},
    "/remove-account-done": {},

    // Sign-in and account security
    "/sign_in": {},
    "/sign_in_email": {},
    "/input_pin": { username, phoneNumber },
    "/register_by_otp": { phoneNumber, otpRefText: "K7QX" },
    "/input-phone": { from: "account" },
    "/verified-phone": { from: "account" },
    "/setup_pin": { phoneNumber },
    "/setup_confirm_pin": { firstPIN: "258013" },
    "/setup_security_question": {
      phoneNumber,
      setupPINCode: "258013",
      checkedZuTC: true,
      checkedConsent: true,
      posAccount: false,
    },
    "/recovery_account": { username },
    "/reset_pin": { pinResetRequestCode: "1", username },
  };

  /** Opens something while an order waits for its payment. */
  const whilePaying = async (open: () => Promise<unknown>) => {
    // The order has to be set before the opener runs, as what opens may read it at once. It stays
    // until the opener's promise settles, and is then taken away so that later pages don't find a
    // waiting payment. The function that opens things in inApp.ts doesn't await its openers, so a
    // dialog that stays open here doesn't hold up the test.
    const placed = { id: 700226, total: 505_000, momoDeeplink: "https://zu.test" };
    void read(OpenOrder).set(sentOrder("momo", { state: "unpaid", ...placed }));
    await open();
    void read(OpenOrder).set(undefined);
  };

  // These names share one map with the routes, where an equal name would replace the earlier
  // opener. Routes start with a slash and these don't, which keeps them apart. The names also end
  // up in the reports and as the file names of pictures. Openers are called without arguments, so
  // a function that needs some is wrapped in an arrow function.
  const others: Record<string, () => unknown> = {
    // The route "/home" is already among the pages with no tab given; these four open it again,
    // each on a tab of its own.
    categoryTab: () => navigator.push("/home", { tab: ViewIndex.Category }),
    stallTab: () => navigator.push("/home", { tab: ViewIndex.Stall }),
    notificationTab: () => navigator.push("/home", { tab: ViewIndex.Notification }),
    accountTab: () => navigator.push("/home", { tab: ViewIndex.Account }),
    accountSetting: openAccountSetting,
    accountOfDevelopers: openDevPage,
    // The start lies between the two limits: 1990-05-07 is after 1900-01-01 and before 2020-12-31.
    // Keep it so when changing any of the three.
    chooseDate: () =>
      chooseDate({
        title: text("dob_select"),
        earliest: "1900-01-01",
        latest: "2020-12-31",
        start: "1990-05-07",
      }),
    // The number must be the id of the order that whilePaying sets, 700226.
    checkPayment: () => whilePaying(() => checkPayment(700226)),
    // The same checkout page is also among the pages, but there no waiting order is set for it.
    checkoutOfWaitingOrder: () => whilePaying(() => navigator.push("/ecm-one-page-checkout-view")),
    chooseBank,
    chooseRegion: () => chooseRegion({ level: "province", parent: "" }),
    chooseStoreRegion,
    chooseVouchers: () => chooseVouchers({ choice: {}, ranges: POINTS_RANGE_LIST, newestKey: "newest_add" }),
    confirmAge: () => confirmAge(beer),
    confirmSkip,
    editAddress: () => editAddress(),
    enterBarcode,
    errorDialog: () => errorDialog({ title: text("otp_timeout"), message: text("otp_timeout_content") }),
    // The later properties win over the spread ones, so the state "sent" becomes "likely", and the
    // id and total are those given here. The order is only handed over as an argument and never
    // set as the open order, so there is nothing to clear afterwards.
    isLostOrder: () =>
      isLostOrder({ ...sentOrder("cod", { state: "sent" }), state: "likely", id: 700226, total: 505_000 }),
    openBuyerSheet,
    openFinish: () => openFinish(loginInfo),
    openLumoNumber: () => openLumoNumber({ productDetail: false }),
    openReceipt: () => openReceipt(receipt),
    // Made from the receipt of the entry above, so both show the same receipt number.
    openScannedReceipt: () => openScannedReceipt(scannedReceipt),
    openScannedReceipts,
    scanCard,
    showAddresses,
    showCartSheet,
    showCondition: () => showCondition(voucher),
    showConnectionDialog: () => showConnectionDialog(() => {}),
    showExceptions,
    showIntroduction,
    showProductView: () => showProductView(product, { source: "home" }),
    showReleaseNote,
    showRewardCode: () => showRewardCode(coupon),
    // The provider is made when this opens and not beforehand, so each opening starts with a new
    // one around the shared product.
    showVariants: () => showVariants(new ProductProvider(product), {}),
    wantsAnother,
  };
  return { pages, others };
}

/**
 * Turns a missing sample into an error, so the test stops at the start instead of opening a page
 * with nothing in it. Only null and undefined count as missing; an empty list or a 0 passes. When
 * the request itself fails, its own error goes through unchanged.
 */
async function the<T>(found: Promise<T | null | undefined>): Promise<T> {
  const sample = await found;
  if (sample === undefined || sample === null) throw new Error("The sandbox hasn't got a sample");
  return sample;
}

/**
 * A missing list and an empty one both end in the error above: [] has no element 0, so undefined
 * is passed on. Of [a, b] it gives a. As a constant it exists only once the module has been
 * evaluated, which is enough because findSamples is called later.
 */
const theFirst = <T>(found: Promise<T[] | undefined>): Promise<T> => the(found.then(list => list?.[0]));
