import { settings } from "~/core/settings";
import { StorageManager } from "~/core/storage/StorageManager";
import { Version } from "~/core/Version";
import { engagement } from "~/platform/engagement";
import { preferences } from "~/platform/preferences";

const FIRST_RUN = "is_first_run";
/** The version that the engagement service was last told of. */
const REPORTED = "user_version";

/** Tells the engagement service when the app was installed, or has a newer version than at its last start. */
export async function reportInstall(): Promise<void> {
  if (await isFirstRun()) return report("install");
  const reported = (await StorageManager.getObjectByKey(REPORTED)) ?? "1.0.0";
  if (Version.parse(`${reported}`).isBelow(Version.parse(settings.version))) report("update");
}

async function isFirstRun(): Promise<boolean> {
  const stored = await preferences.get(FIRST_RUN).catch(() => undefined);
  await preferences.set(FIRST_RUN, false);
  return stored !== false;
}

function report(status: "install" | "update"): void {
  engagement.setAppStatus(status);
  void StorageManager.setStorage(REPORTED, settings.version);
}
