import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { navigator } from "~/ui/navigator/Navigator";

/** Stands in for the shop as long as the shopper has no store. */
export const NoStore = observer(function NoStore() {
  return (
    <EmptyListUI
      titleKey="choose_store_first"
      button={
        <PrimaryButton onPress={() => navigator.push("/choose-store")}>
          {text("choose_store_title")}
        </PrimaryButton>
      }
    />
  );
});
