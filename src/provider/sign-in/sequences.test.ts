/*
 * Checks what happens around signing in and out: which data the features load, what the push,
 * engagement and analytics services are told, and what is left in memory and storage. The back end
 * is the sandbox, while calls to services land in the tell mock. Most sequences go on after their
 * function has returned, so results are polled for rather than read at once. Tests arrange
 * failures, delays or expired tokens first and then look at requests, providers and stored keys.
 * Refused tokens reach the app through the listener that is registered once for the file.
 */
import { runInAction } from "mobx";
import { beforeEach, expect, test, vi } from "vitest";

vi.mock("~/platform/location", () => ({ isLocationAllowed: async () => false }));
// Resolves at once, so that whatever waits for the first page goes on although no page is drawn
// here.
vi.mock("../start/firstPageShown", () => ({ firstPageFilled: async () => {} }));

import { dataOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { readUserInfo } from "~/model/account/UserInfo";
import { stored } from "~/platform/__mocks__/preferences";
import { tell, told } from "~/platform/__mocks__/service";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";
import { CardRepository } from "~/repository/member/CardRepository";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { savedMember } from "~/repository/member/savedMember";
import { ECMHistoryRepository } from "~/repository/order/ECMHistoryRepository";
import { ReturnRepository } from "~/repository/order/ReturnRepository";
import { FavoriteRepository } from "~/repository/product/FavoriteRepository";
import { ReceiptRepository } from "~/repository/receipt/ReceiptRepository";
import { ScanReceiptRepo } from "~/repository/receipt/ScanReceiptRepo";
import { LumoRepository } from "~/repository/sign-in/LumoRepository";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";
import { AddressProvider } from "../address/AddressProvider";
import { CardHolderForm } from "../member/CardHolderForm";
import { CardProvider } from "../member/CardProvider";
import { GetLumoPointProvider } from "../member/GetLumoPointProvider";
import { GetPointProvider } from "../member/GetPointProvider";
import { registerCardHolder } from "../member/registerCardHolder";
import { NotificationProvider } from "../notification/NotificationProvider";
import { ReceiptProvider } from "../receipt/ReceiptProvider";
import { syncMember } from "../start/syncMember";
import { listenForSignOut } from "./forcedSignOut";
import { onConnectLumoFinish } from "./onConnectLumoFinish";
import { onLoginComplete } from "./onLoginComplete";
import { onLoginFinish } from "./onLoginFinish";
import { onLogoutFinish } from "./onLogoutFinish";
import { signOut } from "./signOut";

/**
 * Stands in for the global function, so that a test can count the errors that a sequence reports
 * instead of throwing.
 */
const reportError = vi.fn();
vi.stubGlobal("reportError", reportError);
/**
 * No page is really opened, and the promise never settles, so code that awaits it stays there.
 * vi.clearAllMocks forgets the calls but keeps this behaviour.
 */
const replaceAll = vi.spyOn(navigator, "replaceAll").mockReturnValue(new Promise(() => {}));
// Registered once and not in beforeEach, since tests below count exactly one move to the sign-in.
listenForSignOut();

const THU_HA = "0912345678";
const RETURN = { phone: THU_HA, title: "", content: "", storeId: "", orderId: "" };
/**
 * Just enough to satisfy the types. The requests made with these are refused for their token.
 */
const RECEIPT = { lretailstoreID: "", lworkstationmbr: "", ltanmbr: "", szdate: "", sztime: "" };

/** The paths that the back ends were asked for, with the bodies. */
async function asked(): Promise<[string, unknown][]> {
  // Unlike the tell mock, the sandbox's record isn't cleared by vi.clearAllMocks. Tests that
  // compare requests call forgetRequests first.
  return (await sandbox.requests()).map(({ path, body }) => [path.replace("/api/", ""), body]);
}
const askedPaths = async () => (await asked()).map(([path]) => path);

/**
 * The first argument of tell is the service and the second the call, so this gives the names of
 * the calls in their order.
 */
const toldTo = (service: string) => tell.mock.calls.filter(([to]) => to === service).map(([, call]) => call);

// The mocks are cleared last, so what signing out and starting tell the services doesn't count. A
// test that starts again with a member does add such calls.
beforeEach(async () => {
  if (GlobalConfig.isLogin) onLogoutFinish();
  await startApp();
  vi.clearAllMocks();
});

test("after a sign-in the features load what is the member's", async () => {
  await startApp({ member: THU_HA });
  // Drops the requests of the start, which would otherwise mix with those of the sequence.
  await sandbox.forgetRequests();
  onLoginComplete();

  await expect.poll(() => read(ReceiptProvider).mostPurchaseProducts.data?.length).toBeGreaterThan(0);
  await expect.poll(() => read(AddressProvider).currentAddress?.id).toBe(1);
  // The features load side by side, so neither the order nor the full list is fixed. Only these
  // two must be among them.
  expect(await asked()).toEqual(
    expect.arrayContaining([
      ["store/save-store-to-customer", { storeID: 10 }],
      ["product/get-status-checkprice", undefined],
    ]),
  );
  await expect.poll(() => toldTo("engagement")).toContain("setUniqueId");
  expect(tell).toHaveBeenCalledWith("analytics", "logEvent", {
    name: "logged_status",
    parameters: { status: "yes" },
  });
});

test("for a guest the sequence ends after the store and the tags", async () => {
  await sandbox.forgetRequests();
  onLoginComplete();
  // An exact list this time: a guest's sequence asks for nothing but the store.
  await expect.poll(askedPaths).toEqual(["store/save-store-to-customer"]);
  expect(toldTo("push")).toEqual(["removeTags"]);
  expect(toldTo("engagement")).toEqual([]);
});

test("a step that fails stops no later one", async () => {
  await startApp({ member: THU_HA });
  // The first call to any service throws, and the request for receipts is lost as well. The
  // addresses must still arrive.
  tell.mockImplementationOnce(() => {
    throw new Error("no push service");
  });
  await sandbox.fail({ path: "/api/receipt", drop: true });
  onLoginComplete();
  await expect.poll(() => read(AddressProvider).listAddress.data).toHaveLength(2);
  // Two things went wrong but one is reported: the throw is, the lost request isn't.
  expect(reportError).toHaveBeenCalledOnce();
});

// The last column is the logged status. It takes a finished login and a card, and an empty
// physical card isn't made up for by the virtual one: the second row has "88" and still gives
// "no".
test.each([
  ["with a card", { finished_mobile_login_flow: 1, virtual_card: "88" }, "yes"],
  [
    "with an empty physical card",
    { finished_mobile_login_flow: 1, physical_card: "", virtual_card: "88" },
    "no",
  ],
  ["whose login isn't finished", { finished_mobile_login_flow: 0, virtual_card: "88" }, "no"],
])(
  "a customer of the shop's login %s brings its token and has its features loaded",
  async (_, json, status) => {
    await startApp({ member: THU_HA });
    const access_token = `${GlobalConfig.userStatus?.token}`;
    // Puts a useless token in place while the customer brings the good one. The address and card
    // below can only load if onLoginFinish has taken over the customer's token first.
    GlobalConfig.updateToken("the token before");
    await onLoginFinish(readUserInfo(new JsonReader({ access_token, phone: "0912345678", ...json })));

    expect(tell).toHaveBeenCalledWith("analytics", "logEvent", {
      name: "logged_status",
      parameters: { status },
    });
    await expect.poll(() => read(AddressProvider).currentAddress?.id).toBe(1);
    await expect.poll(() => read(CardProvider).accountFullInfo.data?.isFullInfo).toBe(true);
  },
);

test("the features learn of a points card that has just been linked", async () => {
  await startApp({ member: THU_HA });
  onConnectLumoFinish();
  // The services are told before onConnectLumoFinish returns, so this needs no polling. The points
  // do, as they come from the back end.
  expect(toldTo("push")).toContain("addTags");
  expect(told("setUserProperty")).toContainEqual({ name: "logon", value: "yes" });
  await expect.poll(() => read(GetLumoPointProvider).lumoPoint.data).toBe(2350);
});

test("who signs in to the shop with another number than the member's is the member from then on", async () => {
  await startApp({ member: THU_HA });
  await LumoRepository.requestOTP("0987654321");
  const { code } = await sandbox.lastMessage();
  // The answer's data is a record of its own, with the customer under its data. Either can be
  // absent, hence the check below.
  const customer = dataOf(await LumoRepository.validateOTP(code, "0987654321"))?.data;
  if (!customer) throw new Error("the sandbox refused the code");

  await onLoginFinish(customer);
  expect(GlobalConfig.userStatus?.token).toBe(customer.accessToken);
  expect(GlobalConfig.userInfoLoyalty).toMatchObject({ phone: "0987654321" });
  // Memory and storage must agree, or a restart would bring back the member before.
  expect(await savedMember.fetchUserInfo()).toEqual(GlobalConfig.userInfoLoyalty);
  // The username belonged to the other number. Kept, it would pair the new member with somebody
  // else's sign-in.
  expect(stored.has("zuvemo_USERNAME")).toBe(false);
});

// The number is how often the profile request fails. After one failure a further try brings the
// back end's "Minh Quân". With nine the app gives up and makes do with the customer's own "Quân".
test.each([
  ["once", 1, "Minh Quân"],
  ["at all", 9, "Quân"],
])(
  "whose profile can't be had %s after a right code is a member all the same",
  async (_, times, firstName) => {
    await startApp();
    await sandbox.fail({ path: "/api/loyalty/user-profile/info", status: 500, times });
    await LumoRepository.requestOTP("0987654321");
    const { code } = await sandbox.lastMessage();
    const customer = dataOf(await LumoRepository.validateOTP(code, "0987654321"))?.data;
    if (!customer) throw new Error("the sandbox refused the code");
    // The first name is changed so that the result shows where the profile came from.
    await onLoginFinish({ ...customer, firstName: "Quân" });
    expect(GlobalConfig.isLogin).toBe(true);
    expect(GlobalConfig.userInfoLoyalty).toMatchObject({
      phone: "0987654321",
      firstName,
      physicalCardId: "8800001000024",
      isCardHolder: true,
    });
  },
);

test("a consent counts only when the back end takes it", async () => {
  await startApp({ member: THU_HA });
  expect(await AccountRepository.updateConsent(0)).toBe(true);
  expect((await asked()).at(-1)).toEqual(["user/add-consent", { version: "v1", status: 1, type: 0 }]);
  // The request gets an answer this time, but its body reports an error, and that must not pass
  // for a given consent.
  await sandbox.fail({ path: "/api/user/add-consent", body: { status: "error" } });
  expect(await AccountRepository.updateConsent(0)).toBe(false);
});

test("a returning member's profile is fetched anew, also when none was kept", async () => {
  await startApp({ member: THU_HA });
  // Only the profile is taken away. The token stays, so syncMember still has a member to ask for.
  runInAction(() => (GlobalConfig.userInfoLoyalty = undefined));
  await syncMember();
  expect(GlobalConfig.userInfoLoyalty).toMatchObject({ phone: "0912345678", isVerified: true });
  await expect.poll(() => read(GetPointProvider).point).toBe(125_400);
});

test("who signs out leaves nothing on the phone, nor a name with the services, whatever fails", async () => {
  await startApp({ member: THU_HA });
  // The first call to a service throws, which must neither stop the clearing nor keep the other
  // services from being told.
  tell.mockImplementationOnce(() => {
    throw new Error("no engagement service");
  });
  stored.set("zuvemo_biometricStatus", true).set("zuvemo_showConsentDialog", true);
  stored.set("zuvemo_ecm_user_first_name", "Hà").set("zuvemo_ecm_user_last_name", "Nguyễn Thu");
  expect(await signOut()).toBe(true);
  const ofMember = /USERNAME|biometricStatus|showConsentDialog|ecm_user/;
  // Polled, as keys may still be on their way out when signOut resolves. The keys are joined so
  // that one pattern covers them all.
  await expect.poll(() => [...stored.keys()].join()).not.toMatch(ofMember);
  // The empty id takes the member's name away from the service.
  expect(told("setCustomerUserId")).toEqual([{ id: "" }]);
  expect(told("setUserProperty")).toContainEqual({ name: "logon", value: "no" });
});

test("refusals that come together sign the member out once, and nothing of the member stays", async () => {
  await startApp({ member: THU_HA });
  stored.set("zuvemo_USERNAME", "zu100001");
  // Fills the providers first. Otherwise their being empty at the end would prove nothing.
  await Promise.all([read(ReceiptProvider).initProvider(), read(GetPointProvider).pointResponse.load()]);
  // The member has 3 unread notifications. The guest at the end of the test has 2, which shows
  // that the count was fetched anew and not kept.
  expect(await read(NotificationProvider).unread.get()).toBe(3);
  // These two are still on their way when the member goes.
  await sandbox.fail({
    path: "/api/loyalty/list-address",
    delay: 50,
    body: { status: "success", message: [{ id: 1 }] },
  });
  await sandbox.fail({
    path: "/api/loyalty/get-point",
    delay: 50,
    body: { message: { data: { point: 7 } } },
  });
  // Begun while the token is still good, and not awaited, so that the answers come about 50 ms
  // later, after the sign-out.
  const late = [read(AddressProvider).listAddress.load(), read(GetPointProvider).pointResponse.load()];

  await sandbox.expireTokens();
  // Three refusals arrive together. Each call gives undefined, but only the first may sign the
  // member out, hence one replaceAll and one "logout" below.
  expect(
    await Promise.all([
      MemberRepository.getUserProfile(),
      MemberRepository.getUserState(),
      MemberRepository.getCardNumber(),
    ]),
  ).toEqual([undefined, undefined, undefined]);

  expect(replaceAll.mock.calls).toEqual([["/sign_in", { isUnauthorization: true }]]);
  expect(toldTo("engagement")).toEqual(["logout"]);
  // Must come before the checks. Only now have the late answers arrived, and an address with id 1
  // or 7 points would show if they were still taken in.
  await Promise.all(late);
  expect(GlobalConfig.isLogin).toBe(false);
  expect(read(ReceiptProvider).receipts.data).toBeUndefined();
  expect(read(AddressProvider).listAddress.data).toBeUndefined();
  expect(read(GetPointProvider).point).toBe(0);
  expect(await savedMember.fetchUserInfo()).toBeUndefined();
  expect(stored.has("zuvemo_USERNAME")).toBe(false);
  expect(await read(NotificationProvider).unread.get()).toBe(2);
});

// Calls that give a whole answer go through dataOf, so that each row ends in undefined when it is
// refused. A new request that needs a member belongs in this table.
test.each([
  ["orders", ECMHistoryRepository.loadHistory],
  ["favourites", () => FavoriteRepository.loadFavoriteProducts(1)],
  ["card points", CardRepository.getHistoryLumoPoints],
  ["balance", AccountRepository.getLumoPoint],
  ["receipts", ReceiptRepository.getReceipt],
  ["receipts' products", () => ReceiptRepository.getMostPurchase([])],
  ["scanned receipts", () => ScanReceiptRepo.fetchHistory(1)],
  ["scan of a receipt", () => ScanReceiptRepo.scanQRCode(RECEIPT)],
  ["new points card", async () => dataOf(await CardRepository.attachCard("8800001000079", 1))],
  ["new card's holder", async () => dataOf(await CardRepository.createUserInformation({}))],
  ["saved vouchers", () => VoucherRepository.fetchAllVoucher(true)],
  ["new voucher", async () => dataOf(await VoucherRepository.saveVoucher({ voucherId: 1, type: "Voucher" }))],
  ["goods to return", async () => dataOf(await ReturnRepository.changeAndReturnGoodRequest(RETURN, []))],
  ["turn at a game", GameZoneRepository.checkGiftAvailable],
])("a member whose session has ended is led to the sign-in by their %s, too", async (_, load) => {
  await startApp({ member: THU_HA });
  await sandbox.expireTokens();
  expect(await load()).toBeUndefined();
  expect(replaceAll.mock.calls).toEqual([["/sign_in", { isUnauthorization: true }]]);
});

test("a new card counts as registered only where the back end has taken its holder", async () => {
  await startApp({ member: THU_HA });
  // With the tokens expired, the back end refuses the card's holder, so the result must not look
  // like a registration.
  await sandbox.expireTokens();
  expect(await registerCardHolder(new CardHolderForm(), { productDetail: false })).toBe("");
});

test("who signs out isn't told that the session has ended when other answers come first", async () => {
  await startApp({ member: THU_HA });
  await sandbox.expireTokens();
  const body = { status: "success", message: "logout_successfully", token: "guest" };
  // Holds the answer to the sign-out back for 100 ms, so that the refusal of getPoint overtakes
  // it.
  await sandbox.fail({ path: "/api/logout/index", delay: 100, body });
  // Not awaited here: the refusal has to arrive while the sign-out is still under way. It must
  // then not lead to the sign-in with the notice of an ended session.
  const leaving = signOut();
  expect(await MemberRepository.getPoint()).toBeUndefined();
  expect([await leaving, GlobalConfig.isLogin]).toEqual([true, false]);
  expect(replaceAll).not.toHaveBeenCalled();
});
