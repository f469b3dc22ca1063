/*
 * Asks the voucher service for vouchers and turns its answers into models. Both requests go
 * through `readAnswer`, which gives undefined for whatever fails, so callers can tell a failure
 * from an empty list.
 */
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { type HttpAnswer, http } from "~/core/http";
import { JsonReader } from "~/core/JsonReader";
import { settings } from "~/core/settings";
import { readVoucherInfo, type VoucherInfo } from "~/model/voucher/VoucherInfo";

const PATIENCE = 10_000;

/** The member's vouchers, by what has become of them. */
export type VoucherGroups = Record<"unuse" | "used" | "expire", VoucherInfo[]>;

/** The voucher service stands beside the shop's back ends, and has an address of its own. */
export const VoucherServiceRepository = {
  /** The vouchers of the moment. */
  getListHotVoucher(): Promise<VoucherInfo[] | undefined> {
    return readAnswer(http.get(addressOf("voucher/hot"), inLanguage()), answer =>
      answer.list("data", readVoucherInfo, []),
    );
  },

  async getMyVoucher(): Promise<VoucherGroups | undefined> {
    // Without a registered user there is nothing to identify the member by, so no request is sent.
    if (!GlobalConfig.userStatus) return undefined;
    const body = new URLSearchParams(GlobalConfig.currentSecureMap as Record<string, string>);
    return readAnswer(http.post(addressOf("voucher/user/all"), { body, ...inLanguage() }), answer => {
      const data = answer.object("data", new JsonReader({}));
      const read = (group: string) => data.list(group, readVoucherInfo, []);
      return { unuse: read("unuse"), used: read("used"), expire: read("expire") };
    });
  },
};

/**
 * Nothing is put between the two, so the endpoint has to end with a slash.
 */
const addressOf = (path: string) => `${settings.voucherEndpoint}${path}`;
/**
 * A function, so that each request takes the language of its own moment.
 */
const inLanguage = () => ({ query: { lang: GlobalConfig.languageCode }, timeout: PATIENCE });

async function readAnswer<T>(
  request: Promise<HttpAnswer>,
  read: (answer: JsonReader) => T,
): Promise<T | undefined> {
  // The reading happens inside the `try` as well: a body that can't be parsed ends as undefined,
  // just like a lost connection.
  try {
    const { status, body } = await request;
    return status === 200 && ApiResponse.isSuccess(body) ? read(JsonReader.parse(body)) : undefined;
  } catch {
    return undefined;
  }
}
