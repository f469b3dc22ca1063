import { type Answer, madeOrNot } from "~/core/Answer";
import { sameMember } from "~/core/currentMember";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import type { ProfileForm } from "./ProfileForm";

/**
 * Sends a profile with the reference of the member's confirmation, and registers the form's business where that is
 * new. True when all of it is saved. One can be refused without the other; each refusal is shown. Who can confirm the
 * member anew without asking does so where the reference is too old.
 */
export async function saveProfile(
  form: ProfileForm,
  values: Record<string, string>,
  ref: unknown,
  confirmAgain?: () => Promise<unknown>,
): Promise<boolean> {
  const isSame = sameMember();
  let answer = await ProfileRepository.updateProfile(values, ref);
  if (confirmAgain && isUnconfirmed(answer)) {
    const confirmed = await confirmAgain();
    if (isSame()) answer = await ProfileRepository.updateProfile(values, confirmed);
  }
  // The business isn't the next member's.
  if (!isSame()) return false;
  form.setUnconfirmed(isUnconfirmed(answer));
  // Who has to confirm it again will be asked at once.
  const isUpdated = form.isUnconfirmed && !confirmAgain ? undefined : dataOrTell(answer);
  if (isUpdated) form.keepPersonal();
  if (!form.isNewBusiness) return isUpdated === true;
  const registering = ProfileRepository.signB2Bprofile(form.business);
  const isRegistered = dataOrTell(await madeOrNot(registering, hasBusiness));
  if (isRegistered) form.fixBusiness();
  return isUpdated === true && isRegistered === true;
}

const isUnconfirmed = (answer: Answer<true>) => "refusal" in answer && answer.refusal.isUnconfirmed === true;

const hasBusiness = async () => (await MemberRepository.getUserProfile())?.b2b.b2bData !== undefined;
