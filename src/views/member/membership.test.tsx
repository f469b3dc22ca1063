/*
 * Runs the pages of the points programme in a browser against the sandbox. Each test starts the
 * app for a member or a guest, and most then open a plain page first and push the page under test
 * onto it, so that going back has somewhere to land. What happened is read from the page, from the
 * navigator's stack and from the requests that the sandbox has recorded.
 */
import { Capacitor } from "@capacitor/core";
import { PrivacyScreen } from "@capacitor/privacy-screen";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { openPage } from "~/testing/openPage";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

const MEMBER = "0912345678";
const CARD = "8800001000017";

test("the card shows its code, and nobody can take a picture of it while it is open", async () => {
  await startApp({ member: MEMBER });
  await openPage("/termspage");
  // Who asks for a plug-in while it is being loaded gets another one.
  expect(await PrivacyScreen.isEnabled()).toEqual({ enabled: false });
  // Comes after the start and the first page, so only what asks from here on is told that it runs
  // on a phone.
  vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  void navigator.push("/quill_membership");
  await expect.element(page.getByRole("img", { name: CARD }).first()).toBeVisible();
  await expect.poll(() => PrivacyScreen.isEnabled()).toEqual({ enabled: true });

  // The card is already visible here, so the balance is missing because it is hidden, not because
  // the page is still loading.
  await expect.element(page.getByText("125,400")).not.toBeInTheDocument();
  await page.getByRole("button", { name: "Hiện điểm" }).click();
  await expect.element(page.getByText("125,400")).toBeVisible();
  navigator.back();
  await expect.poll(() => PrivacyScreen.isEnabled()).toEqual({ enabled: false });
});

test("a member without a card number reads why there is no code, and has one as soon as the number is there", async () => {
  await startApp({ member: MEMBER });
  const member = GlobalConfig.userInfoLoyalty as UserInfoLoyalty;
  // Puts a changed copy in place, so `member` keeps the values that the lines below read.
  runInAction(() => (GlobalConfig.userInfoLoyalty = { ...member, cardNumber: undefined }));
  const { phone, customerId } = member;
  const data = { phone, customerIdApp: customerId, b2b: {} };
  const body = { message: { data, succeeded: true, statusCode: 200 } };
  // A successful answer, but also without a card number: a refresh of the profile can't bring the
  // number back while the first page is open.
  await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 200, body });
  await openPage("/termspage");
  void navigator.push("/lumo");
  await expect.element(page.getByText(/chưa có số thẻ/)).toBeVisible();
  navigator.back();
  void navigator.push("/lumo");
  await expect.element(page.getByRole("img", { name: CARD }).first()).toBeVisible();
});

// The columns after the name are the store, the failure of the balance request if there is one,
// and the page that is on top at the end.
test.each([
  ["stays open without a balance", 10, { status: 500 }, "/lumo"],
  ["closes where the programme doesn't take it", 9, undefined, "/termspage"],
])("the card %s", async (_, store, failure, left) => {
  await startApp({ member: MEMBER, store });
  await openPage("/termspage");
  const balance = "/api/loyalty/get-point/balance";
  if (failure) await sandbox.fail({ path: balance, ...failure });
  // Drops what the start and the first page asked for, so the poll below waits for a request that
  // the card page makes.
  await sandbox.forgetRequests();
  void navigator.push("/lumo");
  await expect.poll(() => sandbox.requests(balance)).not.toEqual([]);
  if (!failure) {
    await expect.element(page.getByText("chưa tham gia chương trình thành viên")).toBeVisible();
    // The card page stays underneath until the message is confirmed.
    expect(navigator.pageName).toBe("/lumo");
    await page.getByRole("button", { name: "Đồng ý" }).click();
  }
  // Length and name are compared together: 2 pages with the card on top, or 1 when only the first
  // page is left.
  await expect.poll(() => [navigator.stack.length, navigator.pageName]).toEqual([failure ? 2 : 1, left]);
});

test("a guest who reads of the programme can register, or go back to where they were", async () => {
  await startApp();
  await openPage("/termspage");
  void navigator.push("/quill_about");
  await page.getByRole("button", { name: "Đăng ký" }).click();
  await page.getByRole("button", { name: "Bỏ qua" }).click();
  // Both the registration and the page about the programme are gone, not just the one on top.
  await expect.poll(() => navigator.stack.map(({ name }) => name)).toEqual(["/termspage"]);
});

test("the terms of the programme come from its web site", async () => {
  await startApp();
  await openPage("/quillone_terms");
  const site = page.getByTitle("Điều khoản Quill One");
  await expect.element(site).toHaveAttribute("src", expect.stringMatching(/quill_TnC_vi\.html$/));
  await expect.poll(() => sandbox.requests("/files/quill/")).toHaveLength(1);
});
