import { Camera } from "@capacitor/camera";
import { Capacitor } from "@capacitor/core";

/** "refused" may be asked again; "blocked" may not: only the phone's settings can change it. */
export type CameraPermission = "granted" | "refused" | "blocked";

/** Whether the app may use the camera without asking. */
export async function isCameraAllowed(): Promise<boolean> {
  if (!Capacitor.isNativePlatform()) return (await browserPermission()) === "granted";
  return (await Camera.checkPermissions()).camera === "granted";
}

/** Asks for the camera. The question shows only while the phone still asks. */
export async function allowCamera(): Promise<CameraPermission> {
  return Capacitor.isNativePlatform() ? allowPhoneCamera() : allowBrowserCamera();
}

async function allowPhoneCamera(): Promise<CameraPermission> {
  if (await isCameraAllowed()) return "granted";
  const { camera } = await Camera.requestPermissions({ permissions: ["camera"] });
  if (camera === "granted") return "granted";
  return camera === "denied" ? "blocked" : "refused";
}

/** A browser asks when a camera is opened, so one is opened and let go at once. */
async function allowBrowserCamera(): Promise<CameraPermission> {
  if (await isCameraAllowed()) return "granted";
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return "granted";
  } catch {
    return (await browserPermission()) === "denied" ? "blocked" : "refused";
  }
}

async function browserPermission(): Promise<PermissionState | undefined> {
  try {
    return (await navigator.permissions.query({ name: "camera" })).state;
  } catch {
    return undefined;
  }
}
