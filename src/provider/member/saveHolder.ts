import { wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { LoginInfo } from "~/model/member/LoginInfo";
import { CardRepository } from "~/repository/member/CardRepository";
import type { CardHolderForm } from "./CardHolderForm";
import { finishCardHolder } from "./finishCardHolder";

/** What the card service says, by the texts that tell it. */
const REFUSALS: Record<string, string> = {
  error: "some_thing_wrong",
  customer_exits: "lx_info_customer_exits",
  phone_numbers_exits: "lx_info_phone_numbers_exits",
  unexpected_error_happens: "lx_unexpected_error_happens",
  card_is_not_available: "lx_card_is_not_available",
};

/**
 * Registers the holder of a new card, or records what has changed of one. Gives the key of what stands in the way, if
 * anything.
 */
export async function saveHolder(form: CardHolderForm, { user, cardChoice }: LoginInfo) {
  const holder = {
    customerId: `${GlobalConfig.userInfo?.customerId ?? user.customerId}`,
    firstname: form.valueOf("firstname"),
    lastname: form.valueOf("lastname"),
    email: form.valueOf("email"),
    phone: user.phone,
    store_id: `${GlobalConfig.storeId}`,
    gender: `${form.gender}`,
    birth_at: form.birthAt,
    physicalCardId: user.physicalCard,
    cardId: user.identityNumber,
  };
  const save = cardChoice === 1 ? CardRepository.createUserInformation : CardRepository.updateInformation;
  const answer = await save(holder);
  if (!("data" in answer)) return wordsOf(answer, REFUSALS);
  await finishCardHolder(form, answer.data);
  return undefined;
}
