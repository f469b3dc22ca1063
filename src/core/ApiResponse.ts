import { makeAutoObservable, observableRef } from "mobx";
import { GlobalConfig } from "./GlobalConfig";

export type Status = "loading" | "success" | "error";

interface Binding {
  /** Whether the data belongs to one language. */
  checkLanguage?: boolean;
  /** Whether the data belongs to one store. */
  checkStore?: boolean;
}

/**
 * One piece of server data and how its load stands. It remembers the language and the store that were current when
 * the load began, so that a holder can tell that its data is stale.
 */
export class ApiResponse<T> {
  status?: Status;
  data?: T;
  message = "Not load yet";
  language = "";
  storeID = -1;
  readonly checkLanguage: boolean;
  readonly checkStore: boolean;
  /** Counts the loads, so that an overtaken one can be told. */
  private run = 0;
  private newest?: Promise<void>;

  constructor({ checkLanguage = true, checkStore = true }: Binding = {}) {
    this.checkLanguage = checkLanguage;
    this.checkStore = checkStore;
    makeAutoObservable<this, "run" | "newest">(this, { data: observableRef, run: false, newest: false });
  }

  /** Whether the body of a main-API answer reports success. */
  static isSuccess(body: string): boolean {
    try {
      return JSON.parse(body)?.status === "success";
    } catch {
      return false;
    }
  }

  get isLoadFinish(): boolean {
    return this.isCurrent && this.status === "success";
  }

  /** Whether a load is running that brings what is asked for now. */
  get isLoading(): boolean {
    return this.isCurrent && this.status === "loading";
  }

  /**
   * Runs a load to its end. Of two loads that overlap, the later one counts, and both end with it; when the language
   * or the store changed meanwhile, the load runs again.
   */
  load(task: () => Promise<T | undefined>): Promise<void> {
    this.newest = this.loadCurrent(task);
    return this.newest;
  }

  private async loadCurrent(task: () => Promise<T | undefined>): Promise<void> {
    const run = ++this.run;
    do {
      this.loading("loading");
      const outcome = await task().then(
        data => () => (data === undefined ? this.error("load fail") : this.completed(data)),
        error => () => this.error(`${error}`),
      );
      if (run !== this.run) return this.newest;
      outcome();
    } while (!this.isCurrent);
  }

  loading(text: string): void {
    this.status = "loading";
    this.message = text;
    this.data = undefined;
    this.language = GlobalConfig.languageCode;
    this.storeID = GlobalConfig.storeId;
  }

  completed(value: T): void {
    // Without a load before it, the data is what is current now.
    if (this.status !== "loading") this.loading("");
    this.status = "success";
    this.message = "";
    this.data = value;
  }

  error(text: string): void {
    this.status = "error";
    this.message = text;
    this.data = undefined;
  }

  private get isCurrent(): boolean {
    return (
      (!this.checkLanguage || this.language === GlobalConfig.languageCode) &&
      (!this.checkStore || this.storeID === GlobalConfig.storeId)
    );
  }
}
