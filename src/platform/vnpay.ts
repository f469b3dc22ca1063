import { hearNext, isServed, showPage } from "./service";

/** What the kit needs besides the payment: how its page looks. */
const LOOK = {
  isSandbox: false,
  backAlert: "Bạn có chắc chắn trở lại ko?",
  iconBackName: "ic_back",
  beginColor: "#ed1c24",
  endColor: "#ed1c24",
  titleColor: "#FFFFFF",
};

interface Payment {
  paymentUrl: string;
  title: string;
  /** The address scheme under which the service returns to the app, and the shop's number at the service. */
  scheme: string;
  tmn_code: string;
}

/** The VNPay kit, which has a payment code read by the app of any bank. On a device: VNPay's own. */
export const vnpay = {
  isReady: isServed,

  /** Shows a payment, and gives the service's number for what came of it: none where it failed to. */
  async show(payment: Payment): Promise<number | undefined> {
    if (!isServed()) return undefined;
    // It may answer before its page is up.
    const back = hearNext<{ resultCode: number | null }>("vnpay", "PaymentBack");
    showPage("vnpay", "show", { ...LOOK, ...payment }, payment.paymentUrl);
    return (await back).resultCode ?? undefined;
  },
};
