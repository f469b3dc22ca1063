/*
 * Reports what happens around a member's account to analytics, to attribution, or to both under
 * one name. These calls keep no state of their own and send at once, apart from a registration
 * step. That one first reads a campaign's store from storage, so its events go out after the
 * caller has moved on. On the way it may write the source of the shared store selection, which its
 * second attribution event then tells.
 */
import { analytics } from "~/platform/analytics";
import { attribution } from "~/platform/attribution";
import { currentStore } from "../currentStore";
import { GlobalConfig } from "../GlobalConfig";
import { StorageManager } from "../storage/StorageManager";
import type { VoucherCodes } from "./eventCodes";
import { dotted, logToBoth, type Values } from "./logToBoth";
import { storeSelection } from "./storeSelection";

/** Signing in, registering, and what a member has: vouchers and receipts. */
export const memberEvents = {
  logLoggedStatus(status: "yes" | "no"): void {
    logToBoth("logged_status", { status });
  },

  logAccountStatus(statusName: "otp_request" | "otp_success" | " otp_fail" | "login"): void {
    analytics.logEvent(statusName);
    // Attribution gets the status a second time as a value, while analytics gets the bare name.
    attribution.logEvent(statusName, { status_name: statusName });
  },

  /** The customer signed in on the way to the checkout. */
  logLoginEcommerce(): void {
    attribution.logEvent("af_login");
  },

  /** A step of the registration, with the store that the member came from. */
  logAccountRegister(step: RegisterStep, eventName?: RegisterStep): void {
    // Not awaited: the caller goes on, for instance to the next page, while storage is still being
    // read.
    void logRegistration(step, eventName);
  },

  logCommonEvent(eventName: CommonEvent, values: Values = {}): void {
    logToBoth(eventName, values);
  },

  logVoucherV2<C extends keyof VoucherCodes>(code: C, label: VoucherCodes[C]): void {
    // The type parameter ties the label to its code, so a label of another voucher event doesn't
    // compile. A code "a_b" goes out as "voucher_a_b" with the id "a.b".
    logToBoth(`voucher_${code}`, { event_name: label, event_id: dotted(code) });
  },

  logUsingVoucher(action: "save" | "detail"): void {
    analytics.logEvent("using_voucher", { action });
  },

  logReceipt(action: "browse" | "reload"): void {
    analytics.logEvent(`receipts_${action}`);
  },
};

/**
 * These strings are sent as they stand, as the step and at times as an event name, so a changed
 * spelling is a different event to the services.
 */
type RegisterStep =
  | "input_phone"
  | "phone_OTP"
  | "verifiedotp_registration"
  | "input_lumo"
  | "input_lumo_number"
  | "input_lumo_card_hoder"
  | "input_lumo_no_card_hoder"
  | "input_information_card_hoder"
  | "input_information_no_card"
  | "email_verify_card_hoder"
  | "email_verify_no_card"
  | "fill_information"
  | "finish_create_account_lumo"
  | "finish_create_account_lumo_linkcard"
  | "log_out"
  | "success_registrationMember"
  | "success_registrationNonMember";

type CommonEvent =
  | "regis_pageload"
  | "regis_tick"
  | "regis_pressbutton"
  | "consent_pageload"
  | "consent_popup_open"
  | "consent_agree"
  | "consent_disagree"
  | "load_lp_welcome_voucher"
  | "save_btn_welcome_voucher"
  | "receive_welcome_voucher"
  | "confirm_welcome_voucher";

async function logRegistration(step: RegisterStep, eventName: RegisterStep | undefined): Promise<void> {
  // A campaign's link may have brought the member here for one store.
  const campaignStore = await StorageManager.getObjectByKey("af_site_code").catch(() => undefined);
  // A failed read has become undefined by now, so it counts as no campaign and the step is still
  // reported.
  const from_campaign = campaignStore !== undefined;
  const site_code = campaignStore ?? currentStore.findCurrentOrLastStore()?.siteCode;
  // Comes before the events, since extra_value below reads the source.
  if (from_campaign) storeSelection().source = 0;

  attribution.logEvent("register_account_step", { step, site_code, from_campaign });
  // The step itself is reported in any case; a name adds a second event, for attribution alone.
  if (eventName) {
    attribution.logEvent(eventName, {
      site_code,
      from_campaign,
      exists_customer: GlobalConfig.userInfoLoyalty?.cardNumber ?? "",
      extra_value: storeSelection().source,
      deferral_link: from_campaign ? 1 : 0,
    });
  }
  analytics.logEvent("register_account_step", { step, site_code });
}
