import { text } from "~/locale/AppTranslations";
import type { PinCheck, Refusal } from "~/model/sign-in/signInAnswers";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { isSigned } from "./isSigned";
import { refusalOf, SignInRequests } from "./SignInRequests";

/** The requests by which a member confirms its PIN, or sets a forgotten one anew. */
export class PinRepository extends SignInRequests {
  /** Checks the PIN before a protected action. The answer is signed: a forged one counts as a locked account. */
  async verifyPin(pin: string, actionName?: string): Promise<PinCheck | Refusal | undefined> {
    const message = await this.ask("auth/verify-pin", { pin, ...(actionName && { actionName }) }, ["pin"]);
    if (!message) return undefined;
    if (!isSigned(message.body)) {
      return { isLocked: true, errorTitle: text("Error"), errorMsg: text("some_thing_wrong") };
    }
    const verifyAt = message.data?.value("verifyAt");
    if (!message.succeeded || verifyAt === undefined) return refusalOf(message);
    return { verifyAt, ref: message.data?.value("ref") };
  }

  /** The code with which the PIN can be set anew, for the right answer to the security question. */
  pinResetRequestBySecurityQuestion(request: {
    username: string;
    securityQuestion: string;
    securityAnswer: string;
  }): Promise<string | Refusal | undefined> {
    return this.code("recovery/reset-pin-by-question", request, ["securityQuestion", "securityAnswer"]);
  }

  /** The code with which the security question can be changed. */
  requestResetQuestion(pin: string): Promise<string | Refusal | undefined> {
    return this.code("recovery/request-change-security-question", { pin }, ["pin"]);
  }

  async pinResetRequestByEmail(username: string): Promise<true | Refusal | undefined> {
    const message = await this.ask("recovery/reset-pin-by-email", { username });
    return message && (message.succeeded || refusalOf(message));
  }

  /** Sets the new PIN. Otherwise gives why not, or nothing when the service is off, which says so itself. */
  async pinResetRequestByCode(request: {
    username: string;
    pin: string;
    code: string;
  }): Promise<true | Refusal | undefined> {
    const { message } = await this.envelope("recovery/reset-pin-by-code", request, ["pin"]);
    return message && (message.succeeded || refusalOf(message));
  }

  private async code(
    path: string,
    body: Record<string, unknown>,
    secret: string[],
  ): Promise<string | Refusal | undefined> {
    const message = await this.ask(path, body, secret);
    if (!message?.succeeded) return message && refusalOf(message);
    const code = this.read(message.data, data => data.text("code"));
    if (code === "") showSomethingWrong();
    return code || undefined;
  }
}
