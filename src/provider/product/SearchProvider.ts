import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { StorageManager } from "~/core/storage/StorageManager";

const KEY = "_historyKeyword";

/** What the shopper has searched for, the latest first. */
export class SearchProvider {
  private history: string[] = [];
  private readonly loaded = this.loadHistory();

  constructor() {
    makeAutoObservable<this, "history" | "loaded">(this, { history: observableRef, loaded: false });
  }

  /** Those that the search offers again. */
  get latest(): string[] {
    return this.history.slice(0, GlobalConfig.appInfo?.maxKeywordSearchHistory ?? 10);
  }

  /** Remembers what was searched for. A single letter says nothing. */
  async setHistoryKeyword(typed: string): Promise<void> {
    const keyword = typed.trim();
    if (keyword.length < 2) return;
    appAnalytics.logSearchEcommerce(keyword);
    await this.loaded;
    runInAction(() => (this.history = [keyword, ...this.history.filter(other => other !== keyword)]));
    await StorageManager.setStorage(KEY, JSON.stringify(this.history));
  }

  private async loadHistory(): Promise<void> {
    try {
      const stored = JSON.parse(`${await StorageManager.getObjectByKey(KEY)}`);
      if (Array.isArray(stored)) runInAction(() => (this.history = stored.map(String)));
    } catch {
      // What can't be read is no history.
    }
  }
}
