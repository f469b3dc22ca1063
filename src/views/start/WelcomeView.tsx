import { observer } from "mobx-react-lite";
import { type UIEvent, useEffect, useRef, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { LanguageButton } from "~/ui/LanguageButton";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./WelcomeView.module.css";

const PICTURES = "/assets/images/welcome";

/** Two slides that introduce the app. */
export const WelcomeView = observer(function WelcomeView() {
  const { languageCode: language } = GlobalConfig;
  const slides = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(0);
  useEffect(() => appAnalytics.logUsingChooseStore("Intro_view"), []);

  const follow = ({ currentTarget: { scrollLeft, clientWidth } }: UIEvent) => {
    const slide = Math.round(scrollLeft / clientWidth);
    if (slide === current) return;
    appAnalytics.logWelcomePage(`${slide}`);
    setCurrent(slide);
  };
  // Of two slides, the next one is also the last one.
  const showLast = (event: "Intro_next_click" | "Intro_skip_click") => {
    appAnalytics.logUsingChooseStore(event);
    slides.current?.scrollTo({ left: slides.current.scrollWidth, behavior: "smooth" });
  };
  const finish = () => {
    appAnalytics.logUsingChooseStore("Intro_find_click");
    void navigator.replace("/home");
  };

  return (
    <div className={styles.page}>
      <PageTitle>{text("welcome")}</PageTitle>
      <div ref={slides} className={styles.slides} onScroll={follow}>
        <section className={styles.slide}>
          <img src={`${PICTURES}/01/${language}.svg`} width={312} height={96} alt={text("welcome_slide_1")} />
          <img src={`${PICTURES}/01/image-${language}.svg`} width={351} height={400} alt="" />
        </section>
        <section className={styles.slide}>
          <img src={`${PICTURES}/02/${language}.svg`} width={312} height={96} alt={text("welcome_slide_2")} />
          <img src={`${PICTURES}/02/image.svg`} width={351} height={380} alt="" />
        </section>
      </div>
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
      <div className={styles.dots}>
        <span data-current={current === 0} />
        <span data-current={current === 1} />
      </div>
    </div>
  );
});
