/*
 * Draws the security page: a switch for biometrics, shown once the device's readiness has loaded
 * as true, and two rows leading to the PIN and the recovery question. The switch keeps no state of
 * its own. A flip runs change, which asks for the PIN, then for the device's biometrics, and only
 * then hands the wanted value to UserStateProvider, from which the switch is drawn.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { biometrics } from "~/platform/biometrics";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { AppBar } from "~/ui/AppBar";
import { asMember } from "~/ui/asMember";
import { errorDialog } from "~/ui/dialog/messageDialogs";
import { useLoaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { SwitchRow } from "~/ui/SwitchRow";
import { enterPin } from "~/views/sign-in/confirmMember";
import styles from "./AppSecurity.module.css";
import { ListItemNavigation } from "./ListItemNavigation";
import { RowImage } from "./RowImage";

/** How the member proves who they are. */
export const AppSecurity = observer(function AppSecurity() {
  // The state initialiser makes this request once for the life of the page. Made in the render
  // body, it would be a new one at each render and the loaded answer would be lost.
  const [support] = useState(() => new ApiResponse(biometrics.isReady, []));
  const hasBiometrics = useLoaded(support);
  const { isBiometricEnabled } = read(UserStateProvider);
  return (
    <>
      <AppBar title={text("acc_setting_app_security")} />
      <ScrollView>
        {hasBiometrics && (
          <div className={styles.row}>
            <RowImage name="account/biometric" />
            <SwitchRow checked={isBiometricEnabled} onChange={on => asMember(() => change(on))}>
              {text("biometrics")}
            </SwitchRow>
          </div>
        )}
        <ListItemNavigation
          icon={<RowImage name="loyalty/question" />}
          titleKey="change_pin"
          page="/change_pin"
        />
        <ListItemNavigation
          icon={<RowImage name="loyalty/recovery_question" />}
          titleKey="recovery_question"
          page="/change_security_question"
        />
      </ScrollView>
    </>
  );
});

/** The PIN proves the member, and the phone its owner. Without both, all stays as it is. */
async function change(isOn: boolean): Promise<void> {
  // Turning off takes the same two proofs as turning on; only the prompt differs. An empty result
  // ends the change before the biometric prompt appears.
  const pin = await enterPin({ prompt: text(isOn ? "turn_on_biometric" : "turn_off_biometric") });
  if (!pin) return;
  // Handed to authenticate, so that a message it reports appears in an error dialog.
  const tell = (message: string) => errorDialog({ title: text("Error"), message });
  const isOwner = await biometrics.authenticate(text("confirm_biometrics"), tell);
  if (isOwner) await read(UserStateProvider).enableBiometrics(isOn);
}
