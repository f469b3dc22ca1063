import { text } from "~/locale/AppTranslations";
import { ask } from "./ask";

interface Choice {
  titleKey: string;
  externalMessageKey?: string;
  primaryKey: string;
  onPrimary: () => void;
  positiveKey?: string;
  onSecondary?: () => void;
  thirdKey?: string;
  onThird?: () => void;
}

/** `ask` for up to three ways on, each with what it does. Resolves when the dialog is closed. */
export const CustomSimpleDialog = {
  async show(choice: Choice): Promise<void> {
    const { titleKey, externalMessageKey, primaryKey, positiveKey, thirdKey } = choice;
    const answer = await ask({
      title: text(titleKey),
      message: externalMessageKey && text(externalMessageKey),
      answers: {
        onThird: thirdKey && text(thirdKey),
        onSecondary: positiveKey && text(positiveKey),
        onPrimary: text(primaryKey),
      },
    });
    if (answer) choice[answer]?.();
  },
};
