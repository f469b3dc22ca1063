import { action, makeObservable, observable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import type { Address } from "~/model/address/Address";
import { AddressRepository } from "~/repository/address/AddressRepository";

/** The member's delivery addresses, and the one that is chosen. */
export class AddressProvider {
  readonly listAddress = new ApiResponse(AddressRepository.loadListAddress, ["members-only"]);
  /** The one that the member has chosen, which may be gone. */
  selectedID?: number;

  constructor() {
    makeObservable(this, { selectedID: observable, select: action });
  }

  /** The chosen address. Without a choice it is the default one, else the first. */
  get currentAddress(): Address | undefined {
    const { data: addresses = [] } = this.listAddress;
    return (
      addresses.find(({ id }) => id === this.selectedID) ??
      addresses.find(({ isDefault }) => isDefault) ??
      addresses[0]
    );
  }

  select(id: number | undefined): void {
    this.selectedID = id;
  }

  /** Takes in an address that the back end has saved, and chooses it. */
  take(saved: Address): void {
    const { data: addresses = [] } = this.listAddress;
    const isKnown = addresses.some(({ id }) => id === saved.id);
    const others = saved.isDefault ? addresses.map(other => ({ ...other, isDefault: false })) : addresses;
    const changed = isKnown
      ? others.map(other => (other.id === saved.id ? saved : other))
      : [...others, saved];
    this.listAddress.completed(changed);
    this.select(saved.id);
  }

  /** Takes out an address. Where it was chosen, the first of the others takes its place. */
  removeItem(id: number): void {
    const wasChosen = this.currentAddress?.id === id;
    const left = (this.listAddress.data ?? []).filter(address => address.id !== id);
    this.listAddress.completed(left);
    if (wasChosen) this.select(left[0]?.id);
  }
}
