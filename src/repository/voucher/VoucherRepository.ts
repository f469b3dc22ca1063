import { type Answer, isLost, lost } from "~/core/Answer";
import { bytesToBase64, textToBytes } from "~/core/bytes";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type MainRequest, mainApi, noSuchThing } from "~/core/mainApi";
import { settings } from "~/core/settings";
import type { MultiCoupons } from "~/model/start/appInfoParts";
import { readVoucherItem, type VoucherItem } from "~/model/voucher/VoucherItem";
import type { VouchersType } from "~/model/voucher/VoucherLoyalty";

/** What comes of giving the member a voucher. A refusal is a text or its key. */
export type Given = Answer<true, string>;

/** Which of the shop's vouchers: all that the store offers, or those that the member has saved. */
export type VoucherType = "all" | "isSaved";

interface VoucherPage {
  vouchers: VoucherItem[];
  totalPages: number;
}

/** A voucher of the shop to save, or the coupons that a campaign gives. */
export type ToSave = { voucherId: number | undefined; type: VouchersType } | { coupons: MultiCoupons };

/** The service knows by the token whether the customer that a request names is signed in. */
const ofCustomer = { as: "secure", ofMember: true } as const;

/** How long the app waits behind a loading dialog, in milliseconds. */
const SAVING = 60_000;

export const VoucherRepository = {
  /** The vouchers of the current store, or only those that the member has saved. */
  async fetchAllVoucher(getMyVoucher: boolean): Promise<VoucherItem[] | undefined> {
    const vouchers: VoucherItem[] = [];
    for (let page = 1, last = 1; page <= last; page++) {
      const found = await VoucherRepository.fetchPage(getMyVoucher ? "isSaved" : "all", page);
      // Without it nobody could say that there is no such voucher.
      if (!found) return undefined;
      vouchers.push(...found.vouchers);
      // A page without any is the last, however many are announced.
      last = found.vouchers.length > 0 ? found.totalPages : page;
    }
    return vouchers;
  },

  fetchPage(type: VoucherType, page: number): Promise<VoucherPage | undefined> {
    return mainApi.post(
      type === "isSaved" ? "voucher/list-voucher-by-customer" : "voucher/list-voucher",
      () => describeRequest({ page }),
      answer => ({
        vouchers: answer.list("list", readVoucherItem),
        totalPages: answer.object("pagination").int("total_pages"),
      }),
      { ...ofCustomer, timeout: 10_000 },
    );
  },

  /** Gives the customer the voucher that a push message told of. */
  mappingVoucher(type: number, voucherId: number): Promise<Given> {
    const describe = () => {
      const request = describeRequest();
      return { ...request, voucherID: voucherId, siteCode: request.sitecode, type };
    };
    return mainApi.change("voucher/mapping-voucher", describe, () => true, saving);
  },

  /** Saves a voucher to the account of the customer who is signed in with the shop. */
  saveVoucher(wanted: ToSave): Promise<Given> {
    return save(wanted, () => ({ client: clientKey(), sitecode: siteCode(), platform: 1 }), saving);
  },

  /** The same for the member of the loyalty programme. */
  saveZuVoucher(wanted: ToSave): Promise<Given> {
    const client = keyOf(GlobalConfig.userInfoLoyalty?.id ?? "");
    return save(wanted, () => ({ client, sitecode: siteCode() }), saving);
  },

  /** Looks for a voucher with a code: null where there is none. */
  searchVoucher(code: string): Promise<true | null | undefined> {
    const request: MainRequest<true | null> = { ...ofCustomer, timeout: SAVING, refused: noSuchThing };
    return mainApi.post(
      "voucher/searchVoucher",
      () => describeRequest({ code }),
      () => true,
      request,
    );
  },
};

/** The back end's keys that the app has words for under another one. */
const KEYS: Record<string, string | undefined> = {
  unexpected_error_max_voucher: "vc_max_voucher_error",
  unexpected_error_voucher_id: "vc_not_found_error",
  unexpected_error_store: "vc_error_store",
  unexpected_error_customer_id: "vc_not_found_user",
};

const saving: MainRequest<string> = {
  ...ofCustomer,
  timeout: SAVING,
  refused(refusal) {
    const message = refusal.text("message");
    return KEYS[message] ?? message;
  },
};

const TYPES: Record<string, string | undefined> = { Voucher: "1", PMH: "2" };

async function save(wanted: ToSave, describe: () => object, request: MainRequest<string>): Promise<Given> {
  const isOne = "type" in wanted;
  const body = () => ({
    voucher: (isOne ? wanted.voucherId : undefined) ?? null,
    type: (isOne ? TYPES[wanted.type] : "1") ?? "3",
    coupons: isOne ? null : describeCoupons(wanted.coupons),
    ...describe(),
  });
  const path = isOne ? "voucher/add-voucher" : "voucher/add-code";
  const answer = await mainApi.change(path, body, () => true as const, request);
  return isLost(answer) ? lost("load_error_message") : answer;
}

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

const keyOf = (id: number | string) => bytesToBase64(textToBytes(`${settings.voucherClient}${id}`));
