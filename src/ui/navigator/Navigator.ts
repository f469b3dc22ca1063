import { action, computed, makeObservable, observableRef, runInAction } from "mobx";
import { createElement, type FunctionComponent, type ReactNode } from "react";
import { withTexts } from "~/locale/AppTranslations";
import type { Argument, PageName, Result } from "~/views/pages";
import { Entry, type Fault, type Kind, type OverlayOptions } from "./Entry";
import type { Route, Routes } from "./Route";

/** How long the longest transition lasts. */
export const TRANSITION = 300;

/** Pages, dialogs and sheets on one stack. Who opens one awaits what it closes with. */
export class Navigator {
  /** All that is drawn, lowest first. */
  entries: Entry[] = [];
  private routes: Partial<Routes> = {};
  /** Loads the whole table, as long as there is only a part of it. */
  private loadRoutes?: () => Promise<Partial<Routes>>;
  private readonly pages = new Map<PageName, FunctionComponent<object>>();
  private nextId = 1;

  constructor() {
    makeObservable<this, "openPage" | "fill" | "show" | "drop">(this, {
      entries: observableRef,
      stack: computed,
      page: computed,
      pageName: computed,
      cover: computed,
      openPage: action,
      fill: action,
      show: action,
      close: action,
      settle: action,
      drop: action,
    });
  }

  /** Installs the route table, or a part of it and how to load it all. A test may have a few pages of its own. */
  install(routes: Partial<Routes>, loadRoutes?: () => Promise<Partial<Routes>>): void {
    this.routes = routes;
    this.loadRoutes = loadRoutes;
    this.pages.clear();
  }

  /** Loads the rest of the route table. A page that is opened earlier waits for it. */
  async complete(): Promise<void> {
    if (!this.loadRoutes) return;
    this.routes = await this.loadRoutes();
    this.loadRoutes = undefined;
  }

  get stack(): Entry[] {
    return this.entries.filter(entry => entry.isOpen);
  }

  /** The page that is being looked at. */
  get page(): Entry | undefined {
    return this.stack.findLast(entry => entry.kind === "page");
  }

  get pageName(): PageName | undefined {
    return this.page?.name;
  }

  /** The place of the uppermost page that is fully there: what lies below it is out of sight. */
  get cover(): number {
    return this.entries.findLastIndex(entry => entry.kind === "page" && entry.state === "settled");
  }

  /** Opens a page on top. */
  push<N extends PageName>(name: N, ...[argument]: Argument<N>): Promise<Result<N> | undefined> {
    return this.openPage(name, argument, []);
  }

  /** Opens a page in the place of what is on top. */
  replace<N extends PageName>(name: N, ...[argument]: Argument<N>): Promise<Result<N> | undefined> {
    return this.openPage(name, argument, this.stack.slice(-1));
  }

  /** Opens a page in the place of everything. */
  replaceAll<N extends PageName>(name: N, ...[argument]: Argument<N>): Promise<Result<N> | undefined> {
    return this.openPage(name, argument, this.stack);
  }

  /** Opens a page that has no name in the table. */
  pushView<T = undefined>(view: ReactNode): Promise<T | undefined> {
    return this.show("page", view, {}).result as Promise<T | undefined>;
  }

  /** Opens a dialog or a sheet. */
  open<T = undefined>(view: ReactNode, options: OverlayOptions = {}): Promise<T | undefined> {
    return this.show(options.kind ?? "dialog", view, { options }).result as Promise<T | undefined>;
  }

  /** Closes what is on top; the lowest page stays. */
  pop(result?: unknown): void {
    const top = this.stack.at(-1);
    if (top && this.stack.length > 1) this.close(top, result);
  }

  /** Closes all that lies above the uppermost page of a name; all but the lowest page when there is none. */
  popUntil(name: PageName): void {
    this.closeAbove(this.stack.findLast(entry => entry.name === name) ?? this.stack[0]);
  }

  closeAbove(entry: Entry): void {
    for (const above of this.stack.slice(this.stack.indexOf(entry) + 1)) this.close(above);
  }

