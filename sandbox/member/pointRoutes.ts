/*
 * Answers with a member's point balance at one store and with the campaign that swaps points for
 * vouchers. Both routes only read: the points come from the member, the voucher count from the
 * wallets, and the store decides whether points can be used there.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { say } from "../core/say";
import { stores } from "../store/stores";

/**
 * The campaign text below and the programme terms spell this number out themselves, so a change
 * here has to be made there as well.
 */
export const MINIMUM_POINTS = 10_000;
/** Turns points into cash vouchers. */
export const CASH_CAMPAIGN = 501;
/**
 * The part of a balance that is shown as expiring at the end of the year: 12,345 points give
 * 1,234, rounded down.
 */
const EXPIRING_SHARE = 0.1;

/** The balance, and the campaign that turns points into cash vouchers. A point is worth a dong. */
export function pointRoutes({ wallets }: SandboxState) {
  const routes = new Hono<SignedRequest>();

  routes.get("/api/loyalty/get-point/balance", membersOnly, c => {
    // The query is text, so the site code is compared as text. A missing code matches no store and
    // is refused like an unknown one.
    const store = stores.find(({ siteCode }) => `${siteCode}` === c.req.query("sitecode"));
    if (!store) throw new BadRequest("sitecode_invalid");
    const { member } = c.var;
    // The first four characters of today's date are the year; the offset is that of Vietnam.
    const yearEnd = `${day(0).slice(0, 4)}-12-31T23:59:59+07:00`;
    return loyaltySuccess(c, {
      accountId: `${member.id}`,
      point: member.points,
      totalVouchers: wallets.countOf(member),
      availablePoints: { points: Math.floor(member.points * EXPIRING_SHARE), validTo: yearEnd },
      loyaltyApproved: store.takesPoints,
      popup: store.takesPoints ? null : notInProgramme(store.name),
      minimumPoints: MINIMUM_POINTS,
    });
  });

  routes.get("/api/loyalty/cash-campaign/search", membersOnly, c =>
    loyaltySuccess(c, {
      campaignId: CASH_CAMPAIGN,
      campaignName: say(c, { vi: "Đổi điểm lấy phiếu mua hàng", en: "Points for cash vouchers" }),
      conditionVoucher: say(c, {
        vi: "<ul><li>Đổi từ 10,000 điểm, theo bội số của 1,000.</li><li>Phiếu dùng được 90 ngày tại Zu! và Vemo.</li></ul>",
        en: "<ul><li>From 10,000 points, in steps of 1,000.</li><li>Valid for 90 days at Zu! and Vemo.</li></ul>",
      }),
    }),
  );

  return routes;
}

/**
 * Carries both languages at once, whereas the campaign texts are picked by `say` for the request.
 */
function notInProgramme(name: string) {
  return {
    vi: { title: "Chưa áp dụng tích điểm", message: `${name} chưa tham gia chương trình thành viên.` },
    en: { title: "No points here yet", message: `${name} does not take part in the programme yet.` },
  };
}
