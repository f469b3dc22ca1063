/*
 * Lists the legal texts through two kinds of row. ListItemWebPage opens an address taken from the
 * translations in a web view, while ListItemNavigation opens a page of the app, here the
 * programme's terms. The shop's terms use the termsOfShop entry, whose title sets them apart from
 * the programme's.
 */
import { FileText } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { ListItemNavigation } from "./ListItemNavigation";
import { ListItemWebPage } from "./ListItemWebPage";

/** The terms of the shop and of its programme. */
export const TermsPolicies = observer(function TermsPolicies() {
  return (
    <>
      <AppBar title={text("acc_setting_terms")} />
      <ScrollView>
        <ListItemWebPage page="termsOfShop" />
        <ListItemNavigation
          icon={<FileText />}
          titleKey="acc_support_terms_service_quill"
          page="/quillone_terms"
        />
        <ListItemWebPage page="privacy" />
        <ListItemWebPage page="purchase" />
        <ListItemWebPage page="delivery" />
        <ListItemWebPage page="operatingRules" />
      </ScrollView>
    </>
  );
});
