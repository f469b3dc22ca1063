import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { exitApp } from "~/platform/app";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { PageFoot } from "~/ui/PageFoot";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./MaintainMode.module.css";

/** The back end is being worked on; there is nothing to do but leave. */
export const MaintainMode = observer(function MaintainMode() {
  const { maintainTitle, maintainDesc } = GlobalConfig.appInfo ?? {};
  return (
    <>
      <div className={styles.page}>
        <img src="/assets/images/welcome/icon-store.svg" width={170} alt="" />
        <PageTitle className={styles.title}>{maintainTitle || text("maintain_title")}</PageTitle>
        <p>{maintainDesc || text("maintain_desc")}</p>
      </div>
      <PageFoot>
        <PrimaryButton onPress={exitApp}>{text("exit")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
