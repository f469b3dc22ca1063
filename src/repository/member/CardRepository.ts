import type { JsonReader } from "~/core/JsonReader";
import { mainApi } from "~/core/mainApi";
import { isNullOrEmpty } from "~/core/utility";
import { readAccountInfoModel } from "~/model/account/AccountInfoModel";
import { type LumoData, readLumoData } from "~/model/member/LumoData";
import { type LumoHistoryItem, readLumoHistoryItem } from "~/model/member/LumoHistoryItem";
import { TaggedError } from "~/platform/crash";

/** What became of a request: "success", or the word of the back end for what stands in the way. */
interface Outcome {
  status: string;
}

export interface CheckedCard extends Outcome {
  /** What is known of the card's holder. */
  holder?: LumoData;
}

export interface HolderAnswer extends Outcome {
  virtualCard?: string;
}

/** Three months, in seconds. */
const HISTORY = 90 * 24 * 60 * 60;

const FAILED = { status: "lx_info_some_thing_went_wrong" };

/** Links points cards to customers, and registers their holders. */
export const CardRepository = {
  /** Checks the number of a card that a customer has in hand. */
  async attachCard(physicalCardId: string, customerId: number): Promise<CheckedCard> {
    const checked = await mainApi.post<CheckedCard>(
      "/login/physical-card-validation",
      { physicalCardId, customerId },
      answer => {
        const holder = answer.object("message", undefined)?.object("data", undefined);
        return { status: "success", holder: holder && readLumoData(holder) };
      },
      { refused: answer => ({ status: answer.text("message") }) },
    );
    return checked ?? FAILED;
  },

  /** Checks the e-mail address of a holder, and records the rest. */
  async emailValidation(holder: object, phone: string): Promise<HolderAnswer> {
    const refused = (answer: JsonReader) => {
      const status = refusalOf(answer);
      reportError(new TaggedError(`the holder was refused: ${status}`, { "lumo-email-validation": phone }));
      return { status };
    };
    return (
      (await mainApi.post("/login/lumo-email-validation", holder, accepted, { as: "json", refused })) ??
      FAILED
    );
  },

  /** Registers the holder of a new card. */
  async createUserInformation(holder: object): Promise<HolderAnswer> {
    const refused = (answer: JsonReader) => ({ status: answer.text("message") });
    return (
      (await mainApi.post("/login/lumo-registration", holder, accepted, { as: "json", refused })) ?? FAILED
    );
  },

  /** Records what has changed of a holder. */
  async updateInformation(holder: object): Promise<HolderAnswer> {
    const refused = (answer: JsonReader) => ({ status: answer.text("status") });
    return (
      (await mainApi.post("/login/lumo-information-update", holder, accepted, { as: "json", refused })) ??
      FAILED
    );
  },

  /** What the points of the member's card came from and went for lately, the oldest first. */
  getHistoryLumoPoints(): Promise<LumoHistoryItem[] | undefined> {
    const now = Date.now() / 1000;
    const body = { startDate: secondsOf(now - HISTORY), endDate: secondsOf(now) };
    return mainApi.post("/lumo/history", body, answer =>
      // An empty text stands for an empty list.
      isNullOrEmpty(answer.value("message")) ? [] : answer.wholeList("message", readLumoHistoryItem),
    );
  },
};

/** With a fraction, also where it is none. */
const secondsOf = (time: number) => (Number.isInteger(time) ? `${time}.0` : `${time}`);

/** What is done stays done, whatever else the answer holds. */
function accepted(answer: JsonReader): HolderAnswer {
  const customer = answer.value("message") as { virtual_card?: unknown } | undefined;
  const virtualCard = customer?.virtual_card;
  return { status: "success", virtualCard: typeof virtualCard === "string" ? virtualCard : undefined };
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
  return telInput ?? customerId ?? FAILED.status;
}
