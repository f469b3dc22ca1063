import { text } from "~/locale/AppTranslations";
import { copyText } from "~/platform/clipboard";
import { ask } from "./dialog/ask";

/** Lets the shopper paste a text elsewhere. Where the browser doesn't allow that, they can mark it by hand. */
export async function copy(value: string, onCopied?: () => void): Promise<void> {
  try {
    await copyText(value);
  } catch {
    const message = <b style={{ userSelect: "all", overflowWrap: "anywhere" }}>{value}</b>;
    await ask({ title: text("copy_by_hand"), message, answers: { close: text("close") } });
    return;
  }
  onCopied?.();
}
