import type { Answer } from "~/core/Answer";
import { isDone, loyaltyApi } from "~/core/loyaltyApi";
import { type B2Btype, readB2Btype } from "~/model/profile/B2Btype";

/** The requests by which a member changes its profile or registers its business. */
export const ProfileRepository = {
  /** The kinds of business that can be registered, and the pictures that advertise it. */
  getB2BbusinessType(): Promise<Answer<{ banner: string[]; type: B2Btype[] }>> {
    return loyaltyApi.get("registration/get-business-type", data => ({
      banner: data.texts("banners"),
      type: data.list("masterData", readB2Btype),
    }));
  },

  /** `ref` is the reference of the member's confirmation. */
  updateProfile(values: Record<string, string>, ref: unknown): Promise<Answer<true>> {
    return loyaltyApi.post("user-profile/update-info", { ...values, ref }, isDone);
  },

  signB2Bprofile(business: Record<string, string | boolean>): Promise<Answer<true>> {
    return loyaltyApi.post("registration/b-to-b", business, isDone);
  },
};
