const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;
const PHONE = /^(?:[+0]9)?[0-9]{10,12}$/;

type Fault = "empty" | "not match" | undefined;

/** What is wrong with a text, if anything. The caller has its own words for it. */
export const Validators = {
  email: (text: string): Fault => check(text, EMAIL),
  phone: (text: string): Fault => check(text, PHONE),
};

function check(text: string, expression: RegExp): Fault {
  if (text === "") return "empty";
  return expression.test(text) ? undefined : "not match";
}
