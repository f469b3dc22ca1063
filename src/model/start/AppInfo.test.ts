/*
 * Feeds small configurations to readAppInfo to pin down which odd values are tolerated and which
 * make the whole read throw.
 */
import { expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { createConfiguration } from "../../../sandbox/start/remoteConfiguration";
import { getPaymentId, readAppInfo } from "./AppInfo";

/**
 * These two keys are read without a fallback, so every case needs them; the spread comes last so
 * that a case can override them.
 */
const read = (keys: object) => readAppInfo(new JsonReader({ surveys: "", order_store_id: {}, ...keys }));

test("what the back end sends can be read, and little of it is required", () => {
  expect(readAppInfo(new JsonReader(createConfiguration("vi"))).orderStores.length).toBeGreaterThan(0);
  // releaseNoteKey falls back to settings.version without its dots, so this value changes with the
  // app's version.
  expect(read({})).toMatchObject({
    releaseNoteKey: "236",
    flashSaleSecretPrice: "x",
    paymentTypes: [],
    tokenValid: false,
  });
});

// A store id that is no whole number becomes 0, as x does here.
test.each([
  [{ maintain: "1" }, { maintainMode: 1 }],
  [{ tracing: "true" }, { tracing: true }],
  [{ tracing: true }, { tracing: false }],
  [{ token_valid: "true" }, { tokenValid: false }],
  [{ surveys: "no list" }, { surveys: [] }],
  [{ vnpay_note: "" }, { vnPayNote: undefined }],
  [{ order_store_id: { 12: "Zu!", x: "?" } }, { orderStores: [12, 0] }],
  [{ order_payment: { 1: "cod", 2: "vnpay" } }, { paymentVnpayStatus: 1, paymentVnpayQrStatus: 0 }],
])("%j reads as %j", (keys, expected) => expect(read(keys)).toMatchObject(expected));

// { 12: 12 } throws although the store's name is dropped, because orderStores still reads it as
// text. An empty floating_button_config goes straight to the JSON parser, whereas an empty note is
// caught before.
test.each([
  { maintain: 1.5 },
  { maintain: "yes" },
  { force_update: true },
  { maintain_title: 5 },
  { surveys: null },
  { order_store_id: null },
  { order_store_id: { 12: 12 } },
  { floating_button_config: "" },
  { floating_button_config: '{"visible":1}' },
])("%j makes the whole configuration unreadable", keys => expect(() => read(keys)).toThrow());

test("a way to pay is known by its name", () => {
  const info = read({ order_payment: { 1: "cod", 2: "vnpay" } });
  expect([getPaymentId(info, "vnpay"), getPaymentId(info, "momo")]).toEqual([2, 0]);
});
