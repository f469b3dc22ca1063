import { mainApi } from "~/core/mainApi";
import { type EcmBank, readEcmBank } from "~/model/checkout/EcmBank";

export const PaymentRepository = {
  /** The banks whose domestic cards can pay. */
  loadListBank(): Promise<EcmBank[] | undefined> {
    return mainApi.get("/payment/listBank", answer => answer.list("data", readEcmBank), { anyStatus: true });
  },
};
