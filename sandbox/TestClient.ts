/*
 * Plays the app against a sandbox held in the same process, with no server between them. Call
 * register first: it stores the client id and token from which the address of each later get and
 * post is signed. A sign-in replaces the token, and the requests after it are the member's. All of
 * them end in send, which reduces a response to its status and body.
 */
import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { createControls } from "./controls";
import { kindsOf } from "./core/checkHeaders";
import { createSandbox, type SandboxKeys } from "./createSandbox";

export const testKeys: SandboxKeys = {
  appKey: "test-key-test-key-test-key-test!",
  signingSalt: "test-salt-test-salt-test-salt-test-salt-test-",
  clientSecret: "00000000-0000-4000-8000-000000000000",
};

interface Answer {
  status: number;
  // biome-ignore lint/suspicious/noExplicitAny: a test reads whatever shape it expects, and fails on another.
  body: any;
}

/** An app with a sandbox of its own, for the sandbox's tests. */
export class TestClient {
  readonly sandbox = createSandbox(testKeys);
  readonly controls = createControls(async (path, request) =>
    this.sandbox.fetch(new Request(`http://sandbox.test${path}`, request)),
  );
  clientId = "";
  token = "";
  language = "vi";

  async register() {
    const form = {
      uid: "device-1",
      name: "Vemo App",
      notificationToken: "",
      api_version: "1.0.0",
      platform_name: "",
      platform_version: "14",
    };
    const answer = await this.send("/api/index/init", { method: "POST", body: new URLSearchParams(form) });
    this.clientId = `${answer.body.apiclientid}`;
    this.token = answer.body.token;
    return answer;
  }

  /**
   * Worked out anew at each reading, so a token that has just changed counts at once. The order of
   * token, client id and salt is part of the signature.
   */
  get sign(): string {
    return bytesToHex(md5(utf8ToBytes(this.token + this.clientId + testKeys.signingSalt)));
  }

  /**
   * The query is appended to an address that already has parameters, so it must begin with "&".
   */
  get(path: string, query = ""): Promise<Answer> {
    return this.send(`${this.address(path)}${query}`, { headers: this.headersOf(path) });
  }

  post(path: string, body: unknown): Promise<Answer> {
    const request = { method: "POST", body: JSON.stringify(body), headers: this.headersOf(path) };
    return this.send(this.address(path), request);
  }

  /**
   * The extra fields are spread last and can therefore replace the usual ones, for a test that
   * wants a wrong grant type or secret.
   */
  async signIn(username: string, pin: string, extra: Record<string, unknown> = {}): Promise<Answer> {
    const answer = await this.post("loyalty/auth/token", {
      username,
      password: this.encrypt(pin),
      grant_type: "password",
      client_id: "internal-client",
      client_secret: testKeys.clientSecret,
      ...extra,
    });
    // An answer without an access token leaves the old one in place, so the client can go on as it
    // was.
    this.token = answer.body.message.access_token ?? this.token;
    return answer;
  }

  /**
   * AES in CBC mode with a fresh vector, which follows the cipher text instead of preceding it. A
   * PIN of six digits is padded to one block of 16 bytes, so with the vector it makes 32 bytes, or
   * 44 characters of base64.
   */
  encrypt(text: string): string {
    const vector = crypto.getRandomValues(new Uint8Array(16));
    const cipherText = cbc(utf8ToBytes(testKeys.appKey), vector).encrypt(utf8ToBytes(text));
    return btoa(String.fromCharCode(...cipherText, ...vector));
  }

  async send(path: string, init: RequestInit = {}): Promise<Answer> {
    const response = await this.sandbox.fetch(new Request(`http://sandbox.test${path}`, init));
    const text = await response.text();
    const isJson = response.headers.get("content-type")?.includes("json");
    return { status: response.status, body: isJson ? JSON.parse(text) : text };
  }

  private headersOf(path: string): Record<string, string> {
    // The kind of a path decides its headers: none for plain, the content type for json, and for
    // others also who is asking. Only loyalty adds a request id, new for each request.
    const [kind] = kindsOf(`/api/${path}`);
    if (kind === "plain") return {};
    const json = { "Content-Type": "application/json" };
    if (kind === "json") return json;
    const who = {
      clientid: "device-1",
      bucode: "zuh",
      osclient: "14",
      platform: "APP",
      devicename: "Phone",
      clientapplication: "ZuApp",
      language: this.language,
      storeId: "1101",
    };
    return { ...json, ...who, ...(kind === "loyalty" && { requestId: crypto.randomUUID() }) };
  }

  private address(path: string): string {
    return `/api/${path}?apiclientid=${this.clientId}&token=${this.token}&sign=${this.sign}&platform=1`;
  }
}
