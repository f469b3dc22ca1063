/*
 * Sends a holder's details with a new e-mail address to the card service, and on success writes
 * the address into the current customer. A refusal comes back as a text key and leaves the
 * customer as they were.
 */
import { wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfo } from "~/model/account/UserInfo";
import { CardRepository } from "~/repository/member/CardRepository";

/** Checks and records the e-mail address of a card's holder. Gives the key of what stands in the way, if anything. */
export async function verifyHolderEmail(holder: UserInfo, email: string): Promise<string | undefined> {
  const { phone } = holder;
  const body = {
    customerId: holder.customerId,
    firstname: holder.firstName || `User_${phone}`,
    lastname: holder.lastName || `User_${phone}`,
    email,
    phone,
    store_id: `${GlobalConfig.storeId}`,
    gender: null,
    birth_at: holder.birthAt,
    physicalCardId: holder.physicalCard,
    cardId: holder.identityNumber,
  };
  const answer = await CardRepository.emailValidation(body, phone);
  if (!("data" in answer)) {
    const words = wordsOf(answer);
    if (words === "the_email_already_used") return "lx_email_verycheck";
    // Empty words are passed on as they are; all others become the general message.
    return words && "lx_info_some_thing_went_wrong";
  }
  const { virtualCard } = answer.data;
  // Without a virtual card the key is left out altogether, so no undefined is handed over.
  GlobalConfig.setCustomer({ email, userStatus: 1, ...(virtualCard && { virtualCard }) });
  return undefined;
}
