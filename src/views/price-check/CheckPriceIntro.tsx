/*
 * Introduces the price check and prepares it while the shopper reads. On mounting, the page logs
 * the view and starts looking for the position, which `findPosition` puts into the shared
 * `CheckPriceProductProvider`, where `enterStore` later measures the distance to the store. The
 * provider's config and the loyalty data choose between the ordinary texts and those ending in
 * `_vip`. The button at the foot hands over to `startCheck`.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { CheckPriceProductProvider } from "~/provider/price-check/CheckPriceProductProvider";
import { ThemeManager } from "~/theme/ThemeManager";
import { zuTheme } from "~/theme/themes";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { PageFoot } from "~/ui/PageFoot";
import styles from "./CheckPriceIntro.module.css";
import { findPosition } from "./findPosition";
import { Questions } from "./Questions";
import { startCheck } from "./startCheck";

/** Explains the price check, and leads to it. */
export const CheckPriceIntro = observer(function CheckPriceIntro() {
  // There may be no config yet. The ordinary texts then show first, and a card holder's replace
  // them once `vip` has arrived.
  const config = useLoaded(read(CheckPriceProductProvider).config);
  // A card holder may check prices from anywhere, where the back end says so.
  const suffix = config?.vip && GlobalConfig.userInfoLoyalty?.physicalCardId ? "_vip" : "";
  const { languageCode } = GlobalConfig;
  // Themes are compared by identity, so a copy of `zuTheme` would get the plain `scan` icon.
  const scanIcon = read(ThemeManager).currentThemeData === zuTheme ? "scan-zu" : "scan";
  // The empty list keeps this to the mounting of the page. Without it, a render caused by the
  // config or the theme would log another view and look for the position again.
  useEffect(() => {
    appAnalytics.logScanPrice("view_intro_page");
    // The phone then has it at hand when the shopper has read on.
    void findPosition();
  }, []);
  return (
    <>
      <AppBar title={text("check_price_title")} />
      <ScrollView>
        <img className={styles.banner} src={`/assets/images/checkprice/banner-${languageCode}.svg`} alt="" />
        <div className={styles.content}>
          <h2>{text("check_price_what_is")}</h2>
          <p>{text(`check_price_what_is_desc${suffix}`)}</p>
          <h2>{text("check_price_why_should")}</h2>
          <p className={styles.reason}>
            <img src={`/assets/images/checkprice/${scanIcon}.svg`} width={50} height={50} alt="" />
            {text("check_price_why_should_1")}
          </p>
          <Questions
            title={text("check_price_how_it_word")}
            file={`check_price_how${suffix}`}
            onToggle={() => appAnalytics.logScanPrice("how_it_work")}
          />
          <Questions
            title={text("check_price_faq")}
            file={`check_price_faq${suffix}`}
            onToggle={() => appAnalytics.logScanPrice("faq")}
          />
        </div>
      </ScrollView>
      <PageFoot>
        <PrimaryButton onPress={startCheck}>{text("check_price_scan_now")}</PrimaryButton>
      </PageFoot>
    </>
  );
});
