/*
 * Offers vouchers in the form of the grouping service: the hot ones to anyone, and a member's
 * saved ones after the session is found from the posted form. Both lists come from the same
 * describe function, and the saved ids are read from the member's wallet.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { success } from "../core/envelopes";
import { refuse } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { pictureOf } from "./pictureOf";
import { vouchers } from "./vouchers";

/** The service that groups a member's vouchers. It is told who asks in a form. */
export function voucherServiceRoutes({ devices, wallets }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  // Without onlyIds all vouchers are described, with an empty set none. Any language but "en"
  // gives Vietnamese.
  const describe = (language: string, onlyIds?: Set<number>) =>
    vouchers
      .filter(({ id }) => !onlyIds || onlyIds.has(id))
      .map(voucher => ({
        campaign: voucher.id,
        voucher: voucher.code,
        image: pictureOf(voucher),
        startAt: `${day(-7)} 00:00:00`,
        endAt: `${day(30)} 23:59:59`,
        title: voucher.title[language === "en" ? "en" : "vi"],
        buLogo: "",
      }));

  routes.get("/voucher-service/voucher/hot", c =>
    success(c, "success", { data: describe(`${c.req.query("lang")}`) }),
  );

  routes.post("/voucher-service/voucher/user/all", async c => {
    const { apiclientid, token, sign } = await c.req.parseBody();
    // A field missing from the form becomes the text "undefined" here.
    const session = devices.find({ apiclientid: `${apiclientid}`, token: `${token}`, sign: `${sign}` });
    if (!session) return refuse(c, 401, "token_invalid");
    // A session without a member is still valid and gets an empty list.
    const saved = session.member ? wallets.of(session.member).saved : new Set<number>();
    const unuse = describe(`${c.req.query("lang")}`, saved);
    return success(c, "success", { data: { unuse, used: [], expire: [] } });
  });

  return routes;
}
