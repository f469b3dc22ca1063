/*
 * Tests AppsflyerProvider with the snack bar and the back end's call mocked, and the attribution
 * service spied on where it has to answer or fail. Constructing a provider already starts the
 * service and asks for its id, so who is signed in, and a failing id, must be set up before that.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { AppInfo } from "~/model/start/AppInfo";

/**
 * `vi.mock` is moved above the imports, so the functions that it uses have to be hoisted as well.
 */
const { validateClickedInviteLink, showFlushbar } = vi.hoisted(() => ({
  validateClickedInviteLink: vi.fn(),
  showFlushbar: vi.fn(),
}));
vi.mock("~/ui/message/AppSnackBar", () => ({ AppSnackBar: { showFlushbar } }));
vi.mock("~/repository/game/validateClickedInviteLink", () => ({ validateClickedInviteLink }));

import { GlobalConfig } from "~/core/GlobalConfig";
import { told } from "~/platform/__mocks__/service";
import { attribution } from "~/platform/attribution";
import { AppsflyerProvider } from "./AppsflyerProvider";

/**
 * No argument means nobody is signed in; an empty text is a member whose phone is missing. The
 * provider treats the two differently.
 */
const signIn = (phone?: string) => {
  GlobalConfig.userInfoLoyalty = phone === undefined ? undefined : ({ phone } as UserInfoLoyalty);
};

beforeEach(() => {
  signIn();
});

test("only a signed-in member is named to the service", () => {
  new AppsflyerProvider();
  signIn("0912345678");
  new AppsflyerProvider();
  // Holds without waiting, because the constructor gets as far as naming the member before its
  // first pause.
  expect(told("setCustomerUserId")).toEqual([{ id: "0912345678" }]);
});

test("an invite link shows its title, and stays when no new one can be made", async () => {
  const preview = { title: "Zu! & bạn", description: "Quà", thumbnail: "https://zu.test/a.png" };
  GlobalConfig.appInfo = { inviteConfig: { campaign: "tet", ...preview } } as AppInfo;
  const provider = new AppsflyerProvider();
  // The first link already carries an encoded `pid`, which must come out unchanged. The second
  // call fails and must leave the first link in place.
  vi.spyOn(attribution, "generateInviteLink")
    .mockResolvedValueOnce("https://go.test/zuzu?pid=M%E1%BB%9Di")
    .mockRejectedValueOnce(new Error("off"));

  await provider.generateInviteLink();
  await provider.generateInviteLink();
  expect(provider.inviteLink).toBe(
    "https://go.test/zuzu?pid=M%E1%BB%9Di&af_og_title=Zu!%20%26%20b%E1%BA%A1n&af_og_description=Qu%C3%A0&af_og_image=https%3A%2F%2Fzu.test%2Fa.png",
  );
});

test("a member is told when the service doesn't know the installation", async () => {
  // The one refusal is used up by the constructor's own request, which leaves `appsFlyerUID` empty
  // when the link is made.
  vi.spyOn(attribution, "getUID").mockRejectedValueOnce(new Error("off"));
  await new AppsflyerProvider().generateInviteLink();
  expect(showFlushbar).toHaveBeenCalledTimes(1);
});

// Only an empty phone holds the report back. With nobody signed in the phone is undefined, and the
// link is still reported.
test.each([
  ["nobody", undefined, true],
  ["a member without a phone", "", false],
  ["a member", "0912345678", true],
])("a link shared by %s", async (_, phone, isReported) => {
  signIn(phone);
  await new AppsflyerProvider().validateClickedInviteLink();
  expect(validateClickedInviteLink).toHaveBeenCalledTimes(isReported ? 1 : 0);
});
