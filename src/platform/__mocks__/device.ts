/*
 * Gives tests one fixed phone, whose language a test can change.
 */
import { vi } from "vitest";

export const deviceId = async () => "device-1";

export const describeDevice = async () => ({ baseOs: "android", release: "14", model: "Zu Phone" });

export const phoneLanguage = vi.fn(() => "vi");
