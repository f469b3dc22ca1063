/*
 * Lets members recover or change their PIN and their security question. A forgotten PIN is
 * replaced in two ways: the right answer to the security question yields a code that a second
 * request trades for a new PIN, or an e-mail brings a temporary PIN. A signed-in member changes
 * the question in two requests as well, first the PIN for a code, then the code for the change.
 * The codes of both flows wait in one map in memory, which lives as long as these routes.
 */
import { Hono } from "hono";
import { loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import type { Member } from "../member/Member";
import { checkPin, isStrongPin } from "./checkPin";
import { newPin } from "./OneTimeCodes";
import { describeWrongCode, describeWrongTry, refuseSignIn } from "./refusals";

/**
 * Counted from the moment of issue: a code given out at 12:00 is refused from 12:15 on.
 */
const VALID_MINUTES = 15;

/** A forgotten PIN, and the code that a change of the security question needs. */
export function recoveryRoutes({ keys, members, codes }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  // Keyed by the code itself. An entry leaves the map only when its code is used; an expired one
  // stays and is refused by its time.
  const resets = new Map<string, { member: Member; until: number }>();

  const issueCode = (member: Member) => {
    const code = crypto.randomUUID();
    resets.set(code, { member, until: Date.now() + VALID_MINUTES * 60_000 });
    return code;
  };

  routes.post("/api/loyalty/recovery/reset-pin-by-question", async c => {
    const body = await readBody(
      c,
      { username: "text", securityQuestion: "encrypted", securityAnswer: "encrypted" },
      keys,
    );
    const member = members.byUsername(body.username);
    if (!member) return refuseSignIn(c, "unknownAccount");
    // checkAnswer has to run first, because it counts the try that describeWrongTry then reports.
    if (!checkAnswer(member, body.securityQuestion, body.securityAnswer)) {
      return loyaltyFailure(c, describeWrongTry(c, member.answerTries, "answer"));
    }
    return loyaltySuccess(c, { code: issueCode(member) });
  });

  routes.post("/api/loyalty/recovery/reset-pin-by-email", async c => {
    const { username } = await readBody(c, { username: "text" });
    const member = members.byUsername(username);
    if (!member) return refuseSignIn(c, "unknownAccount");
    if (!member.email) return refuseSignIn(c, "noEmail");
    // The PIN on the account isn't touched here, so the old one goes on working after this
    // request.
    const isSent = codes.send(c, member.email, newPin);
    return isSent ? loyaltySuccess(c) : loyaltyFailure(c, describeWrongCode(c, "locked"));
  });

  routes.post("/api/loyalty/recovery/reset-pin-by-code", async c => {
    const { username, pin, code } = await readBody(
      c,
      { username: "text", pin: "encrypted", code: "text" },
      keys,
    );
    const reset = resets.get(code);
    // An unknown code makes the left side undefined, which equals no username, so the time is not
    // looked at. The check also tells TypeScript that reset exists further down.
    const isValid = reset?.member.username === username && Date.now() < reset.until;
    if (!isValid) return refuseSignIn(c, "resetExpired");
    // Checked before the code is deleted, so a member who picks a weak PIN can try again with the
    // same code.
    if (!isStrongPin(pin)) return refuseSignIn(c, "weakPin");
    resets.delete(code);
    reset.member.pin = pin;
    // Wrong tries made with the old PIN must not count against the new one; this lifts a lock too.
    reset.member.pinTries.reset();
    return loyaltySuccess(c);
  });

  routes.post("/api/loyalty/recovery/request-change-security-question", membersOnly, async c => {
    const { pin } = await readBody(c, { pin: "encrypted" }, keys);
    const { member } = c.var;
    if (!checkPin(member, pin)) return loyaltyFailure(c, describeWrongTry(c, member.pinTries, "PIN"));
    return loyaltySuccess(c, { code: issueCode(member) });
  });

  routes.post("/api/loyalty/recovery/change-security-question", membersOnly, async c => {
    const { code, securityQuestion1, securityAnswer1 } = await readBody(
      c,
      { code: "text", securityQuestion1: "encrypted", securityAnswer1: "encrypted" },
      keys,
    );
    const change = resets.get(code);
    // Compares the member object, not a name: a code issued to another member is refused like an
    // expired one.
    if (change?.member !== c.var.member || Date.now() >= change.until) return refuseSignIn(c, "resetExpired");
    resets.delete(code);
    c.var.member.securityQuestion = { id: securityQuestion1, answer: securityAnswer1 };
    return loyaltySuccess(c);
  });

  routes.post("/api/loyalty/user-profile/change-pin", membersOnly, async c => {
    const { oldPin, newPin } = await readBody(c, { oldPin: "encrypted", newPin: "encrypted" }, keys);
    const { member } = c.var;
    if (!checkPin(member, oldPin)) return loyaltyFailure(c, describeWrongTry(c, member.pinTries, "PIN"));
    // Looked at only after the old PIN has proved right, so a wrong old PIN is reported first,
    // whatever the new one is.
    if (!isStrongPin(newPin) || newPin === oldPin) return refuseSignIn(c, "weakPin");
    member.pin = newPin;
    return loyaltySuccess(c);
  });

  return routes;
}

function checkAnswer(member: Member, question: string, answer: string): boolean {
  // While locked, even the right answer fails, and no further try is counted.
  if (member.answerTries.isLocked) return false;
  const stored = member.securityQuestion;
  // A member without a stored question gets undefined here, which never equals the text sent, so
  // that counts as a wrong try.
  const isRight = stored?.id === question && normalise(stored.answer) === normalise(answer);
  if (isRight) member.answerTries.reset();
  else member.answerTries.addWrong();
  return isRight;
}

/**
 * Forgives spaces at the ends and capitals: " Kim Đồng " equals "kim đồng". NFC makes a Vietnamese
 * letter typed as base plus accents equal to the same letter typed as one character.
 */
const normalise = (answer: string) => answer.trim().toLowerCase().normalize("NFC");
