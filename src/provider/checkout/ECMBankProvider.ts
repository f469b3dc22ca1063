import { makeAutoObservable, observableRef, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read, untilRunEnds } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import type { EcmBank } from "~/model/checkout/EcmBank";
import type { PaymentType } from "~/model/checkout/payments";
import { vnpay } from "~/platform/vnpay";
import { zaloPay } from "~/platform/zaloPay";
import { PaymentRepository } from "~/repository/checkout/PaymentRepository";
import { ECMProvider } from "../cart/ECMProvider";
import { ECMTimeProvider } from "./ECMTimeProvider";
import { OrderPrices } from "./OrderPrices";

/** Stands for any card from abroad. */
const INTERNATIONAL = "INTCARD";

/** What pays only with a service's own kit. */
const kits: Partial<Record<PaymentType, { isReady(): boolean }>> = { zalo: zaloPay, vnpayqr: vnpay };

/** How the order is to be paid. */
export class ECMBankProvider {
  /** What the shopper has chosen, with what names the bank to the back end; empty for none. */
  private chosen: { type: PaymentType; bankCode: string } = { type: "cod", bankCode: "" };
  readonly listBank = new ApiResponse(PaymentRepository.loadListBank);

  constructor() {
    makeAutoObservable<this, "chosen">(this, { listBank: false, chosen: observableRef });
    untilRunEnds(
      reaction(
        () => `${GlobalConfig.storeId} ${currentMember()}`,
        () => this.updatePaymentType("cod"),
      ),
    );
  }

  /** What points leave next to nothing of is paid at the door, but for beer and wine. */
  get paymentType(): PaymentType {
    return read(OrderPrices).isTooLittleLeft && !read(ECMProvider).hasBeerWine ? "cod" : this.chosen.type;
  }

  get bankCode(): string {
    return this.paymentType === "cod" ? "" : this.chosen.bankCode;
  }

  updatePaymentType(type: PaymentType): void {
    const codes: Partial<Record<PaymentType, string>> = { cod: "", vnpaycc: INTERNATIONAL };
    this.chosen = { type, bankCode: codes[type] ?? this.chosen.bankCode };
  }

  updateBankCode(bankCode: string): void {
    this.chosen = { ...this.chosen, bankCode };
  }

  get currentBankSelected(): EcmBank | undefined {
    return this.listBank.data?.find(({ bankcode }) => bankcode === this.bankCode);
  }

  /** Whether the store takes it, and the phone can pay so. What the store itself says comes before the configuration. */
  isOffered(type: PaymentType): boolean {
    if (type === "cod") return true;
    if (kits[type]?.isReady() === false) return false;
    const configured: Partial<Record<PaymentType, boolean>> = {
      vnpay: remoteSwitches.isOn("paymentVnpayStatus"),
      vnpayqr: remoteSwitches.isOn("paymentVnpayQrStatus"),
    };
    return read(ECMTimeProvider).bookingTimes.data?.payments[type] ?? configured[type] ?? false;
  }
}
