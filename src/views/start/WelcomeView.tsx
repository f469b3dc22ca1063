/*
 * Shows two introductory slides under one index, which the pager, the buttons and the dots share.
 * A selection in the pager or a click on a button ends in show, which logs the slide and then
 * moves the index. The first slide offers skip and next, the last one a finish button. Finishing
 * leads to the home page, or first through the choice of a store when there is none yet.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { Dots } from "~/ui/Dots";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { LanguageButton } from "~/ui/LanguageButton";
import { navigator } from "~/ui/navigator/Navigator";
import { Pager } from "~/ui/Pager";
import { PageTitle } from "~/ui/PageTitle";
import { chooseFirstStore } from "./chooseFirstStore";
import styles from "./WelcomeView.module.css";

const PICTURES = "/assets/images/welcome";

/** Two slides that introduce the app. */
export const WelcomeView = observer(function WelcomeView() {
  // The code is part of the picture names: with "en" the first slide loads 01/en.svg and
  // 01/image-en.svg. A new language needs both of these and a title in 02, while 02/image.svg
  // serves all languages.
  const { languageCode: language } = GlobalConfig;
  const [current, setCurrent] = useState(0);
  // With no dependencies the view is logged once per mount, not again on a change of slide.
  useEffect(() => appAnalytics.logUsingChooseStore("Intro_view"), []);

  // Slides count from 0, so the second one is logged as "1".
  const show = (slide: number) => {
    appAnalytics.logWelcomePage(`${slide}`);
    setCurrent(slide);
  };
  // Of two slides, the next one is also the last one.
  const showLast = (event: "Intro_next_click" | "Intro_skip_click") => {
    appAnalytics.logUsingChooseStore(event);
    show(1);
  };
  const finish = () => {
    appAnalytics.logUsingChooseStore("Intro_find_click");
    // -1 stands for no store. chooseFirstStore then does the navigation itself, so no page is
    // opened here.
    if (GlobalConfig.storeId === -1) void behindLoading(chooseFirstStore);
    else void navigator.replace("/home");
  };

  return (
    <div className={styles.page}>
      <PageTitle>{text("welcome")}</PageTitle>
      <Pager index={current} onSelect={show}>
        <section className={styles.slide}>
          <img src={`${PICTURES}/01/${language}.svg`} width={312} height={96} alt={text("welcome_slide_1")} />
          <img src={`${PICTURES}/01/image-${language}.svg`} width={351} height={400} alt="" />
        </section>
        <section className={styles.slide}>
          <img src={`${PICTURES}/02/${language}.svg`} width={312} height={96} alt={text("welcome_slide_2")} />
          <img src={`${PICTURES}/02/image.svg`} width={351} height={380} alt="" />
        </section>
      </Pager>
      <div className={styles.language}>
        <LanguageButton />
      </div>
      <div className={styles.controls}>
        {current === 0 ? (
          <>
            <button type="button" className={styles.step} onClick={() => showLast("Intro_skip_click")}>
              {text("welcome_btn_skip")}
            </button>
            <button type="button" className={styles.step} onClick={() => showLast("Intro_next_click")}>
              {text("welcome_btn_next")}
            </button>
          </>
        ) : (
          <div className={styles.finish}>
            <PrimaryButton isPale onPress={finish}>
              {text("welcome_btn_finish")}
            </PrimaryButton>
          </div>
        )}
      </div>
      <Dots count={2} current={current} className={styles.dots} />
    </div>
  );
});
