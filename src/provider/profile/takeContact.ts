import { type Contact, GlobalConfig } from "~/core/GlobalConfig";
import { refreshMember } from "./refreshMember";

/** Shows a member's new phone number or address in the whole app, and has it kept for the next start. */
export function takeContact(contact: Contact): void {
  GlobalConfig.setContact(contact);
  void refreshMember(contact);
}
