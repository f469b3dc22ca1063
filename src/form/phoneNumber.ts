/** A mobile number of Vietnam. The 0 in front of it may be missing. */
export function isPhoneNumber(text: string): boolean {
  return /^0?[35789]\d{8}$/.test(text);
}

/** The digits of a number while it is typed. One that was copied may come with blanks, or with +84 for the 0. */
export function phoneDigits(typed: string): string {
  const copied = typed.replace(/[^\d+]/g, "").replace(/^(\+84|(00)?84(?=\d{9}))0?/, "0");
  return copied.replace(/\D/g, "").slice(0, 10);
}
