import { makeObservable, observable, runInAction } from "mobx";
import { type Answer, dataOf, isLost, madeOrNot } from "~/core/Answer";
import { text } from "~/locale/AppTranslations";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { SignInToken } from "~/model/sign-in/signInAnswers";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { RegistrationRepository, type SecurityAnswer } from "~/repository/sign-in/RegistrationRepository";
import { SignInRepository } from "~/repository/sign-in/SignInRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { refreshMember } from "../profile/refreshMember";
import { signInMember } from "./signInMember";

export interface NewMember {
  phoneNumber: string;
  setupPINCode: string;
  checkedZuTC: boolean;
  checkedConsent: boolean;
  /** The account was opened at the till, and only has to be completed. */
  posAccount?: boolean;
  /** Of an account that there is already. */
  username?: string;
  /** The token of one that was opened at the till. */
  dataToken?: SignInToken;
}

/** Makes a shopper a signed-in member. What is done stays done: after a failure it goes on from there. */
export class Registration {
  /** The account, once there is one with a PIN. */
  username?: string;
  /** Confirms the member for the first change of the profile. */
  ref: unknown;
  /** Whether an answer got lost that may have completed the account. */
  private isUnanswered = false;

  constructor(private readonly member: NewMember) {
    makeObservable(this, { username: observable });
  }

  /** Gives the new member's profile. Whatever stands in the way is shown. */
  async complete(question: string, answer: string): Promise<UserInfoLoyalty | undefined> {
    return behindLoading(async () => {
      try {
        const username = this.username ?? (await this.openAccount(question, answer));
        if (username === undefined) return undefined;
        runInAction(() => (this.username = username));
        return await this.signIn(username);
      } catch {
        showSomethingWrong();
        return undefined;
      }
    });
  }

  /** Gives another confirmation for who took long over the profile. The PIN is still known. */
  async confirmAgain(): Promise<unknown> {
    const check = dataOf(await PinRepository.verifyPin(this.member.setupPINCode, "UPDATE_PROFILE"));
    this.ref = check?.ref ?? this.ref;
    return this.ref;
  }

  private async openAccount(question: string, answer: string): Promise<string | undefined> {
    const { phoneNumber, setupPINCode, checkedZuTC, checkedConsent, dataToken } = this.member;
    const answers: SecurityAnswer = {
      pin: setupPINCode,
      securityQuestion1: question,
      securityAnswer1: answer,
      isAcceptTC: checkedZuTC,
      IsAcceptConsent: checkedConsent,
      linkConsent: text("acc_account_terms_service_link"),
      versionConSent: "1.0",
    };
    if (!dataToken) {
      const registering = RegistrationRepository.registrationComplete({ phoneNumber, ...answers });
      return dataOrTell(await madeOrNot(registering, () => this.findAccount()));
    }
    const completed = await RegistrationRepository.userComplete(answers, dataToken.access_token);
    // An earlier try may have completed it although its answer got lost. The PIN tells, and a wrong one costs a try.
    if ("refusal" in completed && this.isUnanswered && (await this.isPinSet())) return this.member.username;
    this.isUnanswered ||= isLost(completed);
    return dataOrTell(completed) && this.member.username;
  }

  private async isPinSet(): Promise<boolean> {
    const { username } = this.member;
    return username !== undefined && "data" in (await this.fetchToken(username));
  }

  /** The name of a newcomer's account that was made although the answer got lost. */
  private async findAccount(): Promise<string | undefined> {
    if (this.member.username !== undefined) return undefined;
    const login = dataOf(await SignInRepository.loginWithPhone(this.member.phoneNumber));
    return login?.loginWithPin ? login.username : undefined;
  }

  private async signIn(username: string): Promise<UserInfoLoyalty | undefined> {
    const { dataToken } = this.member;
    const token = dataToken ?? dataOrTell(await this.fetchToken(username));
    if (!token) return undefined;
    const profile = await signInMember(token, username);
    if (dataToken) await refreshMember();
    this.ref = token.ref;
    return profile;
  }

  private fetchToken(username: string): Promise<Answer<SignInToken>> {
    return SignInRepository.getToken(username, this.member.setupPINCode, { isFirstSignIn: true });
  }
}
