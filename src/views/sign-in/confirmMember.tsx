import { isLost } from "~/core/Answer";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { biometrics } from "~/platform/biometrics";
import { UserStateProvider } from "~/provider/member/UserStateProvider";
import { PinRepository } from "~/repository/sign-in/PinRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { type VerifiedPin, VerifyPinBeforeActionView } from "./VerifyPinBeforeActionView";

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
  if (isBiometricEnabled && (await biometrics.authenticate(text("confirm_biometrics")))) {
    const answer = await behindLoading(() => PinRepository.verifyBiometric(action.actionName));
    // Where the back end doesn't take the phone's word, the PIN still counts.
    if (!("refusal" in answer || isLost(answer))) return dataOrTell(answer);
  }
  const pin = await enterPin(action);
  if (pin && !pin.ref) showSomethingWrong();
  return pin?.ref;
}

/** Asks for the PIN on a page of its own. Nothing comes where the member leaves it. */
export function enterPin(action: Partial<Action> & { prompt: string }): Promise<VerifiedPin | undefined> {
  return navigator.pushView<VerifiedPin>(<PinPage {...action} />);
}

function PinPage({ actionName, prompt }: Partial<Action> & { prompt: string }) {
  const close = useClose();
  return (
    <VerifyPinBeforeActionView
      title={prompt}
      actionName={actionName}
      showAppBar
      onVerified={(_, pin) => close(pin)}
    />
  );
}
