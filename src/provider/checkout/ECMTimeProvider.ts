import { action, computed, computedStruct, makeObservable, observableRef, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read, untilRunEnds } from "~/core/read";
import { byStoreClocks } from "~/core/storeTime";
import { whenBack } from "~/core/whenBack";
import { DeliveryType, type ECMDeliveryProvider } from "~/model/checkout/BookingTimes";
import { getDistanceFee } from "~/model/checkout/HourDeliveryInf";
import { DeliveryRepository } from "~/repository/checkout/DeliveryRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { chooseDelivery, type Situation } from "./chooseDelivery";
import { DistanceFeeProvider } from "./DistanceFeeProvider";

/** When and how the current store delivers, and how the order is to come. */
export class ECMTimeProvider {
  readonly bookingTimes = new ApiResponse(
    () => DeliveryRepository.loadListTime(this.providers),
    ["store", "member"],
  );
  readonly hourDeliveryInf = new ApiResponse(DeliveryRepository.getFastDeliveryInfor, ["store"]);
  /** The way of delivery that was chosen, by the shopper or for them. */
  private chosen?: ECMDeliveryProvider;

  constructor() {
    makeObservable<this, "chosen" | "keepPossible" | "situation">(this, {
      chosen: observableRef,
      selectedDeliveryProvider: computed,
      situation: computedStruct,
      choose: action,
      keepPossible: action,
    });
    // Another store may have the same ways, but nobody has chosen one of them there.
    untilRunEnds(
      reaction(
        () => GlobalConfig.storeId,
        () => (this.chosen = undefined),
      ),
      // Whether there is one now changes by the hour.
      whenBack(() => this.hourDeliveryInf.status && void this.hourDeliveryInf.load()),
    );
  }

  get providers(): readonly ECMDeliveryProvider[] {
    return this.bookingTimes.data?.providers ?? [];
  }

  /** It goes with the store that offers it. */
  get selectedDeliveryProvider(): ECMDeliveryProvider | undefined {
    return this.providers.find(({ id }) => id === this.chosen?.id);
  }

  get isInstantDelivery(): boolean {
    return this.selectedDeliveryProvider?.type === DeliveryType.instant;
  }

  get isPickupAtStore(): boolean {
    return this.selectedDeliveryProvider?.type === DeliveryType.pickUp;
  }

  choose(provider: ECMDeliveryProvider): void {
    this.chosen = provider;
  }

  /** Whether the order can come in a way, as far as it is known. */
  canChoose({ type }: ECMDeliveryProvider): boolean {
    return type === DeliveryType.instant ? this.canChooseInstantDelivery : !this.hasInstantOnlyProduct;
  }

  get canChooseInstantDelivery(): boolean {
    return this.situation.canBeInstant ?? false;
  }

  /** Whether the order can come in no other way. */
  get hasInstantOnlyProduct(): boolean {
    return read(ECMProvider).cartProducts.some(({ forceInstantDelivery }) => forceInstantDelivery);
  }

  /** What being there within the hour costs, in dong. */
  get instantServiceFee(): number {
    return this.instantTerms?.fee1h ?? 0;
  }

  /** What the way then costs, in dong. Nothing while the way isn't known. */
  get instantDistanceFee(): number | undefined {
    const { distance } = read(DistanceFeeProvider);
    const isKnown = distance !== undefined && Number.isFinite(distance);
    return this.instantTerms && isKnown ? getDistanceFee(this.instantTerms, distance) : undefined;
  }

  /** Whether what comes within the hour can't be ordered now. */
  get isOutOfTimeDelivery(): boolean {
    const delivery = this.hourDeliveryInf.data;
    return (
      delivery !== undefined && (delivery.status === 0 || !isWithin(delivery.timeApply, byStoreClocks()))
    );
  }

  /** Sees to it that the chosen way of delivery stays one that is possible, until it is told to stop. */
  follow(): () => void {
    return reaction(
      // An empty cart was ordered, mostly, and says nothing of the next one.
      () => (read(ECMProvider).cartProducts.length > 0 ? this.situation : undefined),
      situation => situation && this.keepPossible(situation),
      { fireImmediately: true },
    );
  }

  private keepPossible(situation: Situation): void {
    const { selectedDeliveryProvider: selected, isInstantDelivery } = this;
    const isPossible = isInstantDelivery ? situation.canBeInstant !== false : !situation.mustBeInstant;
    if (!selected || !isPossible) this.chosen = chooseDelivery(situation);
  }

  private get situation(): Situation {
    const { answer } = read(DistanceFeeProvider);
    return {
      providers: this.providers,
      statusAutoSelectDelivery: this.bookingTimes.data?.statusAutoSelectDelivery,
      canBeInstant: this.canBeInstant,
      mustBeInstant: this.hasInstantOnlyProduct,
      isOutOfRange: answer && !answer.isInReach,
    };
  }

  /** Nothing while the terms or the distance aren't known. At times the store delivers to nobody so fast. */
  private get canBeInstant(): boolean | undefined {
    const { data } = this.hourDeliveryInf;
    if (data && (data.status === 0 || !data.terms)) return false;
    const { distance } = read(DistanceFeeProvider);
    if (!this.instantTerms || distance === undefined) return undefined;
    const { maxDistance, totalMoneyApply } = this.instantTerms;
    return distance < maxDistance * 1000 && read(ECMProvider).productsTotal >= totalMoneyApply;
  }

  private get instantTerms() {
    return this.hourDeliveryInf.data?.terms;
  }
}

/** Whether a time by the stores' clocks lies within hours such as "8:00-19:00". Without any it always does. */
function isWithin(hours: string, now: Date): boolean {
  const [start, end] = hours.split("-").map(minutesOf);
  const minutes = now.getUTCHours() * 60 + now.getUTCMinutes();
  return start === undefined || end === undefined || (start <= minutes && minutes < end);
}

function minutesOf(time: string): number | undefined {
  const [, hours, minutes] = /^\s*(\d+):(\d+)\s*$/.exec(time) ?? [];
  return hours === undefined ? undefined : Number(hours) * 60 + Number(minutes);
}
