/*
 * Draws store fronts by giving the shared shop scene a brand's two colours and wordmark, seeded
 * with a text.
 */
import { stores } from "../store/stores";
import { chooseBy } from "./choose";
import { picture } from "./drawing";
import { shopFront } from "./shopFront";
import { vemoWordmark, zuWordmark } from "./wordmark";

export const zuFront = (seed: string) =>
  shopFront(chooseBy(seed), { colour: "#ed1c24", dark: "#b01219", name: zuWordmark(-92, -45, 184) });

export const vemoFront = (seed: string) =>
  shopFront(chooseBy(seed), { colour: "#79be29", dark: "#4f8a12", name: vemoWordmark(-125, -46, 250) });

/** The front of a store, in the colour of its brand. */
export function drawStore(id: string) {
  // Ids are compared as text. An unknown id gives undefined and so ends up with the zuFront look.
  const isVemo = stores.find(store => `${store.id}` === id)?.name.startsWith("Vemo");
  return picture(800, 450, isVemo ? vemoFront(`store ${id}`) : zuFront(`store ${id}`));
}
