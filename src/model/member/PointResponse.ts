import type { JsonReader } from "~/core/JsonReader";

/** The member's points balance. */
export class PointResponse {
  readonly accountId?: string;
  readonly point?: number;
  readonly totalVouchers?: number;
  /** The points that expire next, and when. */
  readonly points?: number;
  readonly validTo?: string;
  /** The least that can be spent at once. */
  readonly minimumPoints?: number;

  constructor(json: JsonReader) {
    this.accountId = json.text("accountId", undefined);
    this.point = json.int("point", undefined);
    this.totalVouchers = json.int("totalVouchers", undefined);
    const available = json.object("availablePoints", undefined);
    this.points = available ? available.int("points", undefined) : 0;
    this.validTo = available ? available.text("validTo", undefined) : "";
    this.minimumPoints = json.int("minimumPoints", undefined);
  }
}
