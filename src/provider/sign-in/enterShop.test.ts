/*
 * Checks where a guest ends up after signing in, skipping the sign-in or leaving it, by the names
 * on the navigator's stack. The navigator and the global state are shared, so each test starts
 * again without a member, at /home on tab 3. Signing in is played by setting a member and then
 * calling enterShop.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { navigator } from "~/ui/navigator/Navigator";
import { leaveSignIn, openSignIn } from "~/ui/openSignIn";
import { NavigationProvider } from "../home/NavigationProvider";
import { enterShop } from "./enterShop";
import { returnToSignIn } from "./resetPin";

navigator.install({
  "/my-voucher": {
    page: async () => () => null,
    // Asked again after the sign-in, this lets the same entry show its own page. The entry keeps
    // its name on the stack meanwhile.
    instead: () => (GlobalConfig.isLogin ? undefined : "/sign_in"),
  },
});
const names = () => navigator.stack.map(({ name }) => name);

beforeEach(() => {
  runInAction(() => {
    GlobalConfig.userInfoLoyalty = undefined;
    navigator.entries = [];
  });
  void navigator.push("/home");
  read(NavigationProvider).switchTo(3);
});

/** Types the PIN, whichever way the guest came to it. */
function signIn() {
  void navigator.push("/input_pin", {});
  // The member has to be there first, so that enterShop finds somebody signed in.
  runInAction(() => (GlobalConfig.userInfoLoyalty = { phone: "0912345678" } as UserInfoLoyalty));
  enterShop();
}

const wanted = () => void navigator.push("/voucher_listing");

const toReceipts = () => navigator.push("/receipts");
const toPoints = () => navigator.push("/my-voucher", { tab: "points" });

// The steps run in order as a guest. In the second row the later call decides, so its wish
// replaces the empty one.
test.each<[string, (() => unknown)[], string[]]>([
  ["what they wanted", [() => openSignIn(wanted)], ["/home", "/voucher_listing"]],
  ["what they wanted last", [() => openSignIn(), () => openSignIn(wanted)], ["/home", "/voucher_listing"]],
  ["the page for members", [toPoints], ["/home", "/my-voucher"]],
  ["the page that they left", [toReceipts, () => openSignIn()], ["/home", "/receipts"]],
  ["the tab that they left", [() => openSignIn()], ["/home"]],
])("after the sign-in, a guest comes to %s", (_, steps, expected) => {
  const [home] = navigator.stack;
  for (const step of steps) void step();
  const { argument } = navigator.page ?? {};
  signIn();
  expect(names()).toEqual(expected);
  // The very same entry must survive; a fresh one named /home would fail here.
  expect(navigator.stack[0]).toBe(home);
  if (steps[0] === toPoints) expect(navigator.page?.argument).toBe(argument);
});

test("who skips the sign-in is back where they were, however far they had come", () => {
  void toReceipts();
  openSignIn();
  void navigator.push("/sign_in_email");
  void navigator.push("/sign_in");
  // Drops all the sign-in pages at once, not just the top one.
  expect(leaveSignIn()).toBe(true);
  expect(names()).toEqual(["/home", "/receipts"]);
  void navigator.replaceAll("/sign_in");
  // With the sign-in alone on the stack there is nothing to go back to.
  expect(leaveSignIn()).toBe(false);
});

test("who leaves the sign-in, and signs in later, comes home", () => {
  openSignIn(wanted);
  // Going back gives up the wish too: the later sign-in ends at /home, not at /voucher_listing.
  navigator.back();
  void navigator.push("/sign_in");
  signIn();
  expect(names()).toEqual(["/home"]);
});

test("a new PIN leads back to the sign-in, and what was wanted stays", async () => {
  void navigator.push("/my-voucher");
  void navigator.push("/recovery_account");
  await returnToSignIn();
  // The recovery page is gone, while the page for members still waits beneath the sign-in.
  expect(names()).toEqual(["/home", "/my-voucher"]);
  signIn();
  expect(names()).toEqual(["/home", "/my-voucher"]);
});
