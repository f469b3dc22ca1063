import { makeAutoObservable, observableRef } from "mobx";
import { currentStore } from "~/core/currentStore";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { untilRunEnds } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { type Theme, themes } from "./themes";

const KEY = "user_theme";

/** Dresses the app in the brand of the first store that is chosen, and remembers it for the next start. */
export class ThemeManager {
  currentThemeData: Theme = themes[0];
  private index = 0;
  /** The store that was current when a theme was last applied. */
  private storeId = -1;
  private switchedByStore = false;

  constructor() {
    makeAutoObservable<this, "index" | "storeId" | "switchedByStore">(this, {
      currentThemeData: observableRef,
      index: false,
      storeId: false,
      switchedByStore: false,
    });
    void this.loadUserTheme();
    untilRunEnds(
      events.storeChanged.listen(() => {
        if (this.switchedByStore) return;
        this.switchedByStore = true;
        this.checkSwitchTheme();
      }),
    );
  }

  async loadUserTheme(): Promise<void> {
    const stored = await StorageManager.getObjectByKey(KEY).catch(() => undefined);
    // A store may have been chosen in the meantime.
    if (this.switchedByStore) return;
    this.index = typeof stored === "number" && themes[stored] ? stored : 0;
    this.changeTheme();
  }

  changeTheme(): void {
    this.storeId = GlobalConfig.storeId;
    this.currentThemeData = themes[this.index];
  }

  checkSwitchTheme(): void {
    if (GlobalConfig.storeId === this.storeId) return;
    const { name } = currentStore.getCurrentStore();
    this.index = name.toLowerCase().includes("zu!") ? 1 : 0;
    void StorageManager.setStorage(KEY, this.index);
    this.changeTheme();
  }
}
