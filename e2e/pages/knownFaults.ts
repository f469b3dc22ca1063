/** What is so on purpose. The test fails until what is mended has left the list. */
export const knownFaults = [
  "/pdf_preview: blank",
  // For the first second, nobody orders with a second tap.
  "/ecm-one-page-checkout-view: can't be tapped",
  "checkoutOfWaitingOrder: can't be tapped",
];
