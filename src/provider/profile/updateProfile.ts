import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { Changes } from "~/repository/member/savedMember";
import { GetPointProvider } from "../member/GetPointProvider";
import { UserStateProvider } from "../member/UserStateProvider";
import type { PersonalField, ProfileForm } from "./ProfileForm";
import { refreshMember } from "./refreshMember";
import { saveProfile } from "./saveProfile";

/** What a member can change of itself, in the order in which it is sent. */
export const PERSONAL: PersonalField[] = [
  "firstname",
  "lastname",
  "gender",
  "dob",
  "province",
  "district",
  "ward",
];

/**
 * Saves what a member has changed, with the reference of their confirmation, and lets the whole app know. False when
 * something was refused, of which the member is told.
 */
export async function updateProfile(form: ProfileForm, ref: string): Promise<boolean> {
  const values = Object.fromEntries(PERSONAL.map(name => [name, form.control(name).value]));
  const isSaved = await saveProfile(form, values, ref);
  // One part of it can be saved without the other.
  const isShown = showChanges(isSaved ? changesIn(values) : undefined);
  if (isSaved) await isShown;
  return isSaved;
}

const changesIn = ({ firstname, lastname, dob, ...others }: Record<string, string>): Changes => ({
  firstName: firstname,
  lastName: lastname,
  birthAt: dob,
  ...others,
});

async function showChanges(changes?: Changes): Promise<void> {
  const wasVerified = GlobalConfig.userInfoLoyalty?.isVerified;
  await refreshMember(changes);
  // A complete profile may be what was missing for the points.
  await Promise.all([
    read(UserStateProvider).verified.load(),
    !wasVerified && read(GetPointProvider).pointResponse.load(),
  ]);
}
