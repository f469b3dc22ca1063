import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { EncrypStorageManager } from "~/core/storage/EncrypStorageManager";
import { hashString } from "~/core/utility";
import { readUserInfoLoyalty, type UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";

const PROFILE = "userInfoLoyalty";
/** Whose profile that is, by the token with which it was fetched. */
const OWNER = "userInfoLoyaltyOwner";

/** What a member can change of their profile. All but the birthday has the back end's names. */
export type Changes = Partial<
  Pick<
    UserInfoLoyalty,
    | "firstName"
    | "lastName"
    | "gender"
    | "birthAt"
    | "province"
    | "district"
    | "ward"
    | "phone"
    | "email"
    | "emailConfirmed"
  >
>;

/** The signed-in member's profile across starts, as the back end sent it. */
export const savedMember = {
  async saveUserInfo(profile: unknown, token: string): Promise<void> {
    await Promise.all([
      EncrypStorageManager.setStorage(PROFILE, JSON.stringify(profile)),
      EncrypStorageManager.setStorage(OWNER, hashString(token)),
    ]);
  },

  /** The stored profile, when it belongs to the member whose token the device holds. */
  async fetchUserInfo(): Promise<UserInfoLoyalty | undefined> {
    const [profile, owner] = await Promise.all([PROFILE, OWNER].map(EncrypStorageManager.getObjectByKey));
    const token = GlobalConfig.userStatus?.token;
    if (!profile || !token || owner !== hashString(token)) return undefined;
    try {
      return readUserInfoLoyalty(JsonReader.parse(profile));
    } catch (error) {
      reportError(error);
      return undefined;
    }
  },

  /** Takes over what the member has changed. */
  async change({ birthAt, ...changes }: Changes): Promise<void> {
    const profile = await EncrypStorageManager.getObjectByKey(PROFILE);
    if (!profile) return;
    const changed = { ...JSON.parse(profile), ...changes, ...(birthAt && { birth_at: birthAt }) };
    await EncrypStorageManager.setStorage(PROFILE, JSON.stringify(changed));
  },

  /** Whether there is one, be it of a member whose token doesn't count any more. */
  async isKept(): Promise<boolean> {
    return Boolean(await EncrypStorageManager.getObjectByKey(PROFILE));
  },

  async forget(): Promise<void> {
    await Promise.all([PROFILE, OWNER].map(EncrypStorageManager.clearStorageByKey));
  },

  /** Runs the listener when another window of the browser forgets the member. */
  onForgottenElsewhere: (listener: () => void) => EncrypStorageManager.onRemovedElsewhere(PROFILE, listener),
};
