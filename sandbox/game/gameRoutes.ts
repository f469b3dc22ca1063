/*
 * Serves the wheel of fortune, from its entry in the list of activities to the voucher it yields.
 * The app finds the page's address in `load_data` and opens it with a token and a phone number.
 * When the wheel is spun, the page posts to that same address, and the prize goes into the
 * member's wallet in the shared `state`.
 */
import { Hono } from "hono";
import { checkRegistration } from "../core/checkRegistration";
import type { Language } from "../core/Devices";
import { success } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf, say } from "../core/say";
import { siteOf } from "../site/siteOf";
import { drawWheel, PRIZE } from "./drawWheel";

/** Where the wheel of fortune stands on the chain's web site. */
const wheelOf = (language: Language) => `${siteOf[language]}/game/wheel`;
const DAY_SECONDS = 24 * 60 * 60;

export function gameRoutes(state: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.post("/api/activity/get-activity", c => {
    // In seconds, not milliseconds. The dates move along with the clock, so the game began a week
    // ago whenever it is asked for.
    const now = Math.floor(Date.now() / 1000);
    // `load_data` has to be a full address. The path of the wheel is resolved against this
    // request, so the page comes from the host that the app already talks to.
    return success(c, [
      {
        id: 7,
        title: say(c, { vi: "Vòng quay may mắn", en: "Wheel of fortune" }),
        max_score: 100,
        desc: say(c, {
          vi: "<p>Mỗi ngày một lượt quay. Mời bạn bè để có thêm lượt.</p>",
          en: "<p>One turn a day. Invite friends to get more.</p>",
        }),
        tracking_id: "1003_007",
        banner_url: "/pictures/game/wheel",
        start_date: now - 7 * DAY_SECONDS,
        end_date: now + 30 * DAY_SECONDS,
        type: 2,
        load_data: new URL(wheelOf(languageOf(c)), c.req.url).href,
        reward: say(c, { vi: "Phiếu mua hàng đến 500,000đ", en: "Vouchers of up to 500,000đ" }),
        played_with_card: false,
        require_version: "2.3.6",
        theme_color: "#ED1C24",
      },
    ]);
  });

  routes.post("/api/game/gamewheel/check2023", membersOnly, async c => {
    await readBody(c, {});
    return success(c, { gift: 250 });
  });

  routes.post("/api/game/gameinvite/get-share", membersOnly, async c => {
    const { phone } = await readBody(c, { phone: "text" });
    // The link carries the last three digits of the invited number: one that ends in 4567 gives
    // "to=567".
    return success(c, {
      share_link: `https://go.my-zu.example/invite?by=${c.var.member.id}&to=${phone.slice(-3)}`,
    });
  });

  // Each language has an address of its own, so the path decides the language of the page.
  for (const language of ["vi", "en"] as const) {
    routes.get(wheelOf(language), c => {
      const { token, phone } = c.req.query();
      // Both must be present and not empty; otherwise there is no wheel, but a 403.
      return token && phone ? c.html(drawWheel(language)) : c.text("no turn", 403);
    });
    // The wheel was turned.
    routes.post(wheelOf(language), checkRegistration(state), membersOnly, c => {
      state.wallets.of(c.var.member).saved.add(PRIZE);
      // The page waits for this answer without reading it, so there is no body.
      return c.body(null, 204);
    });
  }

  return routes;
}
