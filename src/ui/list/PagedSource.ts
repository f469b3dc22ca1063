import { action, actionBound, computed, makeObservable, observable, observableRef } from "mobx";

export interface Page<T> {
  items: T[];
  /** Whether another page may follow. */
  hasMore: boolean;
}

/** How a paged list stands, told to the shopper at its end or, while it is empty, in its place. */
export type LoadState =
  "idle" | "loadingFirst" | "loadingMore" | "firstFailed" | "moreFailed" | "finished" | "empty";

const MOST_ITEMS = 100_000;

/** A list that grows page by page. Of two loads that overlap, the later one counts. */
export abstract class PagedSource<T extends object> {
  items: T[] = [];
  /** The page to ask for next. */
  pageIndex = 1;
  hasMore = true;
  status: "idle" | "loading" | "failed" = "idle";
  /** The page that was asked for last. */
  private askedPage = 1;
  private running = Promise.resolve(true);

  constructor() {
    makeObservable<this, "askedPage" | "begin" | "take" | "fail">(this, {
      items: observableRef,
      pageIndex: observable,
      askedPage: observable,
      hasMore: observable,
      status: observable,
      loadState: computed,
      refresh: actionBound,
      refreshInPlace: actionBound,
      empty: action,
      begin: action,
      take: action,
      fail: action,
    });
  }

  /** Fetches one page; fails when it can't be had. */
  protected abstract loadPage(pageIndex: number): Promise<Page<T>>;

  get loadState(): LoadState {
    const isFirst = this.items.length === 0;
    if (this.status === "failed") return isFirst ? "firstFailed" : "moreFailed";
    if (this.status === "loading") {
      if (isFirst) return "loadingFirst";
      return this.askedPage === 1 ? "idle" : "loadingMore";
    }
    if (this.hasMore) return "idle";
    return isFirst ? "empty" : "finished";
  }

  /** Loads the next page, or the one that failed again. False when it can't be had. */
  loadData(): Promise<boolean> {
    if (this.status !== "loading") this.begin(this.pageIndex);
    return this.running;
  }

  /** Empties the list and begins anew. */
  refresh(): Promise<boolean> {
    this.items = [];
    this.pageIndex = 1;
    return this.refreshInPlace();
  }

  /** Forgets everything, also what is on its way. */
  empty(): void {
    this.running = Promise.resolve(true);
    this.items = [];
    this.pageIndex = 1;
    this.hasMore = true;
    this.status = "idle";
  }

  /** Begins anew, while what is there stays in sight until the first page has come. It also stays when none comes. */
  refreshInPlace(): Promise<boolean> {
    this.begin(1);
    return this.running;
  }

  private begin(page: number): void {
    this.askedPage = page;
    this.status = "loading";
    const run: Promise<boolean> = this.loadPage(page).then(
      page => (run === this.running ? this.take(page) : this.running),
      () => (run === this.running ? this.fail() : this.running),
    );
    this.running = run;
  }

  private take({ items, hasMore }: Page<T>): boolean {
    this.items = this.askedPage === 1 ? items : [...this.items, ...items];
    this.pageIndex = this.askedPage + 1;
    this.hasMore = hasMore && this.items.length < MOST_ITEMS;
    this.status = "idle";
    return true;
  }

  private fail(): boolean {
    const isRefresh = this.askedPage === 1 && this.items.length > 0;
    this.status = isRefresh ? "idle" : "failed";
    // Whoever waits at the end of the list looks for its next page again.
    if (isRefresh) this.items = [...this.items];
    return false;
  }
}
