export const deviceId = async () => "device-1";

export const describeDevice = async () => ({ baseOs: "android", release: "14", model: "Zu Phone" });
