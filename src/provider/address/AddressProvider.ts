import { makeAutoObservable, runInAction } from "mobx";
import { memberData } from "~/core/memberData";
import type { Address } from "~/model/address/Address";
import { AddressRepository } from "~/repository/address/AddressRepository";

/** The member's delivery addresses, and the one that is chosen. */
export class AddressProvider {
  readonly listAddress = memberData<Address[]>();
  selectedID?: number;

  constructor() {
    makeAutoObservable(this);
  }

  /** Loads the book and chooses its default address, else its first. */
  async loadAddress(): Promise<void> {
    await this.listAddress.load(AddressRepository.loadListAddress);
    const { data } = this.listAddress;
    const chosen = data?.find(address => address.isDefault) ?? data?.[0];
    if (chosen) runInAction(() => (this.selectedID = chosen.id));
  }
}
