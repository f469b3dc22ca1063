import { text } from "~/locale/AppTranslations";
import { AppSnackBar } from "./AppSnackBar";

/** What a shopper is told of a failure that has no words of its own. */
export function showSomethingWrong(): void {
  AppSnackBar.showFlushbar(text("some_thing_wrong"));
}
