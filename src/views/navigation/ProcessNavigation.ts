import { thisRun } from "~/core/thisRun";

/** What a push, a link, a banner or a shortcut asks for. */
export interface Action {
  /** One of the words of `openAction`, in any letter case. */
  type: string;
  value: string;
  extraValue: string;
  /** A text or its key, for the pages that show one. */
  title?: string;
}

/** Turns an action that comes from outside the screens into a screen. */
export const ProcessNavigation = {
  /** An action that can't be carried out is reported and opens nothing. */
  async onHandleAction(
    type: string,
    value: string,
    { extraValue = "0", title }: Partial<Action> = {},
  ): Promise<void> {
    thisRun.pendingPush = undefined;
    try {
      const { openAction } = await import("./openAction");
      await openAction({ type, value, extraValue: extraValue.trim() || "0", title });
    } catch (error) {
      reportError(error);
    }
  },

  /** The action of a link that starts the app. Each run lets one through, or one promotion pop-up. */
  onHandleActionInit(type: string, value: string): void {
    if (thisRun.alreadySpam) return;
    thisRun.alreadySpam = true;
    void this.onHandleAction(type, value);
  },
};
