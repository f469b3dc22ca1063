/*
 * Draws the page where points are typed in and exchanged for a cash voucher. The typed number is
 * the one piece of state held here; balance, minimum and campaign come from GetPointProvider. On
 * opening, points and store are checked, and the page closes where the check fails. Each new
 * number goes through faultOf, whose key becomes the words given to the field and also locks the
 * button. A press hands campaign and number to exchangeCash, which does the asking and the
 * exchange.
 */
import { Ticket } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useId, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { dong, formatPrice } from "~/locale/format";
import { dayOf } from "~/locale/formatTime";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ProfileUpdateDialog } from "~/ui/dialog/ProfileUpdateDialog";
import { useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageFoot } from "~/ui/PageFoot";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { showCondition } from "../VoucherCondition";
import { exchangeCash } from "./exchangeCash";
import { faultOf } from "./faultOf";
import { PointsField } from "./PointsField";
import styles from "./RedeemCashCouponView.module.css";

/** Turns points into a voucher that is as good as cash. A point is worth a dong. */
export const RedeemCashCouponView = observer(function RedeemCashCouponView() {
  const points = read(GetPointProvider);
  // Only a plain false counts below as unverified: as long as the answer isn't there, the profile
  // dialog isn't shown, nor is the button locked by it.
  const isVerified = useLoaded(read(UserStateProvider).verified);
  const campaign = useLoaded(points.cashCampaign);
  const [typed, setTyped] = useState(0);
  const close = useClose();
  const fieldId = useId();
  // An effect event, so that the effect below can run with an empty dependency list and still call
  // the close of the latest render.
  const open = useEffectEvent(async () => {
    if (!(await points.getPointAndCheckProgramAvailableStore())) close();
  });
  useEffect(() => {
    void open();
    const event = { ...storeOfEvent(), previous_screen_name: "Home screen" };
    appAnalytics.logLoyaltyNewEventSystem("042.000", "load_page_cash_voucher", event);
  }, []);

  const { data: balance } = points.pointResponse;
  // Until the balance has come the minimum is 0, so faultOf then finds no number too small; the
  // balance and the step of 1000 still count.
  const minimum = balance?.minimumPoints ?? 0;
  const faultKey = faultOf(typed, points.point, minimum);
  const exchange = async () => {
    // The number is cleared only after a success, say from 50,000 to 0, which locks the button
    // again. Where the member backs out or the exchange fails it stays, to be tried once more.
    if (campaign && (await exchangeCash(campaign, typed))) setTyped(0);
  };
  const expiry = dayOf(balance?.validTo ?? "");
  // A typed 0 has to be tested apart from faultKey, since faultOf finds no fault in it. Where the
  // campaign failed to load, the button gives way to SomethingWentWrong, which loads it again.
  return (
    <>
      <AppBar title={text("cash_voucher")} />
      <ScrollView>
        <div className={styles.content}>
          <div className={styles.balance}>
            <span>
              <img src="/assets/images/quill_logo.svg" width={24} height={24} alt="" />
              <b>{points.shown.point}</b> {text("points_unit")}
            </span>
            <button type="button" onClick={() => navigator.replace("/loyalty_my_wallet")}>
              <Ticket size={20} /> <b>{points.shown.totalVouchers}</b>{" "}
              {text(points.totalVouchers === 1 ? "one_voucher" : "vouchers")}
            </button>
          </div>
          {(balance?.points ?? 0) > 0 && expiry && (
            <p>
              <b>{formatPrice(balance?.points ?? 0)}</b>
              {text("point_time_expire")}
              {expiry}
            </p>
          )}
          {isVerified === false && <ProfileUpdateDialog point={false} beforeView="/redeem_cash_coupon" />}
          <PointsField
            id={fieldId}
            typed={typed}
            balance={points.point}
            fault={faultKey && textFormat(faultKey, [formatPrice(minimum)])}
            onChange={setTyped}
          />
          <p className={styles.rate}>{text("cash_voucher_rate")}</p>
          <label className={styles.voucher} htmlFor={fieldId}>
            <img src="/assets/images/voucher/cash_voucher.svg" alt="" />
            <span>{text("cash_voucher")}</span>
            <b>{dong(typed)}</b>
          </label>
          <p>{text("where_to_user")}</p>
          {campaign && (
            <button type="button" className={styles.terms} onClick={() => showCondition(campaign)}>
              {text("terms_conditions_first")}
              {text("terms_conditions_second")}
            </button>
          )}
        </div>
      </ScrollView>
      <PageFoot>
        {points.cashCampaign.status === "error" ? (
          <SomethingWentWrong onPress={() => points.cashCampaign.load()} />
        ) : (
          <PrimaryButton
            disabled={typed === 0 || faultKey !== undefined || !campaign || isVerified === false}
            onPress={exchange}
          >
            {text("exchange")}
          </PrimaryButton>
        )}
      </PageFoot>
    </>
  );
});
