/*
 * Draws the member's card from the profile in GlobalConfig, as one large button that opens the
 * profile page. The profile's isVerified chooses between a badge beside the phone and a line that
 * asks to update the profile.
 */
import { BadgeCheck, Camera, ChevronRight, Info, UserRound } from "lucide-react";
import { observer } from "mobx-react-lite";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./MemberCard.module.css";

/** Who is signed in, and the way to their profile. */
export const MemberCard = observer(function MemberCard() {
  const member = GlobalConfig.userInfoLoyalty;
  if (!member) return null;
  // The name is shown only when both parts are there, last name first; otherwise a placeholder
  // text stands in. The phone is split after four and seven characters, so "0123456789" becomes
  // "0123-456-789", and one shorter than seven characters stays as it is.
  const { firstName, lastName, phone, isVerified, b2b } = member;
  return (
    <button type="button" className={styles.card} onClick={() => navigator.push("/profile_info", {})}>
      <span className={styles.avatar}>
        <UserRound size={32} />
        <Camera size={18} />
      </span>
      <span className={styles.words}>
        {b2b.b2bContactConsent && (
          <small>
            <img src="/assets/images/loyalty/business_account.svg" width={12} height={12} alt="" />
            {text("business_account")}
          </small>
        )}
        <b>{firstName && lastName ? `${lastName} ${firstName}` : text("empty_name")}</b>
        <span>
          {phone.replace(/^(.{4})(.{3})/, "$1-$2-")}{" "}
          {isVerified && <BadgeCheck size={16} className={styles.verified} />}
        </span>
        {!isVerified && (
          <span className={styles.missing}>
            <Info size={14} /> {text("update_profile")}
          </span>
        )}
      </span>
      <ChevronRight />
    </button>
  );
});
