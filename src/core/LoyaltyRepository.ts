import { GlobalConfig } from "./GlobalConfig";
import type { HttpAnswer } from "./http";
import { get, post } from "./loyaltyHttp";
import { loyaltyHeader, loyaltyUrl } from "./loyaltyRequest";

/** Many answers are waited for behind a loading dialog, which must not stay for ever. */
const PATIENCE = 60_000;

/**
 * The client of the loyalty back end. The operations stand in the subclass of their feature. A client is cheap:
 * every screen makes its own.
 */
export class LoyaltyRepository {
  /** The store that was current when the client was made; "-1" when none was. */
  protected storeID = `${GlobalConfig.storeId}`;

  getAPIUrl = loyaltyUrl;
  getHeader = loyaltyHeader;

  protected async post(path: string, body: object, header: Record<string, string> = {}): Promise<HttpAnswer> {
    const headers = { ...(await this.getHeader()), ...header };
    return post(this.getAPIUrl(path), JSON.stringify(body), headers, PATIENCE);
  }

  protected async get(path: string, options?: { withSideCode?: boolean }): Promise<HttpAnswer> {
    return get(this.getAPIUrl(path, options), await this.getHeader(), PATIENCE);
  }
}
