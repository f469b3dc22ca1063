import { CircleHelp, MessageCircle, Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { openOutside } from "~/platform/app";
import { AppBar } from "~/ui/AppBar";
import { ListItemCommon } from "./ListItemCommon";
import { ListItemNavigation } from "./ListItemNavigation";

/** The ways to somebody who helps. */
export const SupportCenter = observer(function SupportCenter() {
  const { appInfo } = GlobalConfig;
  const hotline = (appInfo?.hotlineNumber ?? settings.hotline).replaceAll(" ", "");
  return (
    <>
      <AppBar title={text("acc_setting_support_center")} />
      <div>
        <ListItemCommon
          icon={<Phone />}
          titleKey="acc_setting_call"
          onPress={() => openOutside(`tel:${hotline}`)}
        />
        <ListItemNavigation icon={<CircleHelp />} titleKey="acc_setting_faq" page="/account-faq" />
        {appInfo?.supportForm === 1 && (
          <ListItemNavigation
            icon={<MessageCircle />}
            titleKey="acc_setting_contact"
            page="/account-contact"
          />
        )}
      </div>
    </>
  );
});
