/*
 * Checks that a receipt's code is recognised by its five keys, whatever stands before the query,
 * and that a text lacking one gives undefined.
 */
import { expect, test } from "vitest";
import { readReceiptCode } from "./receiptCode";

/**
 * URLSearchParams decodes %2D to "-" and + to a space, hence "14 07" below.
 */
const QUERY = "lretailstoreID=1101&lworkstationmbr=7&ltanmbr=384512&szdate=2024%2D03%2D05&sztime=14+07";
const code = {
  lretailstoreID: "1101",
  lworkstationmbr: "7",
  ltanmbr: "384512",
  szdate: "2024-03-05",
  sztime: "14 07",
};

// Of two sztime values the last one wins.
test.each([
  ["an address with more in it", `https://zu.example/bill?more=1&${QUERY}#end`, code],
  ["no host, and a key twice", `?sztime=1&${QUERY}`, code],
  ["a key without a value", `bill?${QUERY.replace("=7", "")}`, { ...code, lworkstationmbr: "" }],
  ["a key less", `bill?${QUERY.replace("ltanmbr", "tan")}`, undefined],
  ["a key in small letters", `bill?${QUERY.replace("lretailstoreID", "lretailstoreid")}`, undefined],
  ["a product's barcode", "8936000011017", undefined],
  ["nothing", " ", undefined],
])("the code of a receipt: %s", (_, text, expected) => {
  expect(readReceiptCode(text)).toEqual(expected);
});
