import firstTexts from "virtual:first-texts";
import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { http, NetworkError } from "~/core/http";
import { settings } from "~/core/settings";
import { phoneLanguage } from "~/platform/device";
import { preferences } from "~/platform/preferences";

type Texts = Record<string, string>;

const REMOTE_PATIENCE = 5000;

/**
 * The app's texts by key. Those of the first pages are part of the app's code, all others come after them. The back
 * end may change any of them without a release.
 */
class AppTranslations {
  /** Grows with every load: a key that the new language lacks keeps the text of the one before. */
  localisedValues: Texts = {};
  /** Whether there are only those of the first pages. */
  isPartial = false;
  /** What the back end has changed in this language. It lies over the others, whichever come first. */
  private changed: Texts = {};
  private completion?: Promise<void>;

  constructor() {
    makeAutoObservable<this, "changed" | "completion">(this, {
      localisedValues: observableRef,
      changed: false,
      completion: false,
    });
  }

  /** Begins with the language that the shopper chose. Where none was, only English phones start in English. */
  async loadStored(): Promise<void> {
    const stored = await preferences.get("language_code").catch(() => undefined);
    const code = (stored ?? phoneLanguage()) === "en" ? "en" : "vi";
    this.show(code, firstTexts[code], true);
  }

  /** Resolves when all texts are there. Where they can't be had it fails, and tries again the next time. */
  complete(): Promise<void> {
    if (this.isPartial) this.completion ??= this.loadOthers().finally(() => (this.completion = undefined));
    return this.completion ?? Promise.resolve();
  }

  async load(code: string): Promise<void> {
    this.show(code, await readTexts(code));
  }

  /** Lets the app speak a language from now on. */
  show(code: string, texts: Texts, isPartial = false): void {
    if (code !== GlobalConfig.languageCode) void this.loadChanged(code);
    GlobalConfig.languageCode = code;
    this.isPartial = isPartial;
    this.localisedValues = { ...this.localisedValues, ...texts, ...this.changed };
  }

  private async loadOthers(): Promise<void> {
    const code = GlobalConfig.languageCode;
    const texts = await readTexts(code);
    // Another language may have come meanwhile, with all its texts.
    if (this.isPartial) this.show(code, texts);
  }

  private async loadChanged(code: string): Promise<void> {
    this.changed = {};
    const texts = await readChangedTexts(code);
    if (code !== GlobalConfig.languageCode) return;
    this.changed = texts;
    runInAction(() => (this.localisedValues = { ...this.localisedValues, ...texts }));
  }
}

export const appTranslations = new AppTranslations();

/**
 * The text of a key in the app's language; the key itself where there is none. As long as there are only the first
 * pages' texts, it is empty: whoever shows it is drawn again with the others.
 */
export function text(key: string): string {
  return appTranslations.localisedValues[key] ?? (appTranslations.isPartial ? "" : key);
}

/** The text of a key with "{0}", "{1}" and so on replaced by the arguments. */
export function textFormat(key: string, args: (string | number)[]): string {
  return args.reduce<string>((result, arg, i) => result.replaceAll(`{${i}}`, () => `${arg}`), text(key));
}

/**
 * Waits for code that the first pages load, and for the texts that it names. What they load without this has its texts
 * among theirs, and every start is longer by them.
 */
export async function withTexts<T>(code: Promise<T>): Promise<T> {
  const [loaded] = await Promise.all([code, appTranslations.complete()]);
  return loaded;
}

/** All built-in texts of a language. */
export async function readTexts(code: string): Promise<Texts> {
  const answer = await http.get(`/assets/locale/${code}.json`);
  if (answer.status !== 200) throw new NetworkError(`no texts: status ${answer.status}`);
  return JSON.parse(answer.body);
}

async function readChangedTexts(code: string): Promise<Texts> {
  try {
    const url = `${settings.localeEndpoint}/files/mobile-app/locale/remote_${code}.json`;
    const answer = await http.get(url, { timeout: REMOTE_PATIENCE });
    return answer.status === 200 ? textsOf(JSON.parse(answer.body)) : {};
  } catch {
    return {};
  }
}

/** Only what is a text: an answer from outside may hold anything. */
function textsOf(json: unknown): Texts {
  if (typeof json !== "object" || json === null || Array.isArray(json)) return {};
  return Object.fromEntries(Object.entries(json).filter(([, value]) => typeof value === "string"));
}
