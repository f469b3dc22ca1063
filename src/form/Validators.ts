import { isValidEmail } from "~/core/utility";
import { isPhoneNumber } from "./phoneNumber";

export type Fault = "empty" | "not match" | undefined;

/** What is wrong with a text, if anything: the one rule for each kind of text that a field takes. */
export const Validators = {
  text: (text: string): Fault => check(text, () => true),
  email: (text: string): Fault => check(text, isValidEmail),
  phone: (text: string): Fault => check(text, isPhoneNumber),
};

function check(text: string, accepts: (text: string) => boolean): Fault {
  if (text === "") return "empty";
  return accepts(text) ? undefined : "not match";
}
