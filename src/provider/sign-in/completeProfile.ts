/*
 * Saves a newcomer's profile behind the loading dialog, then logs the event and fetches the
 * profile anew. Anything short of a full save ends it before both.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { behindLoading } from "~/ui/dialog/behindLoading";
import type { ProfileForm } from "../profile/ProfileForm";
import { refreshMember } from "../profile/refreshMember";
import { saveProfile } from "../profile/saveProfile";
import type { Registration } from "./Registration";

/** Saves the profile of somebody who has just joined. True when all of it is saved; a refusal is shown. */
export async function completeProfile(
  form: ProfileForm,
  registration: Pick<Registration, "ref" | "confirmAgain">,
): Promise<boolean> {
  return behindLoading(async () => {
    const { values } = form;
    // With a way to confirm again, saveProfile retries once when the reference is too old.
    const isSaved = await saveProfile(form, values, registration.ref, () => registration.confirmAgain());
    if (!isSaved) return false;
    appAnalytics.logLoyaltyNewEventSystem("014.001", "complete_profile", {
      ...storeOfEvent(),
      user_age: values.dob,
      user_gender: values.gender,
      user_province: values.province,
      user_district: values.district,
    });
    // No changes are passed, so if no profile comes back the held one stays as it was.
    await refreshMember();
    return true;
  });
}
