import { action, actionBound, computed, makeObservable, observableRef } from "mobx";
import { Absences } from "~/core/Absences";
import { type Bond, placeOf } from "~/core/bonds";
import { read } from "~/core/read";

export interface Page<T> {
  items: T[];
  /** Whether another page may follow. */
  hasMore: boolean;
}

/** How a paged list stands, told to the shopper at its end or, while it is empty, in its place. */
export type LoadState =
  "idle" | "loadingFirst" | "loadingMore" | "firstFailed" | "moreFailed" | "finished" | "empty";

interface State<T> {
  /** What the list was loaded for. */
  place: string;
  items: T[];
  /** The page to ask for next. */
  pageIndex: number;
  hasMore: boolean;
  status: "idle" | "loading" | "failed";
  /** The page that was asked for last. */
  askedPage: number;
}

const MOST_ITEMS = 100_000;

/**
 * A list that grows page by page. When the store, the language or the member that it is bound to has changed, it is as
 * if it had never been loaded. Of two loads that overlap, the later one counts.
 */
export abstract class PagedSource<T extends object> {
  protected readonly bonds: readonly Bond[] = ["store", "language"];
  /** Whether it may always have changed: who looks at it, or comes back to it, has it begin anew. */
  protected readonly isFresh: boolean = false;
  /** Whether it goes on to its end by itself, however little of it is looked at. */
  protected readonly isWhole: boolean = false;
  private state?: State<T>;
  private running = Promise.resolve(true);
  /** How many long absences there had been when it began. None where it couldn't begin anew. */
  private absences?: number;

  constructor() {
    makeObservable<this, "state" | "place" | "current" | "set">(this, {
      state: observableRef,
      place: computed,
      current: computed,
      loadState: computed,
      refresh: actionBound,
      refreshInPlace: actionBound,
      empty: action,
      set: action,
    });
  }

  /** Fetches one page; fails when it can't be had. */
  protected abstract loadPage(pageIndex: number): Promise<Page<T>>;

  get items(): T[] {
    return this.current.items;
  }

  protected set items(items: T[]) {
    this.set({ items });
  }

  get hasMore(): boolean {
    return this.current.hasMore;
  }

  get status() {
    return this.current.status;
  }

  get loadState(): LoadState {
    const { status, hasMore, askedPage, items } = this.current;
    const isFirst = items.length === 0;
    if (status === "failed") return isFirst ? "firstFailed" : "moreFailed";
    if (status === "loading") {
      if (isFirst) return "loadingFirst";
      return askedPage === 1 ? "idle" : "loadingMore";
    }
    if (hasMore) return "idle";
    return isFirst ? "empty" : "finished";
  }

  /**
   * For who looks at it: loads what has failed again, and begins anew with what may have changed, or is from before a
   * long absence. Who has gone further into the list would lose their place, and has it renewed by pulling it down.
   */
  lookAgain(isAtStart: boolean): void {
    const { pageIndex, status } = this.current;
    const isOld = this.absences !== read(Absences).long || (this.isFresh && status !== "loading");
    if (pageIndex > 1 && isOld && isAtStart) void this.refreshInPlace();
    else if (status === "failed") void this.loadData();
  }

  /** Loads the next page, or the one that failed again. False when it can't be had. */
  loadData(): Promise<boolean> {
    if (this.status !== "loading") this.begin(this.current.pageIndex);
    return this.running;
  }

  /** Empties the list and begins anew. */
  refresh(): Promise<boolean> {
    this.set({ items: [], pageIndex: 1 });
    return this.refreshInPlace();
  }

  /** Forgets everything, also what is on its way. */
  empty(): void {
    this.running = Promise.resolve(true);
    this.state = undefined;
  }

  /** Begins anew, while what is there stays in sight until the first page has come. It also stays when none comes. */
  refreshInPlace(): Promise<boolean> {
    this.begin(1);
    return this.running;
  }

  private begin(askedPage: number): void {
    if (askedPage === 1) this.absences = read(Absences).long;
    this.set({ askedPage, status: "loading" });
    const { place } = this;
    const run: Promise<boolean> = this.loadPage(askedPage).then(
      page => this.end(run, place, () => this.take(page)),
      () => this.end(run, place, () => this.fail()),
    );
    this.running = run;
  }

  /** What was overtaken ends with what has overtaken it; what came for another place is of no use. */
  private end(run: Promise<boolean>, place: string, finish: () => boolean): boolean | Promise<boolean> {
    if (run !== this.running) return this.running;
    if (place !== this.place) return false;
    const isDone = finish();
    if (this.isWhole && this.hasMore && this.status === "idle") void this.loadData();
    return isDone;
  }

  private take({ items, hasMore }: Page<T>): boolean {
    const { askedPage } = this.current;
    const all = askedPage === 1 ? items : [...this.items, ...items];
    const isFull = all.length >= MOST_ITEMS;
    this.set({ items: all, pageIndex: askedPage + 1, hasMore: hasMore && !isFull, status: "idle" });
    return true;
  }

  private fail(): boolean {
    const isRefresh = this.current.askedPage === 1 && this.items.length > 0;
    if (isRefresh) this.absences = undefined;
    // Whoever waits at the end of the list looks for its next page again.
    this.set(isRefresh ? { status: "idle", items: [...this.items] } : { status: "failed" });
    return false;
  }

  private set(changes: Partial<State<T>>): void {
    this.state = { ...this.current, ...changes };
  }

  private get current(): State<T> {
    const { state, place } = this;
    if (state?.place === place) return state;
    return { place, items: [], pageIndex: 1, hasMore: true, status: "idle", askedPage: 1 };
  }

  private get place(): string {
    return placeOf(this.bonds);
  }
}
