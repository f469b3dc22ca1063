/*
 * Offers the welcome voucher on a page that the back button can't leave, and saves it on a press.
 * The component only draws the page; the functions below it carry the flow, reading GlobalConfig
 * afresh at each press. A guest is led to the sign-in and has to press again afterwards, while a
 * member's save ends in one of two dialogs. Each of these paths leads back to "/home" or leaves
 * the page open for another try.
 */
import { when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { dataOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { inThisRun, read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { CardProvider } from "~/provider/member/CardProvider";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { givenOrNot } from "~/provider/voucher/givenOrNot";
import { SavedVouchers } from "~/provider/voucher/SavedVouchers";
import { VoucherRepository } from "~/repository/voucher/VoucherRepository";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { appRequestLogin } from "~/ui/dialog/appRequestLogin";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppNetworkImage } from "~/ui/image/AppNetworkImage";
import { absoluteImageAddress } from "~/ui/image/imageAddress";
import { useBack } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { PageTitle } from "~/ui/PageTitle";
import styles from "./LandingPageVoucher.module.css";

/** Welcomes who has just got a points card, with a voucher. */
export const LandingPageVoucher = observer(function LandingPageVoucher() {
  const voucher = GlobalConfig.appInfo?.ldpVoucher;
  // Until the picture of the button has loaded, a plain button stands in for it. The picture's
  // button is already mounted but hidden, so that its image loads and can report it. Without a
  // picture, or when it fails to load, the plain button stays.
  const [hasPicture, setHasPicture] = useState(false);
  // Answering true keeps the back button from closing the page, so the calls of popUntil below are
  // the ways out.
  useBack(() => true);
  useEffect(() => appAnalytics.logCommonEvent("load_lp_welcome_voucher"), []);
  return (
    <div className={styles.page}>
      <PageTitle className="visually-hidden">{text("vc_voucher_code")}</PageTitle>
      <img className={styles.corner} src="/assets/images/voucher/ldp_00.svg" alt="" />
      {["ldp_01", "ldp_02", "ldp_03"].map(name => (
        <img key={name} src={`/assets/images/voucher/${name}.svg`} alt="" />
      ))}
      {voucher && (
        <div className={styles.voucher}>
          <AppNetworkImage image={voucher.coupon} />
        </div>
      )}
      {!hasPicture && (
        <PrimaryButton isPale onPress={save}>
          {text("vc_save_1")}
        </PrimaryButton>
      )}
      {voucher?.button && (
        <button type="button" hidden={!hasPicture} className={styles.save} onClick={save}>
          <img
            src={absoluteImageAddress(voucher.button)}
            alt={text("vc_save_1")}
            onLoad={() => setHasPicture(true)}
          />
        </button>
      )}
    </div>
  );
});

async function save(): Promise<void> {
  appAnalytics.logCommonEvent("save_btn_welcome_voucher");
  const { ldpVoucher, multiCouponsNewCustomer } = GlobalConfig.appInfo ?? {};
  // With no voucher configured there is nothing to save, and staying would leave the user stuck
  // here.
  if (!ldpVoucher) return navigator.popUntil("/home");
  if (GlobalConfig.isGuest) return askToSignIn();
  const coupon = multiCouponsNewCustomer?.coupons?.[0];
  // The coupon's value serves as the voucher's id. Without a coupon the id is undefined, but then
  // no request is made and the failure dialog follows.
  const voucher = { id: coupon?.value, campaignId: 0, vouchersType: "PMH" } as const;
  const wanted = { voucherId: voucher.id, type: voucher.vouchersType };
  const answer =
    coupon && (await behindLoading(() => givenOrNot(VoucherRepository.saveVoucher(wanted), voucher)));
  // The session has ended, which the sign-in says.
  if (GlobalConfig.isGuest) return;
  const given = answer && dataOf(answer);
  // The voucher is marked as saved even if the member had it before, so that its cards elsewhere
  // show it. The count goes up only for a new one, or a second save would count it twice.
  if (given) read(SavedVouchers).add(voucher);
  if (given?.isNew) read(GetPointProvider).increaseVoucher();
  appAnalytics.logCommonEvent("receive_welcome_voucher", { status: given ? 1 : 0 });
  // Not awaited, so the dialog doesn't wait for the member's status.
  void read(CardProvider).getUserInfoStatus();
  await (given ? successDialog() : failedDialog());
}

/** A link may bring a guest. Who won't sign in goes home, as there is no way back from here. */
async function askToSignIn(): Promise<void> {
  // Kept before the sign-in is asked for, because navigator.page may be another page afterwards.
  const { page } = navigator;
  await appRequestLogin(text("vc_request_login"));
  // Waits until this page is in front again or has been closed. If the question is simply
  // dismissed, the page is still in front and the wait ends at once.
  await inThisRun(when(() => navigator.page === page || !page?.isOpen));
  // A page that is closed already needs no way home, and a member who has just signed in stays to
  // press the button again.
  if (page?.isOpen && GlobalConfig.isGuest) navigator.popUntil("/home");
}

async function successDialog(): Promise<void> {
  await ask({
    icon: <img src="/assets/images/order_online/icon-success.svg" width={80} height={80} alt="" />,
    title: text("landing_page_voucher_popup_title"),
    message: text("landing_page_voucher_popup_desc"),
    answers: { close: text("landing_page_voucher_popup_btn") },
  });
  appAnalytics.logCommonEvent("confirm_welcome_voucher");
  // Going home first removes the welcome page from the stack, so that back from "/my-voucher"
  // doesn't return to it.
  navigator.popUntil("/home");
  void navigator.push("/my-voucher");
}

async function failedDialog(): Promise<void> {
  await ask({
    icon: <img src="/assets/images/order_online/icon-hotline.svg" width={80} height={80} alt="" />,
    title: text("landing_page_voucher_popup_title_failed"),
    message: text("landing_page_voucher_popup_desc_failed"),
    answers: { close: text("landing_page_voucher_popup_btn") },
  });
  navigator.popUntil("/home");
}
