import type { JsonReader } from "~/core/JsonReader";
import { isNullOrEmpty } from "~/core/utility";
import { type AddressLevel, type Region, readRegion } from "./Region";

/** Where a member has orders delivered. */
export type Address = ReturnType<typeof readAddress>;
export const readAddress = (json: JsonReader) => ({
  id: json.int("id"),
  province: readLevel(json, "province"),
  district: readLevel(json, "district"),
  wards: readLevel(json, "wards"),
  /** The house and the street, as typed. */
  street: json.text("address", undefined),
  lat: json.decimal("lat"),
  lng: json.decimal("lng"),
  /** Chosen when the book has loaded. */
  isDefault: json.bool("default", false),
});

/** The back end sends an empty object, list or text where a level is missing. */
function readLevel(json: JsonReader, level: AddressLevel): Region | undefined {
  return isNullOrEmpty(json.value(level)) ? undefined : readRegion(json.object(level));
}

type Written = Pick<Address, "street" | AddressLevel>;

/** An address in one line, as the back ends take it: with a comma behind each part. */
export function writeAddress({ street, wards, district, province }: Written): string {
  const regions = [wards, district, province].map(region =>
    region ? `${region.type} ${region.name}, ` : "",
  );
  return (street === undefined ? "" : `${street}, `) + regions.join("");
}

/** The same for the shopper. */
export const addressLine = (address: Written) => writeAddress(address).replace(/, $/, "");
