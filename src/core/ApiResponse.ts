import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { whenIdle } from "~/platform/idle";
import { Absences } from "./Absences";
import { type Bond, placeOf } from "./bonds";
import { GlobalConfig } from "./GlobalConfig";
import { oncePerRun, read } from "./read";
import { lastAnswers, lastMemberAnswers } from "./storage/lastAnswers";

export type Status = "loading" | "success" | "error";

type Request<T> = () => Promise<T | undefined>;

interface Options {
  /** Whether it may always have changed: who looks at it, or comes back to it, has it loaded anew. */
  isFresh?: boolean;
  /** The name under which it is kept on the phone. The next run shows it until the answer is there. */
  keptAs?: string;
}

interface State<T> {
  /** What the data was loaded for. */
  place: string;
  status: Status;
  message: string;
  data?: T;
  /** Whether it is what the run before was answered. */
  isLast?: boolean;
  /** Whether the last load gave nothing, also where the data is still there from before. */
  hasFailed?: boolean;
}

/** Those that are under way. */
const loads = oncePerRun(() => new Set<Promise<unknown>>());

/** Resolves when nobody looks at anything that has yet to come. */
export async function whenAllLoaded(): Promise<void> {
  // What has come is drawn, and may show more to look at.
  for (await whenIdle(); loads().size > 0; await whenIdle()) await Promise.all(loads());
}

/**
 * One piece of server data and how its load stands. When the store, the language or the member that it is bound to has
 * changed, it is as if it had never been loaded. `Loaded` and `useLoaded` load it when somebody looks, and `get` for
 * those who need it now.
 */
export class ApiResponse<T> {
  private state?: State<T>;
  private running: Promise<T | undefined> = Promise.resolve(undefined);
  /** Counts the loads, so that an overtaken one can be told. */
  private runs = 0;
  /** How many long absences there had been when it was loaded last. */
  private absences = 0;

  /**
   * Where the request depends on more than the bonds, `load` gets it. What is kept of a member is encrypted, and goes
   * with `forgetMember`.
   */
  constructor(
    private request: Request<T> = async () => undefined,
    private readonly bonds: readonly Bond[] = [],
    private readonly options: Options = {},
  ) {
    makeObservable<this, "state" | "place" | "current">(this, {
      state: observableRef,
      place: computed,
      current: computed,
      needsMember: computed,
    });
  }

  /** Whether the body of a main-API answer reports success. */
  static isSuccess(body: string): boolean {
    try {
      return JSON.parse(body)?.status === "success";
    } catch {
      return false;
    }
  }

  /** None before the first load. While data is loaded anew, it stays a success. */
  get status(): Status | undefined {
    return this.current?.status;
  }

  get data(): T | undefined {
    return this.current?.data;
  }

  get message(): string {
    return this.current?.message ?? "Not load yet";
  }

  /** Whether the last load gave nothing: another one may do better. */
  get hasFailed(): boolean {
    return this.current?.hasFailed === true;
  }

  get isLoadFinish(): boolean {
    return this.status === "success";
  }

  /** Whether somebody must sign in before there is anything to load. */
  get needsMember(): boolean {
    return this.bonds.includes("members-only") && !GlobalConfig.isLogin;
  }

  /**
   * For who looks at it: loads again what failed, may have changed, or tells of a store as it was long ago. Gives what
   * comes of the latest load, whoever has begun it.
   */
  lookAgain(): Promise<T | undefined> {
    const isOld = this.bonds.includes("store") && this.absences !== read(Absences).long;
    const isWorthAnother = this.hasFailed || (this.isLoadFinish && (isOld || this.options.isFresh));
    if (isWorthAnother && !this.needsMember && !this.isRunning) void this.load();
    return this.running;
  }

  /** The data, loaded first where it isn't there. */
  get(): Promise<T | undefined> {
    const { status, data, isLast } = this.current ?? {};
    // Who needs it now waits for the answer of this run, if there is one.
    if (isLast) {
      const running = this.isRunning ? this.running : this.load();
      return running.then(answer => answer ?? this.data);
    }
    if (status === "success") return Promise.resolve(data);
    return status === "loading" ? this.running : this.load();
  }

  /**
   * Loads the data anew, and gives what comes. What is there stays in sight meanwhile, and when nothing comes. A new
   * request drops it: it was the answer to another question. Of two loads that overlap, the later one counts, and both
   * end with it.
   */
  load(request?: Request<T>): Promise<T | undefined> {
    if (request) {
      this.request = request;
      runInAction(() => (this.state = undefined));
    }
    this.absences = read(Absences).long;
    const running = this.run(++this.runs);
    this.running = running;
    const others = loads().add(running);
    void running.then(() => others.delete(running));
    return running;
  }

  /** Puts data in place that came another way. */
  completed(data: T): void {
    this.set({ place: this.place, status: "success", message: "", data });
  }

  private async run(run: number): Promise<T | undefined> {
    // What changes on the way makes the answer useless, and the load begin again.
    while (!this.needsMember) {
      const { place } = this;
      if (!this.isLoadFinish) {
        this.set({ place, status: "loading", message: "loading" });
        void this.showLast(place);
      }
      const outcome = await this.ask();
      if (run !== this.runs) return this.running;
      if (place !== this.place) continue;
      const hasFailed = outcome.status === "error";
      const stays = hasFailed && this.isLoadFinish && this.current;
      this.set({ ...(stays || { place, ...outcome }), hasFailed });
      const { keptAs } = this.options;
      if (keptAs && outcome.data) void this.lastAnswers.keep(keptAs, place, outcome.data);
      return outcome.data;
    }
    return undefined;
  }

  private async showLast(place: string): Promise<void> {
    const { keptAs } = this.options;
    const data = keptAs && (await this.lastAnswers.find(keptAs, place));
    if (data && place === this.place && !this.isLoadFinish)
      this.set({ place, status: "success", message: "", data: data as T, isLast: true });
  }

  private get isRunning(): boolean {
    return loads().has(this.running);
  }

  private get lastAnswers() {
    const isOfMember = this.bonds.some(bond => bond === "member" || bond === "members-only");
    return isOfMember ? lastMemberAnswers : lastAnswers;
  }

  private async ask(): Promise<Omit<State<T>, "place">> {
    try {
      const data = await this.request();
      if (data !== undefined) return { status: "success", message: "", data };
      return { status: "error", message: "load fail" };
    } catch (error) {
      return { status: "error", message: `${error}` };
    }
  }

  private set(state: State<T>): void {
    runInAction(() => (this.state = state));
  }

  private get current(): State<T> | undefined {
    return this.state?.place === this.place ? this.state : undefined;
  }

  private get place(): string {
    return placeOf(this.bonds);
  }
}
