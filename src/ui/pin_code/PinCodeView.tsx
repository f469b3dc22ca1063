import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { CodeController, ErrorAnimationController } from "./CodeController";
import { CodeField } from "./CodeField";

interface Props {
  errorAnimationController?: ErrorAnimationController;
  controller: CodeController;
  showPin: boolean;
  error?: string;
  onCompleted?: (text: string) => void;
  onChanged?: (text: string) => void;
}

/** The field in which a member types a PIN. Its digits show only where they are asked for. */
export const PinCodeView = observer(function PinCodeView({ showPin, ...field }: Props) {
  return <CodeField {...field} label={text("pin_code")} masked={!showPin} />;
});
