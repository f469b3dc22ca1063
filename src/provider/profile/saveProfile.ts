import { runInAction } from "mobx";
import { text } from "~/locale/AppTranslations";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import type { ProfileForm } from "./ProfileForm";

/**
 * Sends a profile with the reference of the member's confirmation, and registers the form's business where that is
 * new. True when all of it is saved. One can be refused without the other; each refusal is shown.
 */
export async function saveProfile(
  form: ProfileForm,
  values: Record<string, string>,
  ref: unknown,
): Promise<boolean> {
  const repository = new ProfileRepository();
  const update = await repository.updateProfile(values, ref);
  const business = form.isNewBusiness ? await repository.signB2Bprofile(form.business) : true;
  if (form.isNewBusiness && business === true) runInAction(() => (form.isBusinessRegistered = true));

  for (const answer of [business, update]) if (answer && answer !== true) showRefusal(answer);
  return update === true && business === true;
}

function showRefusal({ errorTitle, errorMsg }: Refusal): void {
  errorDialog(text(errorTitle), text(errorMsg || "some_thing_wrong"), { isHtml: true });
}
