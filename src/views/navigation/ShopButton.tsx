import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { showTab } from "./simpleTargets";

/** The way on from what only fills when the shopper buys something. */
export const ShopButton = observer(function ShopButton() {
  return <PrimaryButton onPress={() => showTab(ViewIndex.Home)}>{text("start_shopping")}</PrimaryButton>;
});
