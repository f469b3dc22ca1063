/*
 * Runs the requests behind the account's pages against the sandbox: first in a row with its own
 * answers, then one by one with an answer set by `sandbox.fail`. Both ways go through one table of
 * calls keyed by path, so a path names the request to make as well as the one to disturb. The app
 * is started anew for a signed-in member before each test. The last two tests need no request and
 * hand JSON straight to the readers.
 */
import { beforeEach, expect, test } from "vitest";
import { JsonReader } from "~/core/JsonReader";
import { readAccountInfoModel } from "~/model/account/AccountInfoModel";
import { readUserInfo } from "~/model/account/UserInfo";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { ScanReceiptRepo } from "../receipt/ScanReceiptRepo";
import { LumoRepository } from "../sign-in/LumoRepository";
import { AccountRepository } from "./AccountRepository";

/** A member who has never ordered. */
const phone = "0356789012";
const feedback = { type: 2, message: "Mở cửa sớm hơn", phone, email: "han@my-zu.example", name: "Gia Hân" };
const settings = { notification: 1, SMSMkt: 0, emailMkt: 1, notiCoupon: 1, notiGame: 1, notiNews: 1 };
/**
 * A record that can be read. It has no address, and serves below as a refusal's message and, with
 * one field less, as a record that is turned down.
 */
const holder = {
  customerId: 7,
  createdAt: "2023-03-01 09:00:00",
  firstname: "Hân",
  lastname: "Đặng",
  gender: 0,
  date: "19",
  month: "07",
  year: "2003",
  email: "",
  phone,
  isFullInfo: 1,
};
/**
 * The parts of the birthday go out as numbers, but the year is expected back as the text "2003".
 */
const information = { ...holder, date: 19, month: 7, year: 2003, address: "5 Lê Lợi" };

beforeEach(() => startApp({ member: phone }));

/**
 * The keys have no leading slash, even where the repository's own path has one, because "/api/" is
 * put before them for the sandbox. Calls that need arguments are wrapped, so that each entry can
 * be called with none.
 */
const requests = {
  "login/getInformation": () => AccountRepository.getFullInformation(phone),
  "login/update-information": () => AccountRepository.collectInformation(information),
  "index/feedback": () => AccountRepository.sendContact(feedback),
  "index/getSetting": AccountRepository.getSettingNotifications,
  "index/updateSetting": () => AccountRepository.updateSettingNotifications({ language: "vi", ...settings }),
  "card/getLumoPoint": AccountRepository.getLumoPoint,
  "qrcode/billcheck": ScanReceiptRepo.checkScanReceiptStatus,
  "voucher/check-new-customer-add-voucher": LumoRepository.checkMappingVoucherIfNewAccount,
};
type Path = keyof typeof requests;

test("the back end takes what the account's pages send it", async () => {
  // Goes before the reading: the address expected there is the one that this stores.
  expect(await requests["login/update-information"]()).toBe(true);
  expect(await requests["login/getInformation"]()).toMatchObject({ year: "2003", address: "5 Lê Lợi" });
  expect(await requests["index/feedback"]()).toBe(true);
  expect(await requests["index/updateSetting"]()).toBe(true);
  // Reads back what was just stored: 1 has become true and 0 false.
  expect(await requests["index/getSetting"]()).toMatchObject({ notification: true, SMSMkt: false });
  expect(await requests["qrcode/billcheck"]()).toBe(true);
  expect(await requests["voucher/check-new-customer-add-voucher"]()).toBe(true);
  // Another member from here on. This one has a balance, and the check for a new customer, true
  // for the first member, gives false.
  await startApp({ member: "0912345678" });
  expect(await requests["card/getLumoPoint"]()).toBe(2350);
  expect(await requests["voucher/check-new-customer-add-voucher"]()).toBe(false);
});

const success = (message: unknown) => ({ status: 200, body: { status: "success", message } });
/**
 * Carries a whole record on purpose: if the reading gave undefined merely for want of data, a
 * "fail" that is overlooked would go unnoticed.
 */
const refusal = { status: 200, body: { status: "fail", message: holder } };
/**
 * Takes out `createdAt` alone, so one missing field is enough for the record to count as none.
 */
const { createdAt, ...incomplete } = holder;

// Each row has the path, what is odd about the answer, the answer, and what the caller gets.
// Undefined means that nothing could be read, false that a change wasn't taken. The receipt check
// knows both: the text "1" in place of the number gives false, an HTTP status of 500 gives
// undefined even with the right body. A balance is less strict, and "120" is read as 120.
test.each<[Path, string, { status: number; body?: object }, unknown]>([
  ["login/getInformation", "an empty record", success({}), undefined],
  ["login/getInformation", "half a record", success(incomplete), undefined],
  ["login/getInformation", "a refusal", refusal, undefined],
  ["login/update-information", "a refusal", refusal, false],
  ["index/feedback", "another HTTP status", { status: 201, body: { status: "success" } }, false],
  ["index/getSetting", "a number for a text", success({ notification: 1 }), { notification: false }],
  ["index/getSetting", "no record", success("none"), undefined],
  ["index/updateSetting", "a fault", { status: 500 }, false],
  ["card/getLumoPoint", "a text", success({ amount: "120" }), 120],
  ["card/getLumoPoint", "no balance", success({}), undefined],
  ["qrcode/billcheck", "a text for a number", { status: 200, body: { status: "1" } }, false],
  ["qrcode/billcheck", "a fault", { status: 500, body: { status: 1 } }, undefined],
  ["voucher/check-new-customer-add-voucher", "a fault", { status: 500 }, false],
])("%s answers with %s", async (path, _, answer, outcome) => {
  await sandbox.fail({ path: `/api/${path}`, ...answer });
  const got = await requests[path]();
  // A row names just the fields of a record that matter to it. Plain outcomes such as 120, false
  // or undefined must match exactly.
  expect(got).toEqual(outcome && typeof outcome === "object" ? expect.objectContaining(outcome) : outcome);
});

// An empty customer shows the defaults. A birthday loses its time of day: "1990-05-07 00:00:00"
// becomes "1990-05-07". Having a card number depends on the finished flow as well: with 0 the
// physical card "88" doesn't count, with 1 the virtual card "88" does.
test.each<[object, object]>([
  [{}, { gender: 1, birthAt: "1970-01-01", hasCardNumber: false }],
  [{ birth_at: "1990-05-07 00:00:00" }, { birthAt: "1990-05-07" }],
  [{ finished_mobile_login_flow: 0, physical_card: "88" }, { hasCardNumber: false }],
  [{ finished_mobile_login_flow: 1, physical_card: "", virtual_card: "88" }, { hasCardNumber: false }],
  [{ finished_mobile_login_flow: 1, virtual_card: "88" }, { hasCardNumber: true }],
])("a customer %j is read as %j", (json, customer) => {
  expect(readUserInfo(new JsonReader(json))).toMatchObject(customer);
});

test("what stands in the way of a card's holder is told by its field", () => {
  const answer = { APIVer: 2, status: "error", message: { telInput: "0912345678" } };
  expect(readAccountInfoModel(new JsonReader(answer))).toMatchObject({
    status: "error",
    message: { telInput: "0912345678", emailInput: undefined },
  });
});
