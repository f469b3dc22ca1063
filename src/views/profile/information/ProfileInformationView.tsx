/*
 * Switches one page between reading the member's profile and changing it. The `ref` that a
 * confirmation gives is the switch: without it the page shows the profile and the way to delete
 * the account, with it the form, which also receives it. Saving or leaving the form clears it,
 * unless another page waits for the completed profile.
 */
import { Pencil, UserMinus } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { ScrollView } from "~/ui/list/ScrollView";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import type { PageName } from "~/views/pages";
import { confirmMember } from "~/views/sign-in/confirmMember";
import { EditProfile } from "./EditProfile";
import styles from "./ProfileInformationView.module.css";
import { ShownProfile } from "./ShownProfile";

interface Props {
  /** The page to go back to once the profile is complete, and the voucher that it showed. */
  beforeView?: string;
  beforeVoucher?: object;
}

/** What the shop knows of the member, who can change it after a confirmation. */
export const ProfileInformationView = observer(function ProfileInformationView(props: Props) {
  const { beforeView, beforeVoucher } = props;
  /** That of the member's confirmation, while they change something. */
  const [ref, setRef] = useState<string>();
  const member = GlobalConfig.userInfoLoyalty;
  // Serves both to open the form and, as `onConfirm`, to confirm again while it is open. The new
  // value is also returned, because the form sees the changed state only at the next render.
  // Without a confirmation `ref` stays as it was, so an open form isn't closed.
  const edit = async () => {
    const prompt = text("verify_pin_edit_profile");
    const given = await confirmMember({ actionName: "UPDATE_PROFILE", prompt });
    if (given) setRef(given);
    return given;
  };
  const finish = () => {
    AppSnackBar.showHighlightTopMessage(text("update_profile_success"));
    if (!beforeView) return setRef(undefined);
    const argument = beforeVoucher && { voucher: beforeVoucher, fromCollect: false };
    // Replacing keeps this page out of the way back. Without a voucher the argument is an empty
    // object.
    void navigator.replace(beforeView as PageName, (argument ?? {}) as never);
  };
  // Must stay below `useState`, since hooks have to run in the same order at every render.
  if (!member) return null;
  return (
    <>
      <AppBar
        title={text("profile_information")}
        actions={
          !ref && (
            <button type="button" aria-label={text("edit")} onClick={edit}>
              <Pencil />
            </button>
          )
        }
      />
      {ref ? (
        <EditProfile
          member={member}
          confirmation={ref}
          onConfirm={edit}
          onSaved={finish}
          onLeave={() => setRef(undefined)}
        />
      ) : (
        <ScrollView>
          <ShownProfile member={member} onEdit={edit} />
          <button
            type="button"
            className={styles.remove}
            onClick={() => navigator.push("/remove-account", {})}
          >
            <UserMinus size={20} /> {text("acc_delete_account")}
          </button>
        </ScrollView>
      )}
    </>
  );
});
