import { text } from "~/locale/AppTranslations";
import { orderSteps } from "~/model/order/TrackingDetail";

interface Step {
  label: string;
  isHere: boolean;
  sign?: "done" | "calledOff";
}

/** The road of an order that has reached a step. One that was called off ends there. */
export function roadOf(step: number, isPickup: boolean): Step[] {
  const last = nameOf(step, isPickup) === "cancelled" ? "cancelled" : "finished";
  const names = last === "cancelled" ? ["pending", last] : orderSteps.slice(0, -1);
  const road = isPickup ? names.filter(name => name !== "delivering") : names;
  const here = road.indexOf(nameOf(step, isPickup));
  return road.map((name, i) => ({
    label: wordsFor(name, isPickup),
    isHere: i === here,
    sign: name === "cancelled" ? "calledOff" : i < here || (i === here && name === last) ? "done" : undefined,
  }));
}

/** What the shopper calls a step. */
export const stepText = (step: number, isPickup = false) => wordsFor(nameOf(step, isPickup), isPickup);

/** Nobody brings an order that the shopper fetches: it is prepared until they have it. */
const nameOf = (step: number, isPickup: boolean) =>
  isPickup && orderSteps[step] === "delivering" ? "preparing" : orderSteps[step];

const wordsFor = (name: string, isPickup: boolean) =>
  text(isPickup && name === "finished" ? "e_tracking_picked_up" : `e_tracking_${name}`);
