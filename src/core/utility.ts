import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { textToBytes } from "./bytes";

/** True for nothing, a blank text, an empty list and an empty object. */
export function isNullOrEmpty(value: unknown): value is undefined | null | "" {
  if (value === undefined || value === null) return true;
  if (typeof value === "string") return value.trim() === "";
  if (Array.isArray(value)) return value.length === 0;
  if (value instanceof Map || value instanceof Set) return value.size === 0;
  return Object.getPrototypeOf(value) === Object.prototype && Object.keys(value).length === 0;
}

/** The whole number that a text holds; nothing where it holds anything else. */
export function wholeNumber(text: string): number | undefined {
  return /^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : undefined;
}

const EMAIL =
  /^(([^<>()[\]\\.,!@#$%^&?/*{||`~=;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export function isValidEmail(text: string): boolean {
  return EMAIL.test(text);
}

export function isContentHtml(text: string): boolean {
  return /<[^>]*>/.test(text);
}

export function isServiceTemporarilyUnavailable(text: string): boolean {
  return text.includes(">503 Service Temporarily Unavailable<");
}

/** Whether a PIN is too easy: all digits the same, or each one up or one down from the last. */
export function isConsecutiveOrRepeating(pin: string): boolean {
  const digits = [...pin].map(character => {
    if (!/^\d$/.test(character)) throw new TypeError("not a digit");
    return Number(character);
  });
  return [0, 1, -1].some(step => digits.every((digit, i) => i === 0 || digit === digits[i - 1] + step));
}

const ACCENTS: [RegExp, string][] = [
  [/[àáạảãâầấậẩẫăằắặẳẵ]/g, "a"],
  [/[èéẹẻẽêềếệểễ]/g, "e"],
  [/[ìíịỉĩ]/g, "i"],
  [/[òóọỏõôồốộổỗơờớợởỡ]/g, "o"],
  [/[ùúụủũưừứựửữ]/g, "u"],
  [/[ỳýỵỷỹ]/g, "y"],
  [/đ/g, "d"],
];

/** Vietnamese in small letters without its accents. No search of the app needs it yet. */
export function convertToNonAccentVietnames(text: string): string {
  return ACCENTS.reduce((plain, [letters, base]) => plain.replace(letters, base), text.trim().toLowerCase());
}

export function replaceWhitespacesUsingRegex(text: string): string {
  return text.trim() === "" ? "" : text.replace(/\s+/g, " ");
}

/** The first letter large, the rest as it is. */
export function inCaps(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

export function capitalizeFirstOfEach(text: string): string {
  return text.trim().split(" ").map(inCaps).join(" ");
}

/** The elements of a list of texts; an empty list for anything else. */
export function parseListString(value: unknown): string[] {
  if (!Array.isArray(value)) return [];
  if (value.some(element => typeof element !== "string")) throw new TypeError("not a list of texts");
  return value;
}

/** The MD5 digest of a text, as 32 hexadecimal digits. */
export function hashString(text: string): string {
  return bytesToHex(md5(textToBytes(text)));
}

/** To one decimal place, halves away from zero. */
export function roundDouble(number: number): number {
  return (Math.sign(number) * Math.round(Math.abs(number) * 10)) / 10;
}

/** A colour of the back end as one of the page; the theme's primary colour where it is none. */
export function hex2Color(text: string | undefined): string {
  return text && /^#[0-9a-f]{6}$/i.test(text) ? text : "var(--primary)";
}

/** The colour of a text that can be read on a colour ("#RRGGBB"): white or the app's own. None on another colour. */
export function textOn(color: string | undefined): string | undefined {
  if (!color || !/^#[0-9a-f]{6}$/i.test(color)) return undefined;
  const [red, green, blue] = [1, 3, 5].map(at => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue < HALF_BRIGHT ? "#fff" : "var(--text)";
}

/** The brightness from which dark texts stand out more than white ones. */
const HALF_BRIGHT = 0.24;

/** A colour ("#RRGGBB") made darker by a percentage. No page needs it yet. */
export function darken(color: string, percent: number): string {
  const channels = color.match(/[0-9a-f]{2}/gi) ?? [];
  const darker = channels.map(channel => Math.round(Number.parseInt(channel, 16) * (1 - percent / 100)));
  return `#${darker.map(channel => channel.toString(16).padStart(2, "0")).join("")}`;
}
