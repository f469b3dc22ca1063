import { GlobalConfig } from "./GlobalConfig";

export type DisplayVoucherFrom = "all" | "home" | "orderOnline" | "promotion";

const VOUCHER_PLACES: Record<number, DisplayVoucherFrom | undefined> = {
  1: "home",
  2: "promotion",
  3: "orderOnline",
};

/** What the remote configuration switches on. All is off until it has loaded. */
export const remoteSwitches = {
  get checkTransferFee() {
    return GlobalConfig.appInfo?.checkTransferFee === 1;
  },
  get enableOrderOnlineBanner() {
    return GlobalConfig.appInfo?.orderOnlineBanner === 1;
  },
  get statusOrderOnline() {
    return GlobalConfig.appInfo?.status_orderonline === 1;
  },
  get stallIsEnabled() {
    return GlobalConfig.appInfo?.stallStatus === 1;
  },
  get enableCatalog() {
    return GlobalConfig.appInfo?.enableCatalog === 1;
  },
  /** Road distances in place of straight lines. */
  get getDistanceMatrix() {
    return GlobalConfig.appInfo?.distanceMatrix === 1;
  },
  get statusIgnoreLocation() {
    return GlobalConfig.appInfo?.zuvemoIgnoreLocation === 1;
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
