import { computedStruct, makeObservable, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { Address } from "~/model/address/Address";
import type { DistanceFee } from "~/model/checkout/DistanceFee";
import { DeliveryRepository } from "~/repository/checkout/DeliveryRepository";
import { AddressProvider } from "../address/AddressProvider";
import { ECMProvider } from "../cart/ECMProvider";
import { priceForDelivery } from "./priceForDelivery";

/** What the back end is asked. */
interface Question {
  address: Address;
  price: number;
  storeId: number;
}

/** How far the chosen address is from the store, and what the way costs. */
export class DistanceFeeProvider {
  private readonly response = new ApiResponse<DistanceFee>(undefined, ["store"]);

  constructor() {
    makeObservable<this, "question">(this, { question: computedStruct });
  }

  /** Nothing while the back end is asked, when it didn't answer, and without an address. */
  get answer(): DistanceFee | undefined {
    return this.destination && this.response.data;
  }

  get status() {
    return this.destination && this.response.status;
  }

  /**
   * The way in metres, also of an address to which the store doesn't deliver. An address of which nothing is known lies
   * beyond all bounds; nothing is known yet while the back end is asked.
   */
  get distance(): number | undefined {
    if (this.status === "error") return Number.POSITIVE_INFINITY;
    return this.answer && (this.answer.distance ?? Number.POSITIVE_INFINITY);
  }

  /** In dong; nothing where the store doesn't deliver, or nothing is known. */
  get fee(): number | undefined {
    return this.answer?.isInReach ? this.answer.fee : undefined;
  }

  /** Asks anew. Of two questions the later one counts. */
  async getDistanceFee(): Promise<void> {
    const { question } = this;
    if (!question) return;
    const { address, price } = question;
    const answer = await this.response.load(() => DeliveryRepository.getDistanceFee(address, price));
    if (answer?.isInReach) appAnalytics.logEventDistanceMatrix("Distance_Fee");
  }

  /** Resolves when nothing is asked any more. */
  async settled(): Promise<void> {
    if (this.response.status === "loading") await this.response.get();
  }

  /** Asks whenever the address or the price is another one, until it is told to stop. */
  follow(): () => void {
    return reaction(
      () => this.question,
      () => this.getDistanceFee(),
      { fireImmediately: true },
    );
  }

  /** An empty cart goes nowhere. */
  private get destination(): Address | undefined {
    return read(ECMProvider).cartProducts.length > 0 ? read(AddressProvider).currentAddress : undefined;
  }

  private get question(): Question | undefined {
    const { destination: address } = this;
    // The price is only sure when the back end has the cart.
    if (!address || !read(ECMProvider).isSettled) return undefined;
    return { address, price: priceForDelivery(), storeId: GlobalConfig.storeId };
  }
}
