import type { AppInfo } from "~/model/start/AppInfo";
import { GlobalConfig } from "./GlobalConfig";

/** What the remote configuration gives as a number: 1 switches it on. */
type Switch = { [K in keyof AppInfo]: AppInfo[K] extends number ? K : never }[keyof AppInfo];

export type DisplayVoucherFrom = "all" | "home" | "orderOnline" | "promotion";

const VOUCHER_PLACES: Record<number, DisplayVoucherFrom | undefined> = {
  1: "home",
  2: "promotion",
  3: "orderOnline",
};

/** What the remote configuration switches on. All is off until it has loaded. */
export const remoteSwitches = {
  isOn(name: Switch): boolean {
    return GlobalConfig.appInfo?.[name] === 1;
  },
  get checkTransferFee() {
    return remoteSwitches.isOn("checkTransferFee");
  },
  get enableOrderOnlineBanner() {
    return remoteSwitches.isOn("orderOnlineBanner");
  },
  get statusOrderOnline() {
    return remoteSwitches.isOn("status_orderonline");
  },
  get stallIsEnabled() {
    return remoteSwitches.isOn("stallStatus");
  },
  get enableCatalog() {
    return remoteSwitches.isOn("enableCatalog");
  },
  /** Road distances in place of straight lines. */
  get getDistanceMatrix() {
    return remoteSwitches.isOn("distanceMatrix");
  },
  get statusIgnoreLocation() {
    return remoteSwitches.isOn("zuvemoIgnoreLocation");
  },
  /** In kilometres. */
  get minDistanceCheckPriceConfig() {
    return GlobalConfig.appInfo?.distanceCheckPrice ?? 0.1;
  },
  get showFloatingButton() {
    return GlobalConfig.appInfo?.floatingButton.visible ?? false;
  },
  get floatBtnWidth() {
    return remoteSwitches.showFloatingButton ? (GlobalConfig.appInfo?.floatingButton.width ?? 1) : 1;
  },
  get floatBtnHeight() {
    return remoteSwitches.showFloatingButton ? (GlobalConfig.appInfo?.floatingButton.height ?? 1) : 1;
  },
  /** Where a product's picture stands in its frame, as a CSS position. */
  get productAlign() {
    const align = GlobalConfig.appInfo?.productAlignFrame;
    return align === "top" || align === "bottom" ? align : "center";
  },
  /** Whether a place shows its vouchers. */
  getDisplayVoucherStatus(from: DisplayVoucherFrom) {
    const display = GlobalConfig.appInfo?.displayVoucher ?? 0;
    return display === 4 || VOUCHER_PLACES[display] === from;
  },
};
