import { bytesToBase64 } from "~/core/bytes";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type MainRequest, mainApi, noSuchThing } from "~/core/mainApi";
import { settings } from "~/core/settings";
import type { MultiCoupons } from "~/model/start/appInfoParts";
import { readVoucherItem, type VoucherItem } from "~/model/voucher/VoucherItem";
import type { VouchersType } from "~/model/voucher/VoucherLoyalty";

/** What has come of giving the member a voucher. */
export interface VoucherOutcome {
  success: boolean;
  /** A text or its key. */
  message: string;
}

/** Which of the shop's vouchers: all that the store offers, or those that the member has saved. */
export type VoucherType = "all" | "isSaved";

interface VoucherPage {
  vouchers: VoucherItem[];
  totalPages: number;
}

/** A voucher of the shop to save, or the coupons that a campaign gives. */
export type ToSave = { voucherId: number | undefined; type: VouchersType } | { coupons: MultiCoupons };

/** How long the app waits behind a loading dialog, in milliseconds. */
const SAVING = 60_000;

export const VoucherRepository = {
  /** The vouchers of the current store, or only those that the member has saved. */
  async fetchAllVoucher(getMyVoucher: boolean): Promise<VoucherItem[] | undefined> {
    return (await VoucherRepository.fetchPage(getMyVoucher ? "isSaved" : "all", 1))?.vouchers;
  },

  fetchPage(type: VoucherType, page: number): Promise<VoucherPage | undefined> {
    return mainApi.post(
      type === "isSaved" ? "voucher/list-voucher-by-customer" : "voucher/list-voucher",
      () => describeRequest({ page }),
      answer => ({
        vouchers: answer.list("list", readVoucherItem),
        totalPages: answer.object("pagination").int("total_pages"),
      }),
      { as: "secure", timeout: 10_000 },
    );
  },

  /** Gives the customer the voucher that a push message told of. */
  async mappingVoucher(type: number, voucherId: number): Promise<VoucherOutcome> {
    const describe = () => {
      const request = describeRequest();
      return { ...request, voucherID: voucherId, siteCode: request.sitecode, type };
    };
    const answer = await mainApi.post("voucher/mapping-voucher", describe, () => DONE, saving());
    return answer ?? { success: false, message: "some_things_went_wrong" };
  },

  /** Saves a voucher to the account of the customer who is signed in with the shop. */
  saveVoucher(wanted: ToSave): Promise<VoucherOutcome> {
    return save(wanted, () => ({ client: clientKey(), sitecode: siteCode(), platform: 1 }), saving());
  },

  /** The same for the member of the loyalty programme, whose back end may be off. */
  saveZuVoucher(wanted: ToSave): Promise<VoucherOutcome> {
    const client = keyOf(GlobalConfig.userInfoLoyalty?.id ?? "");
    return save(wanted, () => ({ client, sitecode: siteCode() }), {
      ...saving(),
      ofMember: true,
      told: TOLD,
    });
  },

  /** Looks for a voucher with a code: null where there is none. */
  searchVoucher(code: string): Promise<true | null | undefined> {
    const request: MainRequest<true | null> = { as: "secure", timeout: SAVING, refused: noSuchThing };
    return mainApi.post(
      "voucher/searchVoucher",
      () => describeRequest({ code }),
      () => true,
      request,
    );
  },
};

const DONE: VoucherOutcome = { success: true, message: "success" };
/** What the shopper has been told already isn't said again. */
const TOLD: VoucherOutcome = { success: false, message: "" };

const saving = (): MainRequest<VoucherOutcome> => ({
  as: "secure",
  timeout: SAVING,
  refused: refusal => ({ success: false, message: refusal.text("message") }),
});

const TYPES: Record<string, string | undefined> = { Voucher: "1", PMH: "2" };

async function save(
  wanted: ToSave,
  describe: () => object,
  request: MainRequest<VoucherOutcome>,
): Promise<VoucherOutcome> {
  const isOne = "type" in wanted;
  const body = () => ({
    voucher: (isOne ? wanted.voucherId : undefined) ?? null,
    type: (isOne ? TYPES[wanted.type] : "1") ?? "3",
    coupons: isOne ? null : describeCoupons(wanted.coupons),
    ...describe(),
  });
  const path = isOne ? "voucher/add-voucher" : "voucher/add-code";
  const { success, message } = (await mainApi.post(path, body, () => DONE, request)) ?? FAILED;
  return { success, message: KEYS[message] ?? message };
}

const FAILED: VoucherOutcome = { success: false, message: "load_error_message" };

/** The back end's keys that the app has words for under another one. */
const KEYS: Record<string, string | undefined> = {
  unexpected_error_max_voucher: "vc_max_voucher_error",
  unexpected_error_voucher_id: "vc_not_found_error",
  unexpected_error_store: "vc_error_store",
  unexpected_error_customer_id: "vc_not_found_user",
};

const describeCoupons = ({ coupons = [] }: MultiCoupons) =>
  coupons.map(({ type, value }) => ({ type: type === "pmh" ? 2 : 1, id: value }));

function describeRequest({ page = 1, code = null }: { page?: number; code?: string | null } = {}) {
  return { sitecode: siteCode(), page, limit: 50, client: clientKey(), code, platform: 1 };
}

const siteCode = () => currentStore.getCurrentStore().siteCode;

/** By this the voucher service knows the customer of the shop's phone login. */
function clientKey(): string {
  const id = GlobalConfig.userInfo?.customerId;
  return id === undefined ? "" : keyOf(id);
}

const keyOf = (id: number | string) =>
  bytesToBase64(new TextEncoder().encode(`${settings.voucherClient}${id}`));
