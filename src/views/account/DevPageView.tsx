/*
 * Draws a page of titled values that describe the running app, and opens it. openDevPage pushes
 * the page, and each render has listEntries gather the rows from the configuration, the push
 * service, the settings and the log of the nearest store. Secrets go through mask before they
 * become entries, so a tap copies the same masked text that is on the screen.
 */
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { appOneSignal } from "~/core/push/AppOneSignal";
import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { LogNearestStore } from "~/provider/store/LogNearestStore";
import { AppBar } from "~/ui/AppBar";
import { copy } from "~/ui/copy";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./DevPageView.module.css";

const NOTHING = "Null";

/** Tells the app's developers what it knows of itself, in their own words. A tap copies a value. */
const DevPageView = observer(function DevPageView() {
  const tellCopied = () => AppSnackBar.showFlushbar("Copied");
  return (
    <>
      <AppBar title="Only for dev" />
      <div className={styles.entries}>
        {listEntries().map(([title, value]) => (
          <button key={title} type="button" onClick={() => copy(value, tellCopied)}>
            <b>{title}: </b>
            {value}
          </button>
        ))}
      </div>
    </>
  );
});

export function openDevPage(): void {
  void navigator.pushView(<DevPageView />);
}

function listEntries(): [title: string, value: string][] {
  const { userInfoLoyalty, userStatus } = GlobalConfig;
  const { position, nearestStore } = read(LogNearestStore);
  // The titles are the keys of the rows on the page, so no two entries may share one.
  const entries: [string, string][] = [
    ["Domain", settings.endpoint],
    ["Lumo", userInfoLoyalty?.physicalCardId ?? NOTHING],
    ["Onesignal userId", appOneSignal.userId ?? NOTHING],
    ["Onesignal pushToken", mask(appOneSignal.pushToken)],
  ];
  // Without a user status these three rows are left out, while a missing card or push id keeps its
  // row and reads "Null".
  if (userStatus) {
    entries.push(
      ["applicationid", `${userStatus.apiclientid}`],
      ["token", mask(userStatus.token)],
      ["sign", mask(userStatus.sign)],
    );
  }
  if (position) entries.push(["Location", `(${position.latitude}: ${position.longitude})`]);
  if (position && nearestStore) {
    const { brand, store, distance } = nearestStore;
    entries.push(["Nearest Store", `${brand} ${store}`], ["Nearest Distance", `${distance}`]);
  }
  return entries;
}

/** The end of a secret is enough to tell it from another one. */
function mask(secret = ""): string {
  if (!secret) return NOTHING;
  // Four characters or fewer would be the whole secret, so no end of it is kept: "abcd" becomes
  // "****", and "abcdefgh" becomes "****efgh". The length always stays the same.
  const end = secret.length > 4 ? secret.slice(-4) : "";
  return end.padStart(secret.length, "*");
}
