import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { AppSnackBar } from "./AppSnackBar";

/** What a shopper is told of a failure that has no words of its own. Without a connection, that is why. */
export function showSomethingWrong(failure = "some_thing_wrong"): void {
  const { isOffline } = read(ConnectivityService);
  AppSnackBar.showFlushbar(text(isOffline ? "home_banner_offline_desc" : failure));
}
