/*
 * Composes the account tab out of cards and rows, choosing by the sign-in state in GlobalConfig. A
 * signed-in member gets their card and vouchers, a guest an invitation to sign in. The navigation
 * rows only name a page and leave it to ListItemNavigation whether a guest has to sign in before
 * it opens. The order tiles don't pass through such a row, so the tab wraps their navigation in
 * asMember itself and sends the pressed tile's tab number along to the history page.
 */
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
import { text } from "~/locale/AppTranslations";
import { asMember } from "~/ui/asMember";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoPointBlock } from "~/views/member/LumoPointBlock";
import { VoucherAndPoint } from "~/views/voucher/VoucherAndPoint";
import { AccountFrame } from "./AccountFrame";
import { GuestCard } from "./GuestCard";
import { ListItemNavigation } from "./ListItemNavigation";
import { MemberCard } from "./MemberCard";
import { OrderShortcuts } from "./OrderShortcuts";
import { RowImage } from "./RowImage";
import { ScanReceiptRow } from "./ScanReceiptRow";

/** The account tab: who is signed in, their orders, and the way to everything about them and the app. */
export const AccountSettingV2 = observer(function AccountSettingV2() {
  // The profile can be absent, hence the optional phone for the frame. The cards are chosen by
  // isLogin and not by the profile: when someone is signed in but has no profile here, MemberCard
  // draws nothing and no guest card takes its place.
  const { isLogin, userInfoLoyalty } = GlobalConfig;
  return (
    <AccountFrame phone={userInfoLoyalty?.phone}>
      {isLogin ? (
        <>
          <MemberCard />
          <VoucherAndPoint />
        </>
      ) : (
        <GuestCard messageKey="home_screen_not_signin" buttonKey="register_signin" />
      )}
      <ListItemNavigation icon={<ClipboardList />} titleKey="e_order_history" page="/ecm-history" />
      <OrderShortcuts onOpen={tab => asMember(() => navigator.push("/ecm-history", { tab }))} />

      <h2>{text("acc_setting_zu_vemo")}</h2>
      <LumoPointBlock />
      <ListItemNavigation icon={<IdCard />} titleKey="quill_membership" page="/quill_membership" />
      <ListItemNavigation icon={<ReceiptText />} titleKey="acc_setting_receipt" page="/receipts" />
      <ListItemNavigation icon={<Heart />} titleKey="acc_setting_favorite_product" page="/favorite-product" />
      <ListItemNavigation icon={<Store />} titleKey="acc_setting_favorite_store" page="/my-store" />
      {isLogin && (
        <ListItemNavigation icon={<ShieldCheck />} titleKey="acc_setting_app_security" page="/app_security" />
      )}
      <ScanReceiptRow />

      <h2>{text("acc_setting_support")}</h2>
      <ListItemNavigation icon={<RowImage name="quill_logo" />} titleKey="about_quill" page="/quill_about" />
      <ListItemNavigation icon={<Headset />} titleKey="acc_setting_call" page="/supportpage" />

      <h2>{text("acc_setting_terms")}</h2>
      <ListItemNavigation icon={<FileText />} titleKey="acc_support_terms_service" page="/termspage" />

      <h2>{text("acc_setting_languages")}</h2>
    </AccountFrame>
  );
});
