import { numberOf } from "../pictures/choose";
import { stores } from "../store/stores";
import { districts, provinces } from "./regions";

export interface Place {
  lat: number;
  lng: number;
}

/**
 * Where an address lies on the map: some way from the chain's store in its district, or in its province. Without a house
 * there is none.
 */
export function locate(address: string): Place | undefined {
  const named = [...districts, ...provinces].filter(({ name }) => address.includes(name));
  const store = named.flatMap(({ name }) => stores.find(({ address }) => address.includes(name)) ?? []).at(0);
  const hasHouse = /\d/.test(address.split(",")[0]);
  if (!store || !hasHouse) return undefined;
  const direction = (numberOf(address) % 360) * (Math.PI / 180);
  const degrees = 0.008 + (numberOf(address) % 7) * 0.003;
  return {
    lat: round(store.latitude + degrees * Math.sin(direction)),
    lng: round(store.longitude + degrees * Math.cos(direction)),
  };
}

const round = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

const METRES_PER_DEGREE = 111_200;

/** How far two places are apart, in metres. */
export function metresBetween(a: Place, b: Place): number {
  const north = a.lat - b.lat;
  const east = (a.lng - b.lng) * Math.cos((a.lat * Math.PI) / 180);
  return Math.round(Math.hypot(north, east) * METRES_PER_DEGREE);
}
