import { GlobalConfig } from "~/core/GlobalConfig";
import type { Registered } from "~/repository/member/CardRepository";
import { refreshMember } from "../profile/refreshMember";
import { onConnectLumoFinish } from "../sign-in/onConnectLumoFinish";
import type { CardHolderForm } from "./CardHolderForm";

/** Takes over what a customer has told who now holds a points card, and lets the features know. */
export async function finishCardHolder(form: CardHolderForm, { virtualCard }: Registered): Promise<void> {
  GlobalConfig.setCustomer({
    email: form.valueOf("email"),
    firstName: form.valueOf("firstname"),
    lastName: form.valueOf("lastname"),
    birthAt: form.birthAt,
    gender: form.gender,
    store: GlobalConfig.storeId,
    userStatus: 1,
    finishedMobileLoginFlow: 1,
    hasCardNumber: true,
    ...(virtualCard && { virtualCard }),
  });
  // The features look for the card in the member's profile.
  await refreshMember();
  onConnectLumoFinish();
}
