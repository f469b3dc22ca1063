import { makeAutoObservable, observableRef, reaction } from "mobx";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read, untilRunEnds } from "~/core/read";
import { capitalizeFirstOfEach } from "~/core/utility";
import { FormControl } from "~/form/FormControl";
import type { ECMDate } from "~/model/checkout/BookingTimes";
import type { Store } from "~/model/store/Store";
import { ECMTimeProvider } from "./ECMTimeProvider";

const nameField = (missingKey: string, name = "") =>
  new FormControl(missingKey, { isNeeded: true, missingKey, initialValue: capitalizeFirstOfEach(name) });

/** Who gets the order, and when. Each checkout begins with a new one. Where it goes `AddressProvider` knows. */
export class ECMRegisterData {
  firstName = nameField("e_validator_firstname");
  lastName = nameField("e_validator_lastname");
  phone = "";
  notes = new FormControl("notes");
  /** The chosen day, as "2026-12-31", and the id of the hours on it. */
  private date?: string;
  private timeSlotId?: number;
  /** Whether hours have been chosen: then another day brings its first ones along. */
  private hasPickedSlot = false;

  constructor() {
    makeAutoObservable(this, {
      firstName: observableRef,
      lastName: observableRef,
      notes: observableRef,
    });
    // Another store has days and hours of its own.
    untilRunEnds(
      reaction(
        () => GlobalConfig.storeId,
        () => this.resetDateAndTimeSlot(),
      ),
    );
  }

  init(): void {
    const buyer = GlobalConfig.userInfoLoyalty ?? GlobalConfig.userInfo;
    this.firstName = nameField("e_validator_firstname", buyer?.firstName);
    this.lastName = nameField("e_validator_lastname", buyer?.lastName);
    this.phone = buyer?.phone ?? "";
    this.notes = new FormControl("notes");
    this.resetDateAndTimeSlot();
  }

  /** Another way of delivery has hours of its own. */
  resetDateAndTimeSlot(): void {
    this.date = undefined;
    this.timeSlotId = undefined;
    this.hasPickedSlot = false;
  }

  /** Where it is ordered from: always where the cart is, also when the shopper changes the store on the way. */
  get store(): Store | undefined {
    return currentStore.findCurrentOrLastStore();
  }

  /** The place of the chosen day among those of the store, which are others tomorrow. */
  get dayIndex(): number | undefined {
    const index = this.days.findIndex(({ date }) => date === this.date);
    return index < 0 ? undefined : index;
  }

  /** The chosen day. Until there is one, the first one's hours are shown. */
  get day(): ECMDate | undefined {
    return this.days[this.dayIndex ?? 0];
  }

  get slot() {
    return this.day?.times.find(({ id }) => id === this.timeSlotId);
  }

  pickDay(index: number): void {
    this.date = this.days[index]?.date;
    this.timeSlotId = this.hasPickedSlot ? this.day?.times[0]?.id : undefined;
  }

  pickSlot(id: number): void {
    this.timeSlotId = id;
    this.hasPickedSlot = true;
  }

  private get days(): readonly ECMDate[] {
    return read(ECMTimeProvider).bookingTimes.data?.days ?? [];
  }
}
