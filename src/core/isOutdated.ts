import { settings } from "./settings";
import { Version } from "./Version";

/** Whether the app is older than a version that is required. One that can't be read asks for nothing. */
export function isOutdated(required: string): boolean {
  try {
    return Version.parse(settings.version).isBelow(Version.parse(required));
  } catch {
    return false;
  }
}
