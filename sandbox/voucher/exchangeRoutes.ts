/*
 * Serves the loyalty programme's voucher endpoints: searching campaigns, listing a member's
 * coupons and exchanging points for a new voucher. The state lies in the wallets, where saved
 * holds ids of shop vouchers and issued holds the vouchers made here. create-coupon adds to
 * issued, and get-coupon and get-coupon-checkout read it back. Shop vouchers are described by
 * describeVoucher, campaigns and issued vouchers by describeCampaign. An exchange that costs
 * points needs a confirmation for "EXCHANGE", whose reference comes in as ref.
 */
import { Hono } from "hono";
import { day } from "../core/day";
import { type Answering, accepted, loyaltyFailure, loyaltySuccess } from "../core/envelopes";
import { membersOnly } from "../core/membersOnly";
import { readBody } from "../core/readBody";
import { BadRequest } from "../core/refuse";
import type { SandboxState, SignedRequest } from "../core/SandboxState";
import { languageOf, type SignedCall } from "../core/say";
import { signText } from "../core/signText";
import { CASH_CAMPAIGN, MINIMUM_POINTS } from "../member/pointRoutes";
import { type Campaign, campaigns, describeCampaign } from "./campaigns";
import { describeVoucher, isNow, type ProgrammeVoucher, type Voucher, vouchers } from "./vouchers";

const POINT_VOUCHERS = 2;
const DAYS = 90;

interface Range {
  min: number;
  /**
   * Left out, the range is open upwards, as isWithin then takes infinity.
   */
  max?: number;
}

