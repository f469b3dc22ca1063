/** Separates the thousands of an amount: 1,234,567. */
export const ThousandsFormatter = {
  /** Takes only the digits of the text. */
  format(text: string): string {
    const digits = text.replace(/\D/g, "");
    return digits && BigInt(digits).toLocaleString("en-US");
  },

  /**
   * Formats what an input holds after an edit, for its `onChange`. The caret stays in front of the digits that it
   * was in front of.
   */
  formatEditUpdate(input: HTMLInputElement): string {
    const caret = input.selectionStart ?? input.value.length;
    const digitsBehind = input.value.slice(caret).replace(/\D/g, "").length;
    input.value = ThousandsFormatter.format(input.value);
    const place = placeBefore(input.value, digitsBehind);
    input.setSelectionRange(place, place);
    return input.value;
  },
};

/** The place in an amount that has a number of digits behind it. A digit stands before it, which can be taken away. */
function placeBefore(amount: string, digits: number): number {
  let place = amount.length;
  for (let left = digits; place > 0 && (left > 0 || amount[place - 1] === ","); place--) {
    if (amount[place - 1] !== ",") left--;
  }
  return place;
}
