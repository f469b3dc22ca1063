import { type Answer, lost } from "~/core/Answer";
import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { isNullOrEmpty } from "~/core/utility";
import { readAccountInfoModel } from "~/model/account/AccountInfoModel";
import { type LumoData, readLumoData } from "~/model/member/LumoData";
import { type LumoHistoryItem, readLumoHistoryItem } from "~/model/member/LumoHistoryItem";
import { TaggedError } from "~/platform/crash";

/** The back end refuses with a word of its own. */
type CardAnswer<T> = Answer<T, string>;

/** The card that the customer has in the app now, where the answer names it. */
export interface Registered {
  virtualCard?: string;
}

const ofHolder = { as: "json", ofMember: true } as const;

/** Three months, in seconds. */
const HISTORY = 90 * 24 * 60 * 60;

/** Links points cards to customers, and registers their holders. */
export const CardRepository = {
  /** Checks the number of a card that a customer has in hand. Gives what is known of its holder. */
  attachCard(physicalCardId: string, customerId: number): Promise<CardAnswer<LumoData | null>> {
    return mainApi.change(
      "/login/physical-card-validation",
      { physicalCardId, customerId },
      answer => {
        const holder = answer.object("message", undefined)?.object("data", undefined);
        return holder ? readLumoData(holder) : null;
      },
      { refused: answer => answer.text("message"), ofMember: true },
    );
  },

  /** Checks the e-mail address of a holder, and records the rest. */
  emailValidation(holder: object, phone: string): Promise<CardAnswer<Registered>> {
    const refused = (answer: JsonReader) => {
      const refusal = refusalOf(answer);
      reportError(new TaggedError(`the holder was refused: ${refusal}`, { "lumo-email-validation": phone }));
      return refusal;
    };
    return mainApi.change("/login/lumo-email-validation", holder, readRegistered, { ...ofHolder, refused });
  },

  /** Registers the holder of a new card. */
  createUserInformation(holder: object): Promise<CardAnswer<Registered>> {
    const refused = (answer: JsonReader) => answer.text("message");
    return mainApi.change("/login/lumo-registration", holder, readRegistered, { ...ofHolder, refused });
  },

  /** Records what has changed of a holder. */
  updateInformation(holder: object): Promise<CardAnswer<Registered>> {
    const refused = (answer: JsonReader) => answer.text("status");
    return mainApi.change("/login/lumo-information-update", holder, readRegistered, { ...ofHolder, refused });
  },

  /** What the points of the member's card came from and went for lately, the oldest first. */
  getHistoryLumoPoints(): Promise<LumoHistoryItem[] | undefined> {
    const now = Date.now() / 1000;
    const body = { startDate: secondsOf(now - HISTORY), endDate: secondsOf(now) };
    // An empty text stands for an empty list.
    const read = (answer: JsonReader) =>
      isNullOrEmpty(answer.value("message")) ? [] : answer.wholeList("message", readLumoHistoryItem);
    return mainApi.post("/lumo/history", body, read, { ofMember: true });
  },
};

/** With a fraction, also where it is none. */
const secondsOf = (time: number) => (Number.isInteger(time) ? `${time}.0` : `${time}`);

/** What is done stays done, whatever else the answer holds. */
function readRegistered(answer: JsonReader): Registered {
  const customer = answer.value("message") as { virtual_card?: unknown } | undefined;
  const virtualCard = customer?.virtual_card;
  return { virtualCard: typeof virtualCard === "string" ? virtualCard : undefined };
}

/** The back end names what is in use already in a text, or by the fields in which it stands. */
function refusalOf(answer: JsonReader): string {
  const message = answer.value("message");
  if (typeof message === "string") {
    const isUsed = /the_email_already_used|this_email_available_already!!!/.test(message);
    return isUsed ? "the_email_already_used" : message;
  }
  const { telInput, customerId } = readAccountInfoModel(answer).message ?? {};
  if (telInput && customerId) return "tel_customer_exist";
  return telInput ?? customerId ?? lost().failure;
}
