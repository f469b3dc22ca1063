import { oncePerRun } from "~/core/read";
import { withTexts } from "~/locale/AppTranslations";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { promotions } from "./promotions";
import { tappedPush } from "./tappedPush";

/** What a push, a link, a banner or a shortcut asks for. */
export interface Action {
  /** One of the words of `openAction`, in any letter case. */
  type: string;
  value: string;
  extraValue: string;
  /** A text or its key, for the pages that show one. */
  title?: string;
}

/** The actions whose look-ups are still running: a second tap on the same thing adds nothing. */
const running = oncePerRun(() => new Set<string>());

/** Turns an action that comes from outside the screens into a screen. */
export const ProcessNavigation = {
  async onHandleAction(
    type: string,
    value: string,
    { extraValue = "0", title }: Partial<Action> = {},
  ): Promise<void> {
    tappedPush().open = undefined;
    const action = { type, value, extraValue: extraValue.trim() || "0", title };
    const key = JSON.stringify(action);
    const others = running();
    if (others.has(key)) return;
    others.add(key);
    await carryOut(async () => {
      const { openAction } = await withTexts(import("./openAction"));
      await openAction(action);
    });
    others.delete(key);
  },

  /** An action that a link names. Anybody can write one, so it puts no words of its own into the app's dialogs. */
  async onHandleLink(type: string, value: string, extras?: Partial<Action>): Promise<void> {
    if (type.trim().toLowerCase() !== "openpopup") await this.onHandleAction(type, value, extras);
  },

  /** The action of a link that the shopper followed into the app. After it, no promotion pops up in this run. */
  onHandleActionInit(type: string, value: string): void {
    promotions().isOver = true;
    void this.onHandleLink(type, value);
  },
};

/** Opens what the shopper has tapped. What can't be opened is reported, and the shopper told. */
export async function carryOut(open: () => unknown): Promise<void> {
  try {
    await open();
  } catch (error) {
    reportError(error);
    showSomethingWrong();
  }
}
