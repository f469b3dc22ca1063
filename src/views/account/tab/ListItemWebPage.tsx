import { FileText, ListChecks, ShieldCheck } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import { ListItemCommon } from "./ListItemCommon";
import { RowImage } from "./RowImage";

/** The legal texts of the shop's web site. Their addresses stand among the texts: each language has its own. */
const PAGES = {
  terms: {
    icon: <FileText />,
    titleKey: "acc_support_terms_service",
    linkKey: "acc_account_terms_service_link",
  },
  /** The same page, where it stands beside the terms of the programme. */
  termsOfShop: {
    icon: <FileText />,
    titleKey: "acc_support_terms_service_zu",
    linkKey: "acc_account_terms_service_link",
  },
  privacy: {
    icon: <ShieldCheck />,
    titleKey: "acc_support_privacy_policy",
    linkKey: "acc_support_privacy_policy_link",
  },
  purchase: {
    icon: <RowImage name="account/purchase_and_payment" />,
    titleKey: "acc_support_purchase_and_payment",
    linkKey: "acc_support_purchase_and_payment_link",
  },
  delivery: {
    icon: <RowImage name="account/delivery_policy" />,
    titleKey: "acc_support_delivery_policy",
    linkKey: "acc_support_delivery_policy_link",
  },
  returns: {
    icon: <RowImage name="account/return_policy" />,
    titleKey: "acc_support_return_policy",
    linkKey: "acc_support_return_policy_link",
  },
  operatingRules: {
    icon: <ListChecks />,
    titleKey: "acc_support_quy_che_hoat_dong",
    linkKey: "acc_support_quy_che_hoat_dong_link",
  },
};

/** A row that leads to a legal text. */
export function ListItemWebPage({ page }: { page: keyof typeof PAGES }) {
  const { icon, titleKey, linkKey } = PAGES[page];
  const open = () => navigator.push("/show-web-view", { title: text(titleKey), url: text(linkKey) });
  return <ListItemCommon icon={icon} titleKey={titleKey} onPress={open} />;
}
