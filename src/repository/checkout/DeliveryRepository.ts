import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { type Address, writeAddress } from "~/model/address/Address";
import { type BookingTimes, type ECMDeliveryProvider, readBookingTimes } from "~/model/checkout/BookingTimes";
import { type DistanceFee, readDistanceFee, readOutOfReach } from "~/model/checkout/DistanceFee";
import { type HourDeliveryInf, readHourDeliveryInf } from "~/model/checkout/HourDeliveryInf";

const PATIENCE = 10_000;
/** The code of an address that is too far away. */
const TOO_FAR = "417";
/** From here on an HTTP status mostly speaks of the back end, not of what it was asked. */
const SERVER_ERROR = 500;

/** When and how the current store delivers, and for how much. */
export const DeliveryRepository = {
  /** The ways of delivery known so far hold where the answer names none. */
  loadListTime(known: readonly ECMDeliveryProvider[]): Promise<BookingTimes | undefined> {
    const body = () => ({
      phone: GlobalConfig.userInfoLoyalty?.phone ?? "",
      storeID: `${currentStore.getCurrentStore().storeID}`,
    });
    const read = (answer: JsonReader) => readBookingTimes(answer, known);
    return mainApi.post("/order2/getBookingTime", body, read, {
      as: "form",
      anyStatus: true,
      ofMember: true,
    });
  },

  /** Whether it delivers within the hour now. */
  getFastDeliveryInfor(): Promise<HourDeliveryInf | undefined> {
    return mainApi.post(
      "order2/hour-delivery",
      () => ({ sitecode: currentStore.getCurrentStore().siteCode }),
      answer => readHourDeliveryInf(answer.object("message")),
      { as: "secure", timeout: PATIENCE, retries: true, anyStatus: true, ofMember: true },
    );
  },

  /** How far an address is, and what the way costs for products of so many dong. */
  getDistanceFee(address: Address, price: number): Promise<DistanceFee | undefined> {
    const { lat, lng } = address;
    const body = () => ({
      address: writeAddress(address),
      store: `${currentStore.getCurrentStore().siteCode}`,
      price,
      lat: writeDegrees(lat),
      lng: writeDegrees(lng),
    });
    return mainApi.post<DistanceFee>(
      "/order2/getDistanceFee",
      body,
      answer => readDistanceFee(answer.object("data")),
      {
        timeout: PATIENCE,
        retries: true,
        ofMember: true,
        refused: (refusal, status) => (isAboutAddress(refusal, status) ? readOutOfReach(refusal) : undefined),
      },
    );
  },
};

/** A back end in trouble has nothing against the address. */
function isAboutAddress(refusal: JsonReader, status: number): boolean {
  const isNamed = refusal.value("code") === TOO_FAR || typeof refusal.value("distance") === "number";
  return isNamed || status < SERVER_ERROR;
}

/** The back end takes them as text, and whole ones with a decimal too: "21.0". */
export const writeDegrees = (degrees: number) =>
  Number.isInteger(degrees) ? degrees.toFixed(1) : `${degrees}`;
