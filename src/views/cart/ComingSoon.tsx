import { observer } from "mobx-react-lite";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { navigator } from "~/ui/navigator/Navigator";
import { ServerWords } from "~/ui/ServerWords";
import { NoStore } from "../store/NoStore";
import styles from "./ComingSoon.module.css";

/** Stands in for the shop of a store that doesn't sell online. */
export const ComingSoon = observer(function ComingSoon() {
  if (GlobalConfig.storeId === -1) return <NoStore />;
  const message = currentStore.findCurrentStore()?.messageOffSaleOnline;
  return (
    <div className={styles.page}>
      <img src="/assets/images/order_online/coming-soon.svg" width={119} height={108} alt="" />
      <h2>{text("e_order_coming_soon_title")}</h2>
      <ServerWords>{message || text("e_order_coming_soon_body")}</ServerWords>
      <PrimaryButton onPress={() => navigator.push("/choose-store")}>{text("s_changestore")}</PrimaryButton>
    </div>
  );
});
