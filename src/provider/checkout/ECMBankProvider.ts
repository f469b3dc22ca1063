import { makeAutoObservable, reaction } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read, untilRunEnds } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import type { EcmBank } from "~/model/checkout/EcmBank";
import type { PaymentType } from "~/model/checkout/payments";
import { vnpay } from "~/platform/vnpay";
import { zaloPay } from "~/platform/zaloPay";
import { PaymentRepository } from "~/repository/checkout/PaymentRepository";
import { ECMTimeProvider } from "./ECMTimeProvider";

/** Stands for any card from abroad. */
const INTERNATIONAL = "INTCARD";

/** What pays only with a service's own kit. */
const kits: Partial<Record<PaymentType, { isReady(): boolean }>> = { zalo: zaloPay, vnpayqr: vnpay };

/** How the order is to be paid. */
export class ECMBankProvider {
  paymentType: PaymentType = "cod";
  /** What names the bank to the back end; empty for none. */
  bankCode = "";
  readonly listBank = new ApiResponse(PaymentRepository.loadListBank);

  constructor() {
    makeAutoObservable(this, { listBank: false });
    untilRunEnds(
      reaction(
        () => GlobalConfig.storeId,
        () => this.updatePaymentType("cod"),
      ),
    );
  }

  updatePaymentType(type: PaymentType): void {
    this.paymentType = type;
    if (type === "cod") this.bankCode = "";
    if (type === "vnpaycc") this.bankCode = INTERNATIONAL;
  }

  updateBankCode(code: string): void {
    this.bankCode = code;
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
