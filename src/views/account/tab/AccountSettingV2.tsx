import {
  ClipboardList,
  FileText,
  Headset,
  Heart,
  IdCard,
  ReceiptText,
  ShieldCheck,
  Store,
} from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import { openOutside } from "~/platform/app";
import { AppBar } from "~/ui/AppBar";
import { ECMIcon } from "~/views/cart/ECMIcon";
import { SignInCard } from "~/views/home/SignInCard";
import { VoucherAndPoint } from "~/views/voucher/VoucherAndPoint";
import { LanguageChoice } from "../LanguageChoice";
import styles from "./AccountSettingV2.module.css";
import { ListItemNavigation } from "./ListItemNavigation";
import { MemberCard } from "./MemberCard";
import { OrderShortcuts } from "./OrderShortcuts";
import { SignOutButton } from "./SignOutButton";

/** The account tab: who is signed in, their orders, and the way to everything about them and the app. */
export const AccountSettingV2 = observer(function AccountSettingV2() {
  const { isLogin, appInfo } = GlobalConfig;
  const website = appInfo?.linkWebsiteBCT;
  return (
    <>
      <AppBar title={text("acc_setting_account")} actions={<ECMIcon source="account" />} />
      <div className={styles.content}>
        {isLogin ? (
          <>
            <MemberCard />
            <VoucherAndPoint />
          </>
        ) : (
          <SignInCard />
        )}
        <ListItemNavigation icon={<ClipboardList />} titleKey="e_order_history" page="/ecm-history" />
        <OrderShortcuts />

        <h2>{text("acc_setting_zu_vemo")}</h2>
        <ListItemNavigation icon={<IdCard />} titleKey="quill_membership" page="/quill_membership" />
        <ListItemNavigation icon={<ReceiptText />} titleKey="acc_setting_receipt" page="/receipts" />
        <ListItemNavigation
          icon={<Heart />}
          titleKey="acc_setting_favorite_product"
          page="/favorite-product"
        />
        <ListItemNavigation icon={<Store />} titleKey="acc_setting_favorite_store" page="/my-store" />
        {isLogin && (
          <ListItemNavigation
            icon={<ShieldCheck />}
            titleKey="acc_setting_app_security"
            page="/app_security"
          />
        )}

        <h2>{text("acc_setting_support")}</h2>
        <ListItemNavigation
          icon={<img src="/assets/images/quill_logo.svg" width={22} height={22} alt="" />}
          titleKey="about_quill"
          page="/quill_about"
        />
        <ListItemNavigation icon={<Headset />} titleKey="acc_setting_call" page="/supportpage" />

        <h2>{text("acc_setting_terms")}</h2>
        <ListItemNavigation icon={<FileText />} titleKey="acc_support_terms_service" page="/termspage" />

        <h2>{text("acc_setting_languages")}</h2>
        <LanguageChoice />

        <footer className={styles.foot}>
          {website && (
            <button type="button" onClick={() => openOutside(website)}>
              <img src="/assets/images/ui/logo_bct.svg" height={45} alt="Bộ Công Thương" />
            </button>
          )}
          {isLogin && <SignOutButton />}
          <small>{`${text("acc_setting_version")} ${settings.version}`}</small>
        </footer>
      </div>
    </>
  );
});
