import { CircleAlert, CircleCheck, Info, TriangleAlert } from "lucide-react";
import { text } from "~/locale/AppTranslations";
import { ask, type Words } from "./ask";

export const dialogIcons = {
  error: <CircleAlert size={32} color="var(--error)" />,
  warning: <TriangleAlert size={32} color="var(--warning)" />,
  success: <CircleCheck size={32} color="var(--success)" />,
  info: <Info size={32} color="var(--link)" />,
};

export interface GeneralDialog extends Omit<Words, "icon"> {
  type?: keyof typeof dialogIcons;
  /** What its button says: that it closes the dialog, or what comes then. */
  button?: string;
  /** Whether the back button closes it too. */
  barrierDismissible?: boolean;
  /** Runs after the shopper has closed it. */
  onClose?: () => void;
}

/** Tells the shopper something, and resolves when it is closed. Where there is more than one way on, `ask` asks which. */
export async function customGeneralDialog(dialog: GeneralDialog): Promise<void> {
  const { type, button = text("close"), barrierDismissible, onClose, ...words } = dialog;
  const icon = type && dialogIcons[type];
  const answer = await ask({ ...words, icon, answers: { close: button }, back: barrierDismissible });
  if (answer) onClose?.();
}
