/*
 * Shows a member's phone number and e-mail address as two rows, each opening the page that changes
 * it. The state of the address decides which page that is, and the confirmation travels along, so
 * that ContactChange can skip the PIN.
 */
import { ChevronRight, Mail, Phone } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { formatPhone } from "~/locale/format";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { navigator } from "~/ui/navigator/Navigator";
import { Section } from "~/ui/Section";
import styles from "./ContactRows.module.css";

interface Props {
  member: UserInfoLoyalty;
  /** Whether the member has just confirmed who they are. */
  isConfirmed: boolean;
}

/** The phone number and the e-mail address. Each is changed on a page of its own. */
export const ContactRows = observer(function ContactRows({ member, isConfirmed: confirm }: Props) {
  const { phone, email, emailConfirmed } = member;
  // No address leads to /update_email, an unconfirmed one to /verify_email, where its code is sent
  // at once, and a confirmed one to /change_email.
  const openEmail = () => {
    if (!email) void navigator.push("/update_email", { confirm });
    else void navigator.push(emailConfirmed ? "/change_email" : "/verify_email", { confirm });
  };
  // A number that formatPhone gives nothing for is shown as it is. An unconfirmed address gets a
  // small reminder beside it.
  return (
    <Section>
      <button
        type="button"
        className={styles.row}
        onClick={() => navigator.push("/change_phone", { confirm })}
      >
        <Phone size={20} />
        <span>{formatPhone(phone) ?? phone}</span>
        <ChevronRight size={20} />
      </button>
      <button type="button" className={styles.row} onClick={openEmail}>
        <Mail size={20} />
        <span>
          {email || text("update_email")}
          {email && !emailConfirmed && <small>{text("verify_your_email")}</small>}
        </span>
        <ChevronRight size={20} />
      </button>
    </Section>
  );
});
