/*
 * Renders the three store pickers in a real navigator and checks what a tap, a confirmation, a
 * search or a return to the app does to the current store. The repositories for stores and
 * location are spied on, so each test decides what they answer. Before each test the stores are
 * loaded and store 10 is current; the providers are the ones that the views read, which lets a
 * test look at their state directly. The open helper puts a picker over another page and records
 * whether it was closed.
 */
import { Capacitor } from "@capacitor/core";
import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { read } from "~/core/read";
import { appTranslations } from "~/locale/AppTranslations";
import { readStore } from "~/model/store/Store";
import { leaveAndComeBack } from "~/platform/leaveAndComeBack";
import { PermissionRepository } from "~/provider/permission/PermissionRepository";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { StoreRepository } from "~/repository/store/StoreRepository";
import { navigator } from "~/ui/navigator/Navigator";
import { NavigatorView } from "~/ui/navigator/NavigatorView";
import { describeStore } from "../../../sandbox/store/describeStore";
import { stores } from "../../../sandbox/store/stores";
import { ChooseStoreView, ChooseStoreViewCheckOnLaunch, ChooseStoreViewCheckPrice } from "./ChooseStoreView";

/**
 * The sandbox stores pass through the app's own reader, so the tests see them in the shape that
 * the views get.
 */
const allStores = stores.map(store => readStore(new JsonReader(describeStore(store, "vi"))));
/**
 * The id of "Zu! Tân Phú", the store that the first test expects to be pressed.
 */
const SAIGON = 10;
const DA_NANG = { latitude: 16.05, longitude: 108.2 };
const CONFIRM = "Chọn cửa hàng này";

const list = vi.spyOn(StoreRepository, "fetchListStore");
const location = vi.spyOn(PermissionRepository, "getLocation");
// Nothing is saved on the device, so the stores come from the list spy alone.
vi.spyOn(StoreRepository, "savedListStore").mockResolvedValue(undefined);

// The order matters: the list spy needs its answer before fetchListStore asks for it. A test that
// wants another answer sets it afterwards and, for the stores, fetches again.
beforeEach(async () => {
  await appTranslations.load("vi");
  runInAction(() => (GlobalConfig.storeId = SAIGON));
  list.mockResolvedValue(allStores);
  // Resetting also drops the calls counted so far, which the test of the phone's settings compares
  // exactly.
  location.mockReset().mockResolvedValue(DA_NANG);
  await read(ListStore).fetchListStore();
});

/** Opens a picker over another page. */
async function open(picker: ReactNode) {
  runInAction(() => (navigator.entries = []));
  // Gives the picker a page to close to.
  void navigator.pushView(<p>Trang chủ</p>);
  const isClosed = vi.fn();
  // The promise of pushView settles when the picker is closed, so isClosed tells closing apart
  // from staying open.
  void navigator.pushView(picker).then(isClosed);
  const screen = await render(<NavigatorView />);
  const store = (name: string) => screen.getByRole("button", { name: new RegExp(name) });
  // Reads just the open region, as the panels of the others are inert. The name is the first span
  // directly inside a row's button; the distance is left out.
  const names = () =>
    [...screen.container.querySelectorAll("[role=tabpanel]:not([inert]) li")].map(
      row => row.querySelector("button > span")?.textContent,
    );
  return { ...screen, isClosed, store, names, confirm: screen.getByRole("button", { name: CONFIRM }) };
}

test("opens on the current store, and makes another one current when it is confirmed", async () => {
  const { store, names, confirm, isClosed } = await open(<ChooseStoreView />);
  await expect.element(store("Zu! Tân Phú")).toHaveAttribute("aria-pressed", "true");
  // The selected store is the current one, so there is nothing to confirm yet.
  await expect.element(confirm).not.toBeInTheDocument();
  await expect
    .poll(names)
    .toEqual(["Vemo Biên Hòa", "Zu! Thủ Đức", "Zu! Tân Phú", "Vemo Quận 7", "Zu! Vũng Tàu", "Zu! Cần Thơ"]);

  await store("Zu! Thủ Đức").click();
  await expect.element(store("Zu! Tân Phú")).toHaveAttribute("aria-pressed", "false");
  // A tap only selects: the current store stays 10 until the confirmation saves 12.
  expect(GlobalConfig.storeId).toBe(SAIGON);
  await confirm.click();
  await expect.poll(() => GlobalConfig.storeId).toBe(12);
  await expect.poll(() => isClosed.mock.calls.length).toBe(1);
});

test("two taps on a store are enough; a caller's callback closes the picker itself", async () => {
  const callback = vi.fn();
  const { store, isClosed } = await open(<ChooseStoreView callback={callback} />);
  // The first tap selects the store and the second confirms it, without the button at the foot.
  await store("Vemo Quận 7").dblClick();
  await expect.poll(() => callback.mock.calls).toEqual([[11]]);
  expect(GlobalConfig.storeId).toBe(11);
  // With a callback the picker doesn't close itself; this callback does nothing, so the picker
  // stays open.
  expect(isClosed).not.toHaveBeenCalled();
});

