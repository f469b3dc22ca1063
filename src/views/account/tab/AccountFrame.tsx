/*
 * Puts a common frame around the content of the account pages: the bar with the cart icon above,
 * and the language choice, the foot and the floating cart button below. What the foot holds
 * follows GlobalConfig: a signed-in customer can sign out, a guest is offered the sign-in. For the
 * numbers in the developers' list, the version also becomes a button that opens the developer
 * page.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { openOutside } from "~/platform/app";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { openSignIn } from "~/ui/openSignIn";
import { ECMFloatButton } from "~/views/cart/ECMFloatButton";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { openDevPage } from "../DevPageView";
import { LanguageChoice } from "../LanguageChoice";
import styles from "./AccountFrame.module.css";
import { SignOutButton } from "./SignOutButton";

interface Props {
  /** The signed-in customer's number. A developer's opens their page with two taps on the version. */
  phone?: string;
  /**
   * The page's own part, set between the bar and the language choice.
   */
  children: ReactNode;
}

/** What the pages of the account begin and end with. */
export const AccountFrame = observer(function AccountFrame({ phone = "", children }: Props) {
  const { isLogin, appInfo } = GlobalConfig;
  // Without this address, the logo that links to it is left out as well.
  const website = appInfo?.linkWebsiteBCT;
  // Both are needed: a listed number counts only while its customer is signed in. A page that
  // passes no phone never offers the way to the developer page.
  const isDeveloper = isLogin && settings.developerPhones.includes(phone);
  // Made once and placed either inside the button or bare, so the version looks the same to
  // everyone.
  const version = <small>{`${text("acc_setting_version")} ${settings.version}`}</small>;
  return (
    <>
      <AppBar title={text("acc_setting_account")} actions={<ECMIcon source="account" />} />
      <div className={styles.content}>
        {children}
        <LanguageChoice />
        <footer className={styles.foot}>
          {website && (
            <button type="button" onClick={() => openOutside(website)}>
              <img src="/assets/images/ui/logo_bct.svg" height={45} alt="Bộ Công Thương" />
            </button>
          )}
          {isLogin ? (
            <SignOutButton />
          ) : (
            <PrimaryButton isPale onPress={() => openSignIn()}>
              {text("acc_setting_not_register_btn")}
            </PrimaryButton>
          )}
          {isDeveloper ? (
            <button type="button" onDoubleClick={openDevPage}>
              {version}
            </button>
          ) : (
            version
          )}
        </footer>
        <ECMFloatButton />
      </div>
    </>
  );
});
