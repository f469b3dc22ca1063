/*
 * Offers the two addresses nearest to the store as radio rows, sorted by their distance from it. A
 * tap selects the address in AddressProvider, the same book that the list and the chosen id come
 * from, so the rows follow the choice by themselves.
 */
import { observer } from "mobx-react-lite";
import { getDistanceFromLatLonInKm } from "~/core/distance";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { type Address, addressLine } from "~/model/address/Address";
import type { Store } from "~/model/store/Store";
import { AddressProvider } from "~/provider/address/AddressProvider";
import { DistanceFeeProvider } from "~/provider/checkout/DistanceFeeProvider";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { RadioRow } from "~/ui/RadioRow";

/** So many are offered. Of a larger book, they don't include the chosen one. */
const OFFERED = 2;

/** The member's addresses that lie nearest to the store. */
export const NearestAddresses = observer(function NearestAddresses() {
  const book = read(AddressProvider);
  const { store } = read(ECMRegisterData);
  const { data: addresses = [] } = book.listAddress;
  // Until the list has loaded it counts as empty, so nothing is shown then either.
  if (!store || addresses.length < OFFERED) return null;
  const chosen = book.currentAddress?.id;
  // Of exactly two addresses both stay, one perhaps ticked. Of three or more the chosen one is
  // dropped first, which still leaves two: at 1, 3 and 5 km with the nearest chosen, those at 3
  // and 5 km are offered. toSorted leaves the book's own array in its order.
  const offered = addresses
    .filter(({ id }) => addresses.length === OFFERED || id !== chosen)
    .toSorted((a, b) => distanceTo(store, a) - distanceTo(store, b))
    .slice(0, OFFERED);
  // The rows are locked while a fee is loading, so no other address can be picked here before that
  // answer is in.
  return (
    <div>
      <p>{text("e_nearest_address")}</p>
      {offered.map(address => (
        <RadioRow
          key={address.id}
          isChosen={address.id === chosen}
          disabled={read(DistanceFeeProvider).status === "loading"}
          onPress={() => book.select(address.id)}
        >
          {addressLine(address)}
        </RadioRow>
      ))}
    </div>
  );
});

const distanceTo = (store: Store, { lat, lng }: Address) =>
  getDistanceFromLatLonInKm(lat, lng, store.lat, store.lng);
