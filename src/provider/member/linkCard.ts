import { type Answer, wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfo } from "~/model/account/UserInfo";
import type { LumoData } from "~/model/member/LumoData";
import { CardRepository } from "~/repository/member/CardRepository";

/** What the card service says, by the texts that tell it. */
const REFUSALS: Record<string, string> = {
  this_card_has_already_been_used: "lx_this_card_already_used",
  your_information_does_not_match: "lx_your_information_does_not_match",
  card_not_found: "lx_er_card_not_found",
};

/**
 * Links a card to the customer. Gives who they are with it, and with what is known of its holder, or the key of what stands
 * in the way. The customer in sight stays as they were: they may go back, and make a new card.
 */
export async function linkCard(physicalCard: string): Promise<Answer<UserInfo, string>> {
  const customer = GlobalConfig.userInfo;
  if (customer?.customerId === undefined) return { refusal: "lx_info_some_thing_went_wrong" };
  const answer = await CardRepository.attachCard(physicalCard, customer.customerId);
  if (!("data" in answer)) return { refusal: wordsOf(answer, REFUSALS) };
  const known = answer.data && knownBy(answer.data, customer);
  return { data: { ...customer, ...known, physicalCard, identityNumber: "" } };
}

/** Takes what the card's holder is known by where the customer has only stand-ins. */
function knownBy({ email, firstName, lastName, birthAt, gender }: LumoData, customer: UserInfo) {
  const phone = GlobalConfig.userInfoLoyalty?.phone;
  const nameOf = (name: string, known?: string) =>
    name === "" || name === `User_${phone}` ? (known ?? name) : name;
  return {
    email: customer.email === "" || customer.email === phone ? email : customer.email,
    firstName: nameOf(customer.firstName, firstName),
    lastName: nameOf(customer.lastName, lastName),
    birthAt: birthAt ?? customer.birthAt,
    gender: gender ?? customer.gender,
    userStatus: customer.userStatus === 3 ? 2 : customer.userStatus,
  };
}
