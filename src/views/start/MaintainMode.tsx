import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import { NoticePage } from "~/ui/NoticePage";

/** The back end is being worked on; there is nothing to do but leave. */
export const MaintainMode = observer(function MaintainMode() {
  const { maintainTitle, maintainDesc } = GlobalConfig.appInfo ?? {};
  return (
    <NoticePage
      image="welcome/icon-store"
      width={170}
      title={maintainTitle || text("maintain_title")}
      message={maintainDesc || text("maintain_desc")}
      button={text("exit")}
      onPress={exitApp}
    />
  );
});
