import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { BannerPosition } from "~/model/home/HomeBanner";
import { ConnectivityReconnect } from "~/ui/ConnectivityReconnect";
import { lazyView } from "~/ui/lazyView";
import { AppSlideshow } from "./banner/AppSlideshow";
import { BannerHead } from "./banner/BannerHead";
import styles from "./HomeAppbar.module.css";

const VoucherAndPoint = lazyView(async () => (await import("../voucher/VoucherAndPoint")).VoucherAndPoint);

/** The head of the home tab: the shop's banners, and what the member has. It leaves with the rest of the page. */
export const HomeAppbar = observer(function HomeAppbar({ isMember }: { isMember: boolean }) {
  const hasStore = GlobalConfig.storeId !== -1;
  return (
    <>
      <ConnectivityReconnect />
      {hasStore && (
        <BannerHead>
          <AppSlideshow position={BannerPosition.header} label={text("nav_home")} />
        </BannerHead>
      )}
      {isMember && (
        <div className={styles.member}>
          <VoucherAndPoint />
        </div>
      )}
    </>
  );
});