/** The vouchers of the loyalty programme: offered, exchanged for points, and used for a cart. */
export function exchangeRoutes({ keys, confirmations, wallets }: SandboxState) {
  const routes = new Hono<SignedRequest>();
  /** Each confirmation is good for one exchange. */
  const used = new Set<string>();

  routes.post("/api/loyalty/campaign/search", async c => {
    const { brands, ranges, type } = await readBody(c, {
      sitecode: "number",
      page: "number",
      pageSize: "number",
      categories: "list?",
      brands: "list?",
      ranges: "list?",
      type: "number?",
    });
    // Guests can search too: without a member the set is empty and no voucher is marked as saved.
    const { member } = c.var.session;
    const saved = member ? wallets.of(member).saved : new Set();
    const ofShop = (kind: number) =>
      vouchers
        .filter(({ type }) => type === kind)
        .map(voucher => describeVoucher(voucher, languageOf(c), saved.has(voucher.id)));
    const free = campaigns.filter(({ points }) => points === 0);
    // Ranges count only when the type is POINT_VOUCHERS, and one fitting range is enough. A
    // missing list filters nothing, but an empty one matches no campaign.
    const forPoints = campaigns.filter(
      ({ points, brand }) =>
        points > 0 &&
        (type !== POINT_VOUCHERS || !ranges || (ranges as Range[]).some(range => isWithin(points, range))) &&
        (!brands || brands.includes(brand)),
    );
    const describe = (campaign: Campaign) => describeCampaign(c, campaign);
    const data = {
      collectVouchers: {
        delivery: { nameVi: "Giảm phí giao hàng", nameEn: "Delivery", data: ofShop(3) },
        brands: { nameVi: "Thương hiệu", nameEn: "Brands", data: [...ofShop(1), ...free.map(describe)] },
        discount: { nameVi: "Phiếu mua hàng", nameEn: "Gift vouchers", data: ofShop(2) },
      },
      pointVouchers: forPoints.map(describe),
    };
    // Vouchers without a brand add nothing here, and the set keeps a brand once even if several
    // vouchers share it.
    const names = [
      ...new Set([...vouchers.flatMap(({ brand }) => brand ?? []), ...free.map(it => it.brand)]),
    ];
    const collectionBrands = names.map(brand => ({ brand, logo: `/pictures/brand/${slugOf(brand)}` }));
    const message = {
      ...accepted(data),
      brands: { collectionBrands, pointVoucherBrands: [] },
      categories: [],
    };
    return c.json({ APIVer: 2, status: "success", message });
  });

  routes.post("/api/loyalty/exchange-voucher/get-coupon", membersOnly, async c => {
    await readBody(c, { sitecode: "number", page: "number", pageSize: "number" });
    const { saved, issued } = wallets.of(c.var.member);
    const ofShop = vouchers
      .filter(({ id }) => saved.has(id))
      .map(voucher => describeVoucher(voucher, languageOf(c), true));
    const coupons = [...issued.map(voucher => describeIssued(c, voucher)), ...ofShop];
    return loyaltySuccess(c, { coupons, brands: [], categories: [] });
  });

  routes.get("/api/loyalty/exchange-voucher/get-coupon-history", membersOnly, c => {
    const [gone, used] = vouchers.filter(({ days, isUsedUp }) => isUsedUp || (days && days[1] < 0));
    const history = [gone, used].map(voucher => describeVoucher(voucher, languageOf(c), true));
    return c.json({ APIVer: 2, status: "success", message: { ...accepted({}), data: history } });
  });

  routes.get("/api/loyalty/exchange-voucher/get-coupon-checkout", membersOnly, c => {
    if (c.req.query("textSearch") === undefined) throw new BadRequest("textSearch_invalid");
    const { saved, issued } = wallets.of(c.var.member);
    // A voucher without a siteCode holds in every store. The query is text, so the number is
    // compared as text.
    const isHere = ({ siteCode }: Voucher) => !siteCode || `${siteCode}` === c.req.query("sitecode");
    const ofShop = vouchers.filter(voucher => isHere(voucher) && isNow(voucher));
    const describe = (kinds: number[]) =>
      ofShop
        .filter(({ type }) => kinds.includes(type))
        .map(voucher => describeVoucher(voucher, languageOf(c), saved.has(voucher.id)));
    // What the chain pays for joins the discount coupons, and what a partner pays for gets a list
    // of its own.
    const ofProgramme = (isOfChain: boolean) =>
      issued.filter(voucher => voucher.isOfChain === isOfChain).map(voucher => describeIssued(c, voucher));
    return loyaltySuccess(c, {
      deliveryCoupons: describe([3]),
      discountCoupons: [...describe([1, 2]), ...ofProgramme(true)],
      quillCoupons: ofProgramme(false),
    });
  });

  routes.post("/api/loyalty/exchange-voucher/create-coupon", membersOnly, async c => {
    const body = await readBody(c, {
      campaignId: "text",
      campaignName: "text",
      storeId: "text",
      point: "text",
      discountAmount: "number?",
      accountId: "text",
      ref: "text?",
      signature: "text",
    });
    // The defaults matter for the signature: JSON.stringify drops an undefined field but writes a
    // null one. The order of the keys counts too, so the signed text looks like
    // {"ref":null,"accountId":"7","point":"50000","discountAmount":null}.
    const { accountId, point, ref = null, discountAmount = null } = body;
    const signed = JSON.stringify({ ref, accountId, point, discountAmount });
    if (body.signature !== signText(signed, keys)) throw new BadRequest("signature_invalid");
    const { member } = c.var;
    if (accountId !== `${member.id}`) throw new BadRequest("accountId_invalid");
    const points = Number(point);
    const isCash = body.campaignId === `${CASH_CAMPAIGN}`;
    // A cash voucher has no fixed price, so its campaign is built from the points asked for.
    const campaign = isCash ? cashCampaign(points) : campaigns.find(({ id }) => `${id}` === body.campaignId);
    if (!campaign) throw new BadRequest("campaignId_invalid");
    // Cash must be a multiple of 1000 from the minimum up, and equal the discount: 25,500 leaves
    // 500 and is refused. Text that is no number becomes NaN, which equals nothing, so it is
    // refused in both cases.
    if (
      isCash
        ? discountAmount !== points || points < MINIMUM_POINTS || points % 1000
        : points !== campaign.points
    )
      throw new BadRequest("point_invalid");
    // A free campaign needs no confirmation. Otherwise the reference must be there, unused, and
    // accepted for this member and purpose.
    if (points > 0 && (!ref || used.has(ref) || !confirmations.accepts(ref, member, "EXCHANGE"))) {
      return refuseExchange(c, 403, {
        vi: ["Chưa thể đổi điểm", "Xác nhận đã hết hạn. Quý khách vui lòng thử lại."],
        en: ["No exchange yet", "The confirmation is too old. Please try again."],
      });
    }
    // Spent before stock and balance are checked, so an exchange refused with 406 or 407 needs a
    // new confirmation as well.
    if (ref) used.add(ref);
    if (campaign.isSoldOut) {
      return refuseExchange(c, 406, {
        vi: ["Đã hết phiếu", "Chương trình này không còn phiếu nào."],
        en: ["None left", "This campaign has no vouchers left."],
      });
    }
    // Keeps the balance from falling below zero. Nothing is awaited between here and the
    // subtraction, so two requests can't spend the same points.
    if (member.points < points) {
      return refuseExchange(c, 407, {
        vi: ["Không đủ điểm", "Số điểm đã thay đổi. Quý khách vui lòng kiểm tra lại."],
        en: ["Not enough points", "Your balance has changed. Please look again."],
      });
    }
    member.points -= points;
    const { id, isOfChain, title, discount, total } = campaign;
    // ZU and the first twelve hex digits of a random UUID, in capitals.
    const token = `ZU${crypto.randomUUID().replaceAll("-", "").slice(0, 12).toUpperCase()}`;
    const date = new Date().toISOString();
    const voucher: ProgrammeVoucher = { id, isOfChain, token, title, discount, total, date };
    wallets.of(member).issued.push(voucher);
    return loyaltySuccess(c, describeIssued(c, voucher));
  });

  return routes;
}

