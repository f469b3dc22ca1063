/*
 * Checks chooseDelivery as a plain function: each row gives a situation, the ways on offer and the
 * store's wish, and names the type that should come out, or undefined where the choice is left
 * open.
 */
import { expect, test } from "vitest";
import { DeliveryType } from "~/model/checkout/BookingTimes";
import { chooseDelivery, type Situation } from "./chooseDelivery";

const { standard, pickUp, instant } = DeliveryType;
/**
 * The id repeats the type, and no fee is given, as the choice is compared by type alone.
 */
const ways = (...types: number[]) => types.map(type => ({ id: type, type, fee: undefined }));
const near = { canBeInstant: true, isOutOfRange: false, mustBeInstant: false };
const middle = { canBeInstant: false, isOutOfRange: false, mustBeInstant: false };
const far = { canBeInstant: false, isOutOfRange: true, mustBeInstant: false };
/**
 * Neither canBeInstant nor isOutOfRange is there, which differs from false: with wish 4 it yields
 * nothing, while middle has both as false.
 */
const unknown = { mustBeInstant: false };
const hot = { ...near, mustBeInstant: true };
const all = [standard, pickUp, instant];

// Rows are best read in pairs. With wish 3, near gives instant and middle nothing. With wish 5,
// near gives pickUp, but hot gives instant, so what must be instant outweighs the store.
test.each<[string, Partial<Situation>, number[], number | undefined, number | undefined]>([
  ["the fastest that there is", near, all, 2, instant],
  ["the next best", middle, all, 2, standard],
  ["the only possible one, whatever the store wants", far, all, 4, pickUp],
  ["nothing before the address is known", unknown, all, 2, undefined],
  ["what the store wants", near, all, 5, pickUp],
  ["within the hour where the store wants that", near, all, 3, instant],
  ["nothing where the store wants that, and it can't be", middle, all, 3, undefined],
  ["the store's own people where it wants those", near, all, 4, standard],
  ["nothing where those are wanted, and don't go there", { ...near, isOutOfRange: true }, all, 4, undefined],
  ["what the store wants of two possible ways", middle, all, 5, pickUp],
  ["nothing where the store wants nothing", near, all, undefined, undefined],
  ["nothing before it is known whether the store goes there", unknown, all, 4, undefined],
  ["the only one", unknown, [pickUp], undefined, pickUp],
  ["not the only one that can't bring what is hot", hot, [standard], 2, undefined],
  ["within the hour for what is hot", hot, all, 5, instant],
  ["nothing for what is hot and too far away", { ...far, mustBeInstant: true }, all, 2, undefined],
  ["nothing of nothing", near, [], 2, undefined],
])("chooses %s", (_, situation, types, statusAutoSelectDelivery, expected) => {
  // The situation is spread after the default, so a row's own mustBeInstant wins.
  const chosen = chooseDelivery({
    mustBeInstant: false,
    ...situation,
    providers: ways(...types),
    statusAutoSelectDelivery,
  });
  expect(chosen?.type).toBe(expected);
});
