import { GlobalConfig } from "~/core/GlobalConfig";

/** How the app writes amounts, distances and phone numbers. */

/**
 * An amount with its thousands separated: 1,234,567. The currency sign is the caller's. The phone's own formats would
 * hold up the first page, since they take their time to load.
 */
export function formatPrice(price: number | string): string {
  if (price === "") return "";
  const number = typeof price === "number" ? price : Number(price);
  if (typeof price === "string" && !/^[+-]?\d+$/.test(price.trim())) throw new TypeError("not an integer");
  return `${Math.round(number)}`.replace(/\B(?=(\d{3})+$)/g, ",");
}

/** A sum of money: 69,000đ. */
export function dong(amount: number): string {
  return `${formatPrice(amount)}đ`;
}

/** A number of points: 18,000 điểm in Vietnamese, 18,000 points in English. */
export function pointsOf(points: number): string {
  const unit = { vi: "điểm", en: points === 1 ? "point" : "points" };
  return `${formatPrice(points)} ${unit[GlobalConfig.languageCode === "en" ? "en" : "vi"]}`;
}

/** A price that is still secret: its first digit, the others masked. */
export function generateQuestionPrice(price: number, mask = "x"): string {
  const [first, ...others] = formatPrice(price);
  return `${first}${others.map(character => (character === "," ? "," : mask)).join("")}đ`;
}

/** A distance in kilometres: 1,150.9 km. Where metres matter, it has two decimals. */
export function formatDistance(kilometres: number, decimals = 1): string {
  return `${formatDecimal(kilometres, decimals)} km`;
}

/** The same without its unit, for texts that name that themselves. */
export function formatDecimal(number: number, decimals: number): string {
  return number.toLocaleString("en-US", { maximumFractionDigits: decimals });
}

/** A ten-digit number in groups of four, three and three. */
export function formatPhone(phone: string): string | undefined {
  if (phone.length !== 10) return undefined;
  return `${phone.slice(0, 4)} ${phone.slice(4, 7)} ${phone.slice(7)}`;
}