const isWithin = (points: number, { min, max = Number.POSITIVE_INFINITY }: Range) =>
  points >= min && points <= max;

/**
 * Joins the campaign with the member's own token. Where campaigns doesn't have the id, as for
 * cash, the campaign is rebuilt from the discount, which equals the points paid. The total comes
 * from the voucher, as it was when exchanged.
 */
function describeIssued(c: SignedCall, voucher: ProgrammeVoucher) {
  const campaign = campaigns.find(({ id }) => id === voucher.id) ?? cashCampaign(voucher.discount);
  return {
    ...describeCampaign(c, { ...campaign, total: voucher.total }),
    tokenInfo: {
      token: voucher.token,
      validFrom: `${day(0)}T00:00:00+07:00`,
      validTo: `${day(DAYS)}T23:59:59+07:00`,
      status: "ACTIVE",
    },
    dateCreated: voucher.date,
  };
}

/** A point is worth a dong. */
const cashCampaign = (points: number): Campaign => ({
  id: CASH_CAMPAIGN,
  isOfChain: true,
  brand: "Zu!",
  title: {
    vi: `Phiếu tiền mặt ${points.toLocaleString("en-US")}đ`,
    en: `Cash voucher of ${points.toLocaleString("en-US")}đ`,
  },
  discount: points,
  total: 0,
  points,
  o2o: 1,
  days: [0, DAYS],
});

/**
 * Picks the title and message in the caller's language; the code tells the app which refusal it
 * is.
 */
function refuseExchange(
  c: SignedCall & Answering,
  code: number,
  words: Record<"vi" | "en", [title: string, message: string]>,
) {
  const [title, message] = words[languageOf(c)];
  return loyaltyFailure(c, { code, title, message });
}

/**
 * Makes a brand's name fit for a path: "Sen Ngọt" becomes "sen-ngot" and "Zu!" becomes "zu". NFD
 * splits the accents off so that they can be removed, but đ has no such parts and is replaced by
 * itself.
 */
const slugOf = (brand: string) =>
  brand
    .normalize("NFD")
    .replace(/[\u0300-\u036f!]/g, "")
    .replaceAll("đ", "d")
    .toLowerCase()
    .replaceAll(" ", "-");
