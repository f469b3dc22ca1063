import { FileText, ListChecks, ReceiptText, ShieldCheck, Truck } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import { ListItemCommon } from "./ListItemCommon";
import { ListItemNavigation } from "./ListItemNavigation";

/** The legal texts. Most are pages of the shop's web site. */
const WEB_PAGES = [
  { titleKey: "acc_support_terms_service_zu", linkKey: "acc_account_terms_service_link", Icon: FileText },
  { titleKey: "acc_support_privacy_policy", linkKey: "acc_support_privacy_policy_link", Icon: ShieldCheck },
  {
    titleKey: "acc_support_purchase_and_payment",
    linkKey: "acc_support_purchase_and_payment_link",
    Icon: ReceiptText,
  },
  { titleKey: "acc_support_delivery_policy", linkKey: "acc_support_delivery_policy_link", Icon: Truck },
  {
    titleKey: "acc_support_quy_che_hoat_dong",
    linkKey: "acc_support_quy_che_hoat_dong_link",
    Icon: ListChecks,
  },
];

export const TermsPolicies = observer(function TermsPolicies() {
  const [ofShop, ...others] = WEB_PAGES.map(({ titleKey, linkKey, Icon }) => (
    <ListItemCommon
      key={titleKey}
      icon={<Icon />}
      titleKey={titleKey}
      onPress={() => navigator.push("/show-web-view", { title: text(titleKey), url: text(linkKey) })}
    />
  ));
  return (
    <>
      <AppBar title={text("acc_setting_terms")} />
      <div>
        {ofShop}
        <ListItemNavigation
          icon={<FileText />}
          titleKey="acc_support_terms_service_quill"
          page="/quillone_terms"
        />
        {others}
      </div>
    </>
  );
});
