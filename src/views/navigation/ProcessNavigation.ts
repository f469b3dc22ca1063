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

/** The actions whose look-ups are still running: a second tap on the same thing adds nothing. */
const running = new Set<string>();

/** Turns an action that comes from outside the screens into a screen. */
export const ProcessNavigation = {
  /** An action that can't be carried out is reported and opens nothing. */
  async onHandleAction(
    type: string,
    value: string,
    { extraValue = "0", title }: Partial<Action> = {},
  ): Promise<void> {
    thisRun.pendingPush = undefined;
    const action = { type, value, extraValue: extraValue.trim() || "0", title };
    const key = JSON.stringify(action);
    if (running.has(key)) return;
    running.add(key);
    try {
      const { openAction } = await import("./openAction");
      await openAction(action);
    } catch (error) {
      reportError(error);
    } finally {
      running.delete(key);
    }
  },

  /** The action of a link that starts the app. Each run lets one through, or one promotion pop-up. */
  onHandleActionInit(type: string, value: string): void {
    if (thisRun.alreadySpam) return;
    thisRun.alreadySpam = true;
    void this.onHandleAction(type, value);
  },
};
