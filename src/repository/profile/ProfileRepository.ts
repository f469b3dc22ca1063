import { B2Btype } from "~/model/profile/B2Btype";
import type { Refusal } from "~/model/sign-in/signInAnswers";
import { refusalOf, SignInRequests } from "../sign-in/SignInRequests";

/** The confirmation that goes with the profile is missing or too old. */
const NOT_CONFIRMED = 403;

/** The requests by which a member changes its profile or registers its business. */
export class ProfileRepository extends SignInRequests {
  /** The kinds of business that can be registered, and the pictures that advertise it. */
  async getB2BbusinessType(): Promise<{ banner: string[]; type: B2Btype[] } | undefined> {
    const message = await this.lookUp("registration/get-business-type");
    return (
      message &&
      this.read(message.data, data => ({
        banner: data.texts("banners"),
        type: data.list("masterData", json => new B2Btype(json)),
      }))
    );
  }

  /** True when the profile is saved. `ref` is the reference of the member's confirmation. */
  async updateProfile(values: Record<string, string>, ref: unknown): Promise<true | Refusal | undefined> {
    const message = await this.ask("user-profile/update-info", { ...values, ref });
    if (message?.statusCode === NOT_CONFIRMED) {
      return { isLocked: false, errorTitle: "", errorMsg: "some_thing_wrong" };
    }
    return message && (message.succeeded || refusalOf(message));
  }

  /** True when the business is registered. */
  async signB2Bprofile(business: Record<string, string | boolean>): Promise<true | Refusal | undefined> {
    const message = await this.ask("registration/b-to-b", business);
    return message && (message.succeeded || refusalOf(message));
  }
}
