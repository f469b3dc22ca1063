import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { AddressRepository } from "~/repository/address/AddressRepository";

/** The member's delivery addresses, and the one that is chosen. */
export class AddressProvider {
  readonly listAddress = new ApiResponse(AddressRepository.loadListAddress, ["members-only"]);
  selectedID?: number;

  constructor() {
    makeAutoObservable(this);
  }

  /** Loads the book and chooses its default address, else its first. */
  async loadAddress(): Promise<void> {
    const addresses = await this.listAddress.load();
    const chosen = addresses?.find(address => address.isDefault) ?? addresses?.[0];
    if (chosen) this.choose(chosen.id);
  }

  private choose(id: number): void {
    this.selectedID = id;
  }
}
