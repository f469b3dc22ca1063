import { makeAutoObservable, observableRef } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { http } from "~/core/http";
import { settings } from "~/core/settings";
import { preferences } from "~/platform/preferences";

type Texts = Record<string, string>;

const REMOTE_PATIENCE = 5000;

/** The app's texts by key. The back end may change any of them without a release. */
class AppTranslations {
  /** Grows with every load: a key that the new language lacks keeps the text of the one before. */
  localisedValues: Texts = {};
  /** Whether there are texts to show. */
  isLoaded = false;
  /** Of two loads, the later one counts. */
  private loads = 0;

  constructor() {
    makeAutoObservable<this, "loads">(this, { localisedValues: observableRef, loads: false });
  }

  /** Loads the language that the shopper chose; Vietnamese where none was. */
  async loadStored(): Promise<void> {
    const code = await preferences.get("language_code").catch(() => undefined);
    await this.load(code === "en" ? "en" : "vi");
  }

  /** Resolves as soon as the built-in texts can be shown; the remote ones lie over them when they come. */
  async load(code: string): Promise<void> {
    const load = ++this.loads;
    GlobalConfig.languageCode = code;
    const remote = loadRemote(code);
    const builtIn = await loadBuiltIn(code);
    if (load !== this.loads) return;
    this.add(builtIn);
    void remote.then(texts => load === this.loads && this.add(texts));
  }

  private add(texts: Texts): void {
    this.localisedValues = { ...this.localisedValues, ...texts };
    this.isLoaded = true;
  }
}

export const appTranslations = new AppTranslations();

/** The text of a key in the app's language; the key itself where there is none. */
export function text(key: string): string {
  return appTranslations.localisedValues[key] ?? key;
}

/** The text of a key with "{0}", "{1}" and so on replaced by the arguments. */
export function textFormat(key: string, args: (string | number)[]): string {
  return args.reduce<string>((result, arg, i) => result.replaceAll(`{${i}}`, () => `${arg}`), text(key));
}

async function loadBuiltIn(code: string): Promise<Texts> {
  try {
    return await (await fetch(`/assets/locale/${code}.json`)).json();
  } catch (error) {
    reportError(error);
    return {};
  }
}

async function loadRemote(code: string): Promise<Texts> {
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
