import { RegistrationRepository, type Resend } from "~/repository/sign-in/RegistrationRepository";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";

/** Sends another code in place of an earlier one. Whatever stands in the way is shown. */
export function resendCode(phoneNumber: string): Promise<Resend> {
  showLoading();
  return new RegistrationRepository().reSendOTP(phoneNumber).finally(hideLoading);
}
