/*
 * Gathers the web addresses that the app gets from its locale texts and its start configuration,
 * then fetches them from the sandbox, once per language.
 */
import { expect, test } from "vitest";
import english from "../../public/assets/locale/en/account.json";
import vietnamese from "../../public/assets/locale/vi/account.json";
import { TestClient } from "../TestClient";

const SANDBOX = "http://sandbox.test";

test.each([
  ["vi", vietnamese, "chinh-sach-bao-mat-game.html"],
  ["en", english, "en/game-privacy-policy.html"],
] as const)(
  "every page of the web site that the app leads to stands there: %s",
  async (language, texts, rules) => {
    const app = new TestClient();
    app.language = language;
    await app.register();
    const read = (address: string) => app.sandbox.fetch(new Request(address));

    const remote = await (await read(`${SANDBOX}/files/mobile-app/locale/remote_${language}.json`)).json();
    // Remote texts are spread last, so they replace bundled ones with the same key.
    const links = Object.entries({ ...texts, ...remote }).filter(([key]) =>
      /_(policy|payment|service|dong)_link$/.test(key),
    );
    // These are the six entries of `sitePages` that have a key. Without the count, a pattern that
    // matched nothing would go unnoticed. A further keyed page changes this number.
    expect(links).toHaveLength(6);
    const { message } = (await app.get("index/appInit")).body;
    const [survey] = JSON.parse(message.surveys);
    const others = [
      survey.link,
      message.link_website_bct,
      `${message.branding_domain}/${rules}?src=mobileapp`,
    ];

    for (const address of [...links.map(([, link]) => `${link}`), ...others]) {
      expect(address).toContain(SANDBOX);
      const page = await read(address);
      // Comparing pairs makes a failure show which address it was.
      expect([address, page.status]).toEqual([address, 200]);
      expect(await page.text()).toContain(`<html lang="${language}">`);
    }
  },
);
