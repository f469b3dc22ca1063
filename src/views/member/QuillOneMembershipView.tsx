import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { enablePreventScreenShortCapture } from "~/platform/screenCapture";
import { GetPointProvider } from "~/provider/member/GetPointProvider";
import { refreshMember } from "~/provider/profile/refreshMember";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { successToast } from "~/ui/message/toasts";
import { useClose } from "~/ui/navigator/entryContext";
import { TillCode } from "~/views/voucher/TillCode";
import { VoucherAndPoint } from "~/views/voucher/VoucherAndPoint";
import styles from "./QuillOneMembershipView.module.css";

/** The member's card, which the till scans. Nobody shall pass on a picture of it. */
export const QuillOneMembershipView = observer(function QuillOneMembershipView() {
  const close = useClose();
  const checkProgramme = useEffectEvent(async () => {
    const points = read(GetPointProvider);
    // Nobody at the till waits for an answer: the card can be scanned meanwhile. Its tiles have asked for it by now.
    const balance = await points.pointResponse.lookAgain();
    if (!(await points.checkProgramAvaliableStoreForLoyalty(balance))) close();
  });
  useEffect(() => {
    void enablePreventScreenShortCapture(true);
    // A newcomer gets the number some time after the sign-in.
    if (!GlobalConfig.userInfoLoyalty?.cardNumber) void refreshMember();
    void checkProgramme();
    return () => void enablePreventScreenShortCapture(false);
  }, []);
  const cardNumber = GlobalConfig.userInfoLoyalty?.cardNumber;
  return (
    <>
      <AppBar title={text("quill_member")} />
      <ScrollView className={styles.page}>
        <article className={styles.card}>
          <div className={styles.strip}>
            <img src="/assets/images/loyalty/quill_membership.svg" width={44} height={44} alt="" />
          </div>
          {cardNumber ? (
            <TillCode isMoving code={cardNumber} onCopied={() => successToast(text("card_number_copied"))} />
          ) : (
            <p className={styles.missing}>{text("member_without_card")}</p>
          )}
          <div className={styles.owned}>
            <VoucherAndPoint />
          </div>
        </article>
      </ScrollView>
    </>
  );
});