  /** The back button. False when there is nothing left to go back from: the app may be left. */
  back(): boolean {
    const top = this.stack.at(-1);
    if (!top) return false;
    if (top.onBack?.()) return true;
    if (top.kind !== "page") {
      if (top.options.back !== false) this.close(top);
      return true;
    }
    if (this.stack.length === 1) return false;
    this.close(top);
    return true;
  }

  /** Loads a page's code before it is needed. */
  preload(name: PageName): void {
    this.load(name).catch(() => {});
  }

  /** Closes an entry, wherever it stands. */
  close(entry: Entry, result?: unknown): void {
    if (!entry.isOpen) return;
    this.leave(entry, "closing", result);
    setTimeout(() => this.drop([entry, ...entry.replaces]), TRANSITION);
  }

  /** Told by an entry that it is drawn and its transition is over. */
  settle(entry: Entry): void {
    if (entry.state === "entering") entry.state = "settled";
    this.drop(entry.replaces);
    entry.replaces = [];
  }

  private openPage<N extends PageName>(
    name: N,
    argument: object = {},
    replaces: Entry[],
  ): Promise<Result<N> | undefined> {
    const entry = this.show("page", undefined, { argument, replaces });
    if (this.knows(name)) this.fill(entry, name, argument);
    else {
      void this.orAgain(entry, async () => {
        await this.complete();
        this.fill(entry, name, argument);
      });
    }
    return entry.result as Promise<Result<N> | undefined>;
  }

  private knows(name: PageName): boolean {
    return name in this.routes || !this.loadRoutes;
  }

  /** Gives an entry its page, or the sign-in where a guest has to get past it first. */
  private fill(entry: Entry, name: PageName, argument: object): void {
    const { isNameless, instead } = this.routes[name] ?? {};
    const shown = instead?.() ?? name;
    if (!isNameless) entry.name = name;
    if (shown !== name) entry.wanted = () => this.openPage(name, argument, []);
    const draw = (page: FunctionComponent<object>) => {
      entry.view = createElement(page, argument);
    };
    const page = this.pages.get(shown);
    if (page) draw(page);
    else {
      void this.orAgain(entry, async () => {
        const loaded = await this.load(shown);
        runInAction(() => draw(loaded));
      });
    }
  }

  /** Does what an entry needs before it can be drawn. Where that fails, the shopper can have it tried again. */
  private async orAgain(entry: Entry, task: () => Promise<void>, isOld = false): Promise<void> {
    const tell = (fault?: Fault) => runInAction(() => (entry.fault = fault));
    tell();
    try {
      await task();
    } catch (error) {
      tell({ error, loadAgain: () => this.orAgain(entry, task, true), isOld });
    }
  }

  private async load(name: PageName): Promise<FunctionComponent<object>> {
    if (!this.knows(name)) await this.complete();
    const route: Route | undefined = this.routes[name];
    if (!route) throw new Error(`no page ${name}`);
    const code = route.page();
    const page = (await (route.isFirst ? code : withTexts(code))) as FunctionComponent<object>;
    this.pages.set(name, page);
    return page;
  }

  private show(kind: Kind, view: ReactNode, more: Partial<Entry>): Entry {
    const { replaces = [] } = more;
    // The first page has nothing to slide over.
    const isInPlace = replaces.length > 0 || this.entries.length === 0;
    const entry = Object.assign(new Entry(this.nextId++, kind, view, isInPlace), more);
    // One that was replaced before it was drawn leaves behind what it should have replaced.
    entry.replaces = replaces.flatMap(old => [...old.replaces, old]);
    for (const old of replaces) this.leave(old, "replaced");
    this.entries = [...this.entries, entry];
    return entry;
  }

  private leave(entry: Entry, state: "closing" | "replaced", result?: unknown): void {
    entry.wasCovered = this.entries.indexOf(entry) < this.cover;
    entry.state = state;
    entry.finish(result);
  }

  private drop(gone: Entry[]): void {
    if (gone.length > 0) this.entries = this.entries.filter(entry => !gone.includes(entry));
  }
}

export const navigator = new Navigator();

/** Builds the whole app anew, from the start-up screen on. The state holders keep what they hold. */
export function restartApp(): void {
  void navigator.replaceAll("/");
}
