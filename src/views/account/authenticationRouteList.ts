/** The pages that a guest can't use, by their names without slashes. Links to them lead to the sign-in first. */
export const authenticationRouteList = [
  "quill_membership",
  "change_pin",
  "change_email",
  "update_email",
  "change_phone",
  "verify_email",
  "ecm-history",
  "receipts",
  "favorite-product",
  "change_recovery_question",
  "change_security_question",
];
