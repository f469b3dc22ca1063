import { readFileSync } from "node:fs";
import type { BrowserContext, Route } from "playwright";
import { vi } from "vitest";

const bridge = readFileSync(
  "node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js",
  "utf8",
);
/** Where a phone has the app's own files. Its client asks all other addresses. */
const SERVER = "https://localhost";
/** The only photo in its gallery. */
const PHOTO = "docs/my-zu.png";

interface FormEntry {
  key: string;
  value: string;
  type: "string" | "base64File";
  contentType?: string;
  fileName?: string;
}

/** What the app may say with a call, each plugin something else. */
interface Options {
  eventName: string;
  key: string;
  value: string;
  url: string;
  method: string;
  headers: Record<string, string>;
  data?: string | object | FormEntry[];
  dataType?: string;
}

interface Call {
  callbackId: string;
  pluginId: string;
  methodName: string;
  options: Options;
}

/**
 * The phone around the app, in place of a browser. The page gets the bridge of the Android package, which also takes over
 * its requests. Behind the bridge answers what the packages' Java would, as far as the roads need it.
 */
export class AndroidPhone {
  hasEndedApp = false;
  private context!: BrowserContext;
  private preferences = new Map<string, string>();
  /** The calls that listen to events, by the names of plugin and event. */
  private listeners = new Map<string, string>();

  private plugins: Record<string, Record<string, (options: Options) => unknown>> = {
    App: {
      exitApp: () => {
        this.hasEndedApp = true;
      },
    },
    Camera: { chooseFromGallery: () => ({ results: [{ webPath: `${SERVER}/_capacitor_file_/photo` }] }) },
    CapacitorHttp: { request: options => this.send(options) },
    Device: {
      getId: () => ({ identifier: "a1b2c3d4e5f60718" }),
      getInfo: () => ({ model: "Phone", operatingSystem: "android", osVersion: "15" }),
    },
    Geolocation: {
      checkPermissions: () => ({ location: "granted" }),
      getCurrentPosition: () => ({ coords: { latitude: 10.7769, longitude: 106.7009 } }),
    },
    Network: { getStatus: () => ({ connected: true, connectionType: "wifi" }) },
    Preferences: {
      get: ({ key }) => ({ value: this.preferences.get(key) ?? null }),
      set: ({ key, value }) => void this.preferences.set(key, value),
      remove: ({ key }) => void this.preferences.delete(key),
    },
    StatusBar: { setStyle: () => {} },
  };

  /** Surrounds the pages that a browser will open. `preferences` are what earlier runs of the app have stored. */
  async surround(context: BrowserContext, preferences: Map<string, string>): Promise<void> {
    this.context = context;
    this.preferences = preferences;
    await context.exposeFunction("askPhone", (message: string) => this.answer(JSON.parse(message)));
    await context.addInitScript(`if (window === top) { ${this.script()} }`);
    // Its back ends let no web page ask them.
    await context.route(/^[^?]*\/api\//, route => route.abort());
    // An answer may come when the test is over.
    await context.route(`${SERVER}/**`, route => this.look(route).catch(() => {}));
  }

  /** Tells the app of an event, such as a press of the back button, as soon as it listens. */
  async tell(plugin: string, event: string, data: object): Promise<void> {
    const callbackId = await vi.waitUntil(() => this.listeners.get(`${plugin}.${event}`), 20_000);
    const message = JSON.stringify({ callbackId, success: true, save: true, data });
    await this.context.pages()[0].evaluate(`Capacitor.fromNative(${message})`);
  }

  /** What the package puts into a page before its own code. */
  private script(): string {
    const headers = Object.entries(this.plugins).map(([name, methods]) => ({
      name,
      methods: [
        ...Object.keys(methods).map(method => ({ name: method, rtype: "promise" })),
        { name: "addListener" },
        { name: "removeListener" },
      ],
    }));
    return `
      window.androidBridge = {
        postMessage: async message => {
          const answer = await askPhone(message);
          if (answer) Capacitor.fromNative(answer);
        },
      };
      window.Capacitor = { DEBUG: false, isLoggingEnabled: false, Plugins: {} };
      window.CapacitorNativeConfig = { cookiesEnabled: false, httpEnabled: true };
      window.WEBVIEW_SERVER_URL = "${SERVER}";
      ${bridge}
      Capacitor.PluginHeaders = ${JSON.stringify(headers)};`;
  }

  /** Answers what the bridge asks an address of the app's own for: what only looks something up, and files. */
  private async look(route: Route): Promise<void> {
    const request = route.request();
    const allowed = { "Access-Control-Allow-Origin": "*" };
    const url = new URL(request.url()).searchParams.get("u");
    if (!url) return route.fulfill({ path: PHOTO, headers: allowed });
    const response = await this.context.request.fetch(url, {
      method: request.method(),
      headers: request.headers(),
    });
    await route.fulfill({ response, headers: { ...response.headers(), ...allowed } });
  }

  private async answer({ callbackId, pluginId, methodName, options }: Call): Promise<object | undefined> {
    if (methodName === "removeListener") return undefined;
    if (methodName === "addListener") {
      this.listeners.set(`${pluginId}.${options.eventName}`, callbackId);
      return undefined;
    }
    try {
      const data = await this.plugins[pluginId][methodName](options);
      return { callbackId, success: true, data };
    } catch (error) {
      return { callbackId, success: false, error: { message: `${error}` } };
    }
  }

  /** The phone's own client. It reads JSON itself, and writes forms anew. */
  private async send({ url, method, headers, data, dataType }: Options) {
    const { "content-type": type, ...others } = headers;
    const body =
      dataType === "formData"
        ? { headers: others, multipart: readForm(data as FormEntry[]) }
        : { headers, data: Buffer.from(typeof data === "string" ? data : JSON.stringify(data ?? "")) };
    const response = await this.context.request.fetch(url, { method, ...body });
    const text = await response.text();
    const isJson = response.headers()["content-type"]?.includes("application/json");
    return {
      url,
      status: response.status(),
      headers: response.headers(),
      data: isJson ? JSON.parse(text) : text,
    };
  }
}

function readForm(entries: FormEntry[]): FormData {
  const form = new FormData();
  for (const { key, value, type, contentType, fileName } of entries) {
    if (type === "string") form.append(key, value);
    else form.append(key, new File([Buffer.from(value, "base64")], `${fileName}`, { type: contentType }));
  }
  return form;
}
