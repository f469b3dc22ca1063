import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { dataOrTell } from "~/ui/dataOrTell";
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
  const answer = await ProfileRepository.updateProfile(values, ref);
  form.setUnconfirmed("refusal" in answer && answer.refusal.isUnconfirmed === true);
  const isUpdated = dataOrTell(answer);
  if (!form.isNewBusiness) return isUpdated === true;
  const isRegistered = dataOrTell(await ProfileRepository.signB2Bprofile(form.business));
  if (isRegistered) form.fixBusiness();
  return isUpdated === true && isRegistered === true;
}