test("the launch picker opens on the nearest region and can't be left without a store", async () => {
  // -1 means that no store has been chosen, as on a first launch.
  runInAction(() => (GlobalConfig.storeId = -1));
  const { getByRole, store, confirm, isClosed } = await open(<ChooseStoreViewCheckOnLaunch />);
  await expect.element(getByRole("tab", { name: "Miền Trung" })).toHaveAttribute("aria-selected", "true");
  await expect.element(store("Zu! Đà Nẵng")).toHaveTextContent("2.3 km");
  await expect.element(getByRole("button", { name: "Đóng" })).not.toBeInTheDocument();
  // True says that the step back was dealt with: the picker's useBack handler returns true when it
  // can't be closed, and the page stays.
  expect(navigator.back()).toBe(true);
  expect(isClosed).not.toHaveBeenCalled();

  await expect.element(confirm).not.toBeInTheDocument();
  await store("Vemo Huế").click();
  await expect.element(confirm).toBeVisible();
});

test("a price check is told the store, and no other store becomes current", async () => {
  const callback = vi.fn();
  const { store, confirm, isClosed } = await open(<ChooseStoreViewCheckPrice callback={callback} />);
  // A price check can be confirmed at once, even for the store that is already current, so the
  // first call gets 10 without a tap on a row.
  await confirm.click();
  await store("Vemo Quận 7").click();
  await confirm.click();
  expect(callback.mock.calls).toEqual([[SAIGON], [11]]);
  // onPick returns before saveStoreID is reached, hence 10 is still current after 11 was handed
  // over.
  expect(GlobalConfig.storeId).toBe(SAIGON);
  expect(isClosed).not.toHaveBeenCalled();
});

test("a return request has a store of its own, which the next choice of a store to shop in forgets", async () => {
  const choice = read(ChooseStoreProvider);
  const picker = await open(<ChooseStoreView isReturnRequest />);
  await picker.store("Vemo Quận 7").click();
  await picker.confirm.click();
  await expect.poll(() => picker.isClosed.mock.calls.length).toBe(1);
  // The two choices are kept apart: 11 goes to the return request, and the selection for shopping
  // stays at 10.
  expect(choice).toMatchObject({ returnRequestStoreId: 11, selectedStoreId: SAIGON });
  expect(GlobalConfig.storeId).toBe(SAIGON);

  // The effect that forgets the store of the return request runs when a picker mounts, so the
  // first picker has to go and another one be opened.
  await picker.unmount();
  await open(<ChooseStoreView />);
  expect(choice.returnRequestStoreId).toBeUndefined();
});

test("a search holds until it is cleared, also when the picker opens again", async () => {
  const first = await open(<ChooseStoreView />);
  // Mixed case still finds "Zu! Tân Phú".
  await first.getByRole("searchbox").fill("tÂN");
  await expect.poll(first.names).toEqual(["Zu! Tân Phú"]);
  await first.getByRole("searchbox").fill("tân an");
  await expect.element(first.getByText("Không tìm thấy cửa hàng phù hợp ở miền này.")).toBeVisible();
  await first.unmount();

  // The search lives in ChooseStoreProvider and not in the component, so a new picker starts with
  // the old words.
  const { getByRole, names } = await open(<ChooseStoreView />);
  await expect.element(getByRole("searchbox")).toHaveValue("tân an");
  await expect.poll(names).toEqual([]);
  await getByRole("button", { name: "Xóa" }).click();
  // The six stores of the region are back, and the focus returns to the field for the next search.
  await expect.poll(names).toHaveLength(6);
  await expect.element(getByRole("searchbox")).toHaveFocus();
});

test("offers the phone's settings once a run, and looks again when the shopper comes back", async () => {
  vi.spyOn(Capacitor, "isNativePlatform").mockReturnValue(true);
  location.mockResolvedValue(undefined);
  const { getByRole, store } = await open(<ChooseStoreView />);
  const dialog = getByRole("dialog", { name: "Cho phép truy cập vị trí" });
  await expect.element(dialog).toBeVisible();
  leaveAndComeBack();
  // Coming back while the dialog is still open doesn't ask for the location a second time.
  expect(location).toHaveBeenCalledTimes(1);
  await userEvent.click(getByRole("button", { name: "Hủy" }));
  await expect.element(dialog).not.toBeInTheDocument();

  leaveAndComeBack();
  // The first look may ask the shopper for access; the look after a return passes false, and the
  // dialog stays away for the rest of the run.
  await expect.poll(() => location.mock.calls).toEqual([[{ askGPS: true }], [{ askGPS: false }]]);
  await expect.element(dialog).not.toBeInTheDocument();
  await expect.element(store("Zu! Tân Phú")).not.toHaveTextContent(" km");

  location.mockResolvedValue(DA_NANG);
  leaveAndComeBack();
  await expect.element(store("Zu! Tân Phú")).toHaveTextContent(" km");
});

test("stores that could not be loaded can be asked for again", async () => {
  // An answer of undefined counts as a failure, and this second fetch puts it in place of the
  // stores loaded before the test.
  list.mockResolvedValue(undefined);
  await read(ListStore).fetchListStore();
  const { getByRole, store } = await open(<ChooseStoreView />);
  const retry = getByRole("button", { name: "Chạm để thử lại" });
  await expect.element(retry).toBeVisible();
  // The indicator stays next to the retry button, because both belong to the branch for stores
  // that aren't loaded.
  await expect.element(getByRole("progressbar")).toBeVisible();

  list.mockResolvedValue(allStores);
  await retry.click();
  await expect.element(store("Zu! Tân Phú")).toBeVisible();
});
