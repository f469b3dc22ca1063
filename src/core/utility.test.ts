/*
 * Checks the text, PIN, number and colour helpers with one table and one shared assertion. The
 * helpers run while the table is being built, so one that throws stops the file before its tests
 * are registered.
 */
import { expect, test } from "vitest";
import * as utility from "./utility";

const { isNullOrEmpty, isValidEmail, isConsecutiveOrRepeating } = utility;

// Each row holds a title, the computed result and the expected one. Rounding -1.25 takes 12.5 up
// to 13 and then restores the sign; rounding -12.5 directly would give -1.2. The PIN 678901 passes
// because 0 is not 9 + 1. The red's weighted brightness is about 0.19, below the 0.24 limit, hence
// white text.
test.each<[string, unknown, unknown]>([
  ["blanks are empty", isNullOrEmpty("   "), true],
  ["zero is a value", isNullOrEmpty(0), false],
  ["false is a value", isNullOrEmpty(false), false],
  ["an object without keys is empty", isNullOrEmpty({}), true],
  ["a record is none", isNullOrEmpty(new Date()), false],
  ["an address", isValidEmail("thu-ha.le@zu.com.vn"), true],
  ["an address with a note of its owner", isValidEmail("thuha+zu@my-zu.example"), true],
  ["an address with a sign that mail servers refuse", isValidEmail("thu!ha@zu.vn"), false],
  ["an address within a text", isValidEmail("to a@zu.vn"), false],
  ["a PIN of one digit", isConsecutiveOrRepeating("777777"), true],
  ["a rising PIN", isConsecutiveOrRepeating("123456"), true],
  ["a falling PIN", isConsecutiveOrRepeating("987654"), true],
  ["a rising PIN that passes nine", isConsecutiveOrRepeating("678901"), false],
  ["a PIN with one digit off", isConsecutiveOrRepeating("123457"), false],
  ["Vietnamese without accents", utility.convertToNonAccentVietnames(" Zu! Đà Nẵng "), "zu! da nang"],
  ["white space", utility.replaceWhitespacesUsingRegex("  a\n b "), " a b "],
  ["a digest", utility.hashString("abc"), "900150983cd24fb0d6963f7d28e17f72"],
  ["a darker colour", utility.darken("#102030", 50), "#081018"],
  ["a text on the brand's red", utility.textOn("#ed1c24"), "#fff"],
  ["a text on yellow", utility.textOn("#ffe066"), "var(--text)"],
  ["a text on a colour of the theme", utility.textOn("var(--primary)"), undefined],
  ["half away from zero", utility.roundDouble(-1.25), -1.3],
  ["a colour", utility.hex2Color("#1CAC32"), "#1CAC32"],
  ["no colour", utility.hex2Color("1CAC32"), "var(--primary)"],
])("%s", (_, actual, expected) => expect(actual).toEqual(expected));
