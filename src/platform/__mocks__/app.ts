/*
 * Lets tests watch calls that would leave, reload or reopen the app; callPhone shows up in
 * openOutside as its tel: address.
 */
import { vi } from "vitest";

export const exitApp = vi.fn();
export const onResume = vi.fn(() => () => {});
export const onLeave = vi.fn(() => () => {});
export const onBackButton = vi.fn();
export const openOutside = vi.fn();
export const isInFront = () => true;
export const reloadApp = vi.fn();
export const callPhone = (number: string) => openOutside(`tel:${number.replaceAll(" ", "")}`);
