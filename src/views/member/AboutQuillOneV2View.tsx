/*
 * Lays out a page about the membership from translated texts and fixed pictures, in parts one
 * below the other. The small helpers at the bottom turn translation keys into headings and
 * paragraphs. The page loads nothing and keeps no state of its own; what varies is the block for
 * signing up, which shows while nobody is signed in.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ScrollView } from "~/ui/list/ScrollView";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./AboutQuillOneV2View.module.css";
import { BrandCard } from "./BrandCard";

const PICTURES = "/assets/images/about-quillone";

/** What the membership programme is, and what a member has of it. */
export const AboutQuillOneV2View = observer(function AboutQuillOneV2View() {
  // Signing up replaces this page instead of stacking on it, so going back from the sign-in
  // doesn't return here.
  return (
    <>
      <AppBar title={text("about_quill")} />
      <ScrollView>
        <div className={styles.welcome}>
          <h2>{text("about_quill")}</h2>
          <p>{text("about_quill_welcome_first_v2")}</p>
          <p>{text("about_quill_welcome_second_v2")}</p>
        </div>
        <Part titleKey="member_benifits">
          <Benefits icon="quill" titleKey="earn_quill_points" />
          <Benefits icon="e-cash" titleKey="redeem_rewards" />
          <Benefits icon="promotion" titleKey="exclusive_promotions" />
        </Part>
        <Part titleKey="where_and_how_earn_point">
          <p>{text("where_and_how_earn_point_desc")}</p>
          <img src={`${PICTURES}/how-to-earn-point.svg`} width={240} height={74} alt="" />
          <Rate>{text("200_vnd_to_point")}</Rate>
        </Part>
        <Part titleKey="where_and_how_use_point">
          <p>{text("where_and_how_use_point_desc")}</p>
          <img src={`${PICTURES}/how-to-use-point.svg`} width={240} height={74} alt="" />
          <Rate>{text("point_to_vnd")}</Rate>
        </Part>
        <Part titleKey="other_member_benefits">
          <BrandCard />
        </Part>
        {!GlobalConfig.isLogin && (
          <div className={styles.register}>
            <p>{text("about_quill_slg")}</p>
            <PrimaryButton onPress={() => navigator.replace("/sign_in")}>{text("register")}</PrimaryButton>
          </div>
        )}
      </ScrollView>
    </>
  );
});

const Part = observer(function Part({ titleKey, children }: { titleKey: string; children: ReactNode }) {
  return (
    <section className={styles.part}>
      <h2>{text(titleKey)}</h2>
      {children}
    </section>
  );
});

/**
 * Both the picture and the description are derived from the props: icon "quill" gives
 * /assets/images/about-quillone/quill-circle-icon.svg, and titleKey "earn_quill_points" takes its
 * description from "earn_quill_points_desc". A new benefit therefore needs a picture and two texts
 * under matching names.
 */
const Benefits = observer(function Benefits({ icon, titleKey }: { icon: string; titleKey: string }) {
  return (
    <div className={styles.benefit}>
      <img src={`${PICTURES}/${icon}-circle-icon.svg`} width={88} height={88} alt="" />
      <h3>{text(titleKey)}</h3>
      <p>{text(`${titleKey}_desc`)}</p>
    </div>
  );
});

/** What a point costs, or is worth, at the brand. */
function Rate({ children }: { children: ReactNode }) {
  // The words arrive as children that are already translated, so both rates share the picture and
  // differ in their words alone.
  return (
    <div className={styles.rate}>
      <img src={`${PICTURES}/brand_logo_zu_hyper.svg`} width={120} height={74} alt="Zu!" />
      <b>{children}</b>
    </div>
  );
}
