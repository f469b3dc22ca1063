/*
 * Builds the page of the wheel as one piece of HTML, with its style and script inside. A tap on
 * the spin button turns the wheel and posts to the page's own address, where `gameRoutes` saves
 * the voucher. The prize is shown once the turn is over and the answer is there. `PRIZE` is shared
 * with that route, so the voucher that the page opens is the one that was saved.
 */
import { html, raw } from "hono/html";
import type { Language } from "../core/Devices";
import { WEB_FONT } from "../site/webFont";

/** What everybody wins: a voucher of 70,000đ. */
export const PRIZE = 11;

/**
 * `won` lands inside a quoted string of the page's script. `html` escapes what it is given and a
 * script does not decode entities, so a quote or an ampersand there would be shown as "&quot;" or
 * "&amp;".
 */
const texts = {
  vi: {
    title: "Vòng quay may mắn",
    hint: "Chạm để quay.",
    spin: "Quay",
    use: "Dùng phiếu ngay",
    share: "Mời bạn bè",
    quit: "Thoát",
    won: "Quý khách trúng phiếu 70,000đ!",
  },
  en: {
    title: "Wheel of fortune",
    hint: "Tap to spin.",
    spin: "Spin",
    use: "Use it now",
    share: "Invite friends",
    quit: "Exit",
    won: "You have won a voucher of 70,000đ!",
  },
};

/** A wheel of fortune that always ends at a voucher. It talks to the app that shows it. */
export function drawWheel(language: Language) {
  // 1845 degrees are five full turns and 45 degrees more, which leaves the last slice, from 300 to
  // 360 degrees, on top. The turn takes 2 seconds in the style and the timer waits 2000
  // milliseconds, so change both together.
  const words = texts[language];
  // `tell` uses the app's `Toaster` channel if there is one, and otherwise the window around the
  // page. `fetch(location)` keeps the query of the page, token and phone included. If that request
  // breaks off, the prize stays hidden. The font's CSS goes in raw, since escaped quotes would
  // spoil it.
  return html`<!doctype html>
  <html lang="${language}">
    <meta name="viewport" content="width=device-width" />
    <title>${words.title}</title>
    <style>
      body { display: grid; gap: 20px; justify-items: center; margin: 0; padding: 24px 16px; color: #fff; font: 16px/1.5 sans-serif; background: #ed1c24; }
      h1 { margin: 0; font-size: 26px; }
      #wheel { width: 280px; height: 280px; border: 10px solid #ffd34d; border-radius: 50%; background: conic-gradient(#fff 0 60deg, #ffd34d 0 120deg, #fff 0 180deg, #79be29 0 240deg, #fff 0 300deg, #ff8a3d 0); transition: rotate 2s ease-out; }
      button { min-width: 220px; min-height: 48px; border: 0; border-radius: 24px; color: #b3131a; font: 700 16px sans-serif; background: #ffd34d; }
      button.plain { color: #fff; background: rgb(0 0 0 / 20%); }
      ${raw(WEB_FONT)}
    </style>
    <body>
      <h1>${words.title}</h1>
      <div id="wheel"></div>
      <p id="prize">${words.hint}</p>
      <button id="spin">${words.spin}</button>
      <button id="use" hidden>${words.use}</button>
      <button id="share" class="plain">${words.share}</button>
      <button id="quit" class="plain">${words.quit}</button>
      <script>
        const tell = text => (window.Toaster || { postMessage: text => parent.postMessage(text, "*") }).postMessage(text);
        const on = (id, run) => (document.getElementById(id).onclick = run);
        on("spin", () => {
          document.getElementById("wheel").style.rotate = "1845deg";
          tell("action=logging&event_id=1003_007.002&event_name=spin");
          const won = fetch(location, { method: "POST" });
          setTimeout(async () => {
            await won;
            document.getElementById("prize").textContent = "${words.won}";
            document.getElementById("use").hidden = false;
          }, 2000);
        });
        on("use", () => tell("action=voucher_detail&data=${PRIZE}"));
        on("share", () => tell("action=share"));
        on("quit", () => tell("action=quit"));
      </script>
    </body>
  </html>`;
}
