import { wordsOf } from "~/core/Answer";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { LumoData } from "~/model/member/LumoData";
import { CardRepository } from "~/repository/member/CardRepository";

/** What the card service says, by the texts that tell it. */
const REFUSALS: Record<string, string> = {
  this_card_has_already_been_used: "lx_this_card_already_used",
  your_information_does_not_match: "lx_your_information_does_not_match",
  card_not_found: "lx_er_card_not_found",
};

/** Links a card to the customer. Gives the key of what stands in the way, if anything. */
export async function linkCard(physicalCard: string): Promise<string | undefined> {
  const { customerId } = GlobalConfig.userInfo ?? {};
  if (customerId === undefined) return "lx_info_some_thing_went_wrong";
  const answer = await CardRepository.attachCard(physicalCard, customerId);
  if (!("data" in answer)) return wordsOf(answer, REFUSALS);
  if (answer.data) fillDataLumo(answer.data);
  GlobalConfig.setCustomer({ physicalCard, identityNumber: "" });
  return undefined;
}

/** Takes what the card's holder is known by where the customer has only stand-ins. */
function fillDataLumo({ email, firstName, lastName, birthAt, gender }: LumoData): void {
  const customer = GlobalConfig.userInfo;
  if (!customer) return;
  const phone = GlobalConfig.userInfoLoyalty?.phone;
  const nameOf = (name: string, known?: string) =>
    name === "" || name === `User_${phone}` ? (known ?? name) : name;
  GlobalConfig.setCustomer({
    email: customer.email === "" || customer.email === phone ? email : customer.email,
    firstName: nameOf(customer.firstName, firstName),
    lastName: nameOf(customer.lastName, lastName),
    birthAt: birthAt ?? customer.birthAt,
    gender: gender ?? customer.gender,
    userStatus: customer.userStatus === 3 ? 2 : customer.userStatus,
  });
}
