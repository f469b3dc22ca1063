/*
 * Draws the whole account as one long page: who is signed in or an invitation to do so, the
 * orders, the membership rows and the help rows. Most rows only open another page through the
 * navigator. The state of the account comes from GlobalConfig and CardProvider, and remote
 * switches decide whether the rows about returns appear.
 */
import {
  ChevronRight,
  ClipboardList,
  CreditCard,
  Heart,
  History,
  IdCard,
  KeyRound,
  Newspaper,
  ReceiptText,
  Store,
  Ticket,
  UserRound,
} from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text } from "~/locale/AppTranslations";
import { formatPhone } from "~/locale/format";
import { CardProvider } from "~/provider/member/CardProvider";
import { useLoaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import { LumoPointBlock } from "../member/LumoPointBlock";
import styles from "./AccountSetting.module.css";
import { AccountFrame } from "./tab/AccountFrame";
import { GuestCard } from "./tab/GuestCard";
import { CallRow, ContactRow, QuestionsRow } from "./tab/helpRows";
import { ListItemNavigation } from "./tab/ListItemNavigation";
import { ListItemWebPage } from "./tab/ListItemWebPage";
import { OrderShortcuts } from "./tab/OrderShortcuts";
import { RowImage } from "./tab/RowImage";
import { ScanReceiptRow } from "./tab/ScanReceiptRow";

/**
 * The order here is the order on the page. Each page doubles as the React key of its row, so none
 * may stand twice. The "as const" keeps the paths as literal types instead of widening them to
 * string.
 */
const ROWS = [
  { icon: <Ticket />, titleKey: "vc_my_voucher", page: "/my-voucher" },
  { icon: <IdCard />, titleKey: "Quill Membership", page: "/quill_membership" },
  { icon: <UserRound />, titleKey: "Profile Info", page: "/profile_info" },
  { icon: <KeyRound />, titleKey: "Change PIN", page: "/change_pin" },
  { icon: <Heart />, titleKey: "acc_setting_favorite_product", page: "/favorite-product" },
  { icon: <CreditCard />, titleKey: "acc_setting_my_lumo_card", page: "/lumo" },
  { icon: <History />, titleKey: "acc_setting_lumo_history", page: "/account-lumo_history" },
  { icon: <ReceiptText />, titleKey: "acc_setting_receipt", page: "/receipts" },
  { icon: <Store />, titleKey: "acc_setting_favorite_store", page: "/my-store" },
  { icon: <Newspaper />, titleKey: "nav_newsfeed", page: "/newsfeed" },
] as const;

/** All of the account on one page, to which invitations lead. The tab has the same, more of it behind its rows. */
const AccountSetting = observer(function AccountSetting() {
  const { accountFullInfo } = read(CardProvider);
  // Used only to decide on the row for scanning receipts, which stays away until the information
  // is there.
  const information = useLoaded(accountFullInfo);
  // Being signed in isn't enough for the person's card: if loading the account information failed,
  // the guest card takes its place. While it is still loading, a signed-in shopper already sees
  // their card.
  const { userInfo, isLogin } = GlobalConfig;
  return (
    <AccountFrame phone={userInfo?.phone}>
      {isLogin && accountFullInfo.status !== "error" ? (
        <Person />
      ) : (
        <GuestCard
          messageKey="Join now to unlock exclusive benefits and offers tailored just for you. Sign In/Register to get started!"
          buttonKey="Sign in/Register"
        />
      )}
      <ListItemNavigation isForAll icon={<ClipboardList />} titleKey="e_order_history" page="/ecm-history" />
      <OrderShortcuts onOpen={tab => navigator.push("/ecm-history", { tab })} />

      <h2>{text("acc_setting_zu_vemo")}</h2>
      <LumoPointBlock />
      {ROWS.map(row => (
        <ListItemNavigation key={row.page} isForAll {...row} />
      ))}
      {information && <ScanReceiptRow />}

      <h2>{text("acc_setting_support")}</h2>
      <QuestionsRow />
      <ContactRow />
      <CallRow />
      <ListItemWebPage page="purchase" />
      <ListItemWebPage page="delivery" />
      {remoteSwitches.isOn("returnGoodsPolicy") && <ListItemWebPage page="returns" />}
      {remoteSwitches.isOn("returnGoods") && (
        <ListItemNavigation
          icon={<RowImage name="account/request_return" />}
          titleKey="acc_support_return_and_exchange"
          page="/exchange-and-return-request"
        />
      )}
      <ListItemWebPage page="terms" />
      <ListItemWebPage page="privacy" />
      <ListItemWebPage page="operatingRules" />
    </AccountFrame>
  );
});

/** Who has signed in, and the way to their profile. */
const Person = observer(function Person() {
  // Two records describe the same person. The first name comes from userInfo and, where that is
  // missing or empty, from the loyalty record; the phone comes from the loyalty record alone.
  const { userInfo, userInfoLoyalty } = GlobalConfig;
  // Without a loyalty record the phone is an empty string, so formatPhone gets a string then too.
  // Where it returns null or undefined, the number is shown as it came.
  const { phone = "", firstName } = userInfoLoyalty ?? {};
  // Only who came by the shop's login can have left it half-way.
  const isFinished = userInfo?.finishedMobileLoginFlow !== 0;
  // An unfinished login shows a notice in place of the name, even if a name is known. The button
  // leads to the profile in both cases.
  return (
    <button type="button" className={styles.person} onClick={() => navigator.push("/profile_info", {})}>
      <span>
        <b data-unfinished={!isFinished || undefined}>
          {isFinished ? userInfo?.firstName || firstName : text("acc_not_finish_title")}
        </b>
        <span>{formatPhone(phone) ?? phone}</span>
      </span>
      <ChevronRight />
    </button>
  );
});

/**
 * The component isn't exported, so other modules open the page through this function. The result
 * of pushView is dropped, and callers can't wait for the page to close.
 */
export function openAccountSetting(): void {
  void navigator.pushView(<AccountSetting />);
}
