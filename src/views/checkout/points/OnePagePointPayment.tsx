/*
 * Holds two amounts apart: the points being typed, kept in component state, and the points
 * applied, kept in PointPayment. Pressing confirm asks GetPointProvider first, checks the amount
 * against the order's price and then hands it to PointPayment; an effect copies the applied amount
 * back into the field. Applied points lock the field and turn the confirm button into a cancel
 * button, which sets them to 0. If the balance or the member's verification fails to load, a retry
 * takes the place of the whole form.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import { formatPrice } from "~/locale/format";
import { OrderPrices } from "~/provider/checkout/OrderPrices";
import { PointPayment } from "~/provider/checkout/PointPayment";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { LinkButton } from "~/ui/button/LinkButton";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { ProfileUpdateDialog } from "~/ui/dialog/ProfileUpdateDialog";
import { AmountField } from "~/ui/form/AmountField";
import { useLoaded } from "~/ui/Loaded";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { Section } from "~/ui/Section";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./OnePagePointPayment.module.css";

/** Lets the member pay with points. Each is worth a dong. */
export const OnePagePointPayment = observer(function OnePagePointPayment() {
  const [balance, prices, payment] = [read(GetPointProvider), read(OrderPrices), read(PointPayment)];
  const { verified } = read(UserStateProvider);
  // A plain false opens the profile dialog below. A value that isn't there yet opens none, but
  // still disables both buttons.
  const isVerified = useLoaded(verified);
  useLoaded(balance.pointResponse);
  const [typed, setTyped] = useState(0);
  // Set only when confirm is pressed, and cleared by the next change of the field, since the price
  // isn't compared while typing.
  const [isTooMuch, setTooMuch] = useState(false);
  const { points: applied } = payment;
  // Whatever takes them back, the field begins anew.
  useEffect(() => setTyped(applied), [applied]);

  const type = (points: number) => {
    setTyped(points);
    setTooMuch(false);
  };
  const apply = async () => {
    // The order tells too whether there are enough.
    if (!(await balance.getPointAndCheckProgramAvailableStore({ isOptional: true }))) return setTyped(0);
    // An amount equal to the price passes, so points can cover all of it: at a price of 50000,
    // 50000 is applied and 50001 is refused.
    if (typed > prices.withoutPoints) return setTooMuch(true);
    if (typed === 0) return;
    // The field isn't set here: the new applied amount reaches it through the effect above.
    payment.setPointPayment(typed);
    AppSnackBar.showSimpleTopFlash("apply_point_payment_success");
  };
  // Until the response has data the minimum is 0, and then no amount counts as too small.
  const minimum = balance.pointResponse.data?.minimumPoints ?? 0;
  // The refusal from the last press goes before the faults found while typing. Any key here also
  // disables the confirm button.
  const faultKey = isTooMuch ? "point_less_than_total" : faultOf(typed, balance.point, minimum);
  const title = (
    <span className={styles.title}>
      {text("redeem_quill_point")}
      <img src="/assets/images/voucher/point.svg" width={20} height={20} alt="" />
    </span>
  );
  // Only the responses that failed are loaded again, so one that succeeded keeps its data.
  const failed = [balance.pointResponse, verified].filter(({ status }) => status === "error");
  if (failed.length > 0) {
    return (
      <Section title={title}>
        <SomethingWentWrong onPress={() => failed.map(response => response.load())} />
      </Section>
    );
  }
  // The link for using everything fills in the smaller of price and balance: 80000 points against
  // a price of 50000 give 50000. It only types the amount, which must still be confirmed.
  return (
    <Section
      title={title}
      action={
        applied === 0 && (
          <LinkButton onPress={() => type(Math.min(prices.withoutPoints, balance.point))}>
            {text("use_all")}
          </LinkButton>
        )
      }
    >
      {isVerified === false && <ProfileUpdateDialog point beforeView="/ecm-one-page-checkout-view" />}
      <div className={styles.row}>
        <div>
          <AmountField
            amount={typed}
            onChange={type}
            label={text("quill_point")}
            hint={text("input_point_to_exchange")}
            fault={applied > 0 ? undefined : faultKey && textFormat(faultKey, [formatPrice(minimum)])}
            disabled={applied > 0 || balance.point === 0}
          />
        </div>
        {applied > 0 ? (
          <PrimaryButton isPale disabled={!isVerified} onPress={() => payment.setPointPayment(0)}>
            {text("cancel")}
          </PrimaryButton>
        ) : (
          <PrimaryButton isPale disabled={!isVerified || faultKey !== undefined} onPress={apply}>
            {text("point_confirm")}
          </PrimaryButton>
        )}
      </div>
      <p className={styles.balance}>
        <img src="/assets/images/quill_logo.svg" width={24} height={24} alt="" />
        <b>{balance.shown.point}</b> {text("points_unit")}
      </p>
    </Section>
  );
});

/**
 * Gives the key of the text to show, or undefined when the amount is fine. With a balance of 5000
 * and a minimum of 1000, 6000 exceeds the balance, 500 is below the minimum, and 1000 passes. 0 is
 * no fault, so an untouched field shows no alert; apply ends without effect on it.
 */
function faultOf(typed: number, balance: number, minimum: number): string | undefined {
  if (typed > balance) return "balance_isnot_enough";
  return typed > 0 && typed < minimum ? "minimum_point_alert" : undefined;
}
