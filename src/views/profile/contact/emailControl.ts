/*
 * Makes the required e-mail control for the contact pages, empty unless an address is given.
 */
import { FormControl } from "~/form/FormControl";

export const emailControl = (initialValue?: string) =>
  new FormControl("email", { kind: "email", isNeeded: true, missingKey: "email_invalid", initialValue });
