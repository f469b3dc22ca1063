/** What is so on purpose. */
const intended = ["/pdf_preview: blank"];

/** What is still to be mended: "page: rule". The test fails until what is mended has left the list. */
const waiting = [
  "/loyalty_my_wallet: heading-order",
  "/loyalty_my_wallet_history: heading-order",
  "/redeem_cash_coupon: wider than the screen",
];

export const knownFaults = [...intended, ...waiting];
