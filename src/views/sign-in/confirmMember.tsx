import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { biometrics } from "~/platform/biometrics";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { MemberRepository } from "~/repository/member/MemberRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { VerifyPinBeforeActionView } from "./VerifyPinBeforeActionView";

interface Action {
  /** As the back end calls it. */
  actionName: "EXCHANGE" | "SPEND_POINT" | "UPDATE_PROFILE";
  /** What the PIN is asked for. */
  prompt: string;
}

/**
 * Has the member confirm something that spends or changes: with a finger or a face where they want that, else with the
 * PIN. Gives the reference that its request carries; nothing where they didn't.
 */
export async function confirmMember(action: Action): Promise<string | undefined> {
  const { isBiometricEnabled } = read(UserStateProvider);
  if (isBiometricEnabled && (await biometrics.authenticate(text("confirm")))) {
    return dataOrTell(await behindLoading(() => MemberRepository.verifyBiometric(action.actionName)));
  }
  return navigator.pushView<string>(<PinPage {...action} />);
}

function PinPage({ actionName, prompt }: Action) {
  const close = useClose();
  const finish = (ref?: string) => {
    if (!ref) AppSnackBar.showFlushbar(text("some_thing_wrong"));
    close(ref);
  };
  return (
    <VerifyPinBeforeActionView
      title={prompt}
      actionName={actionName}
      showAppBar
      onVerified={(_, { ref }) => finish(ref)}
    />
  );
}
