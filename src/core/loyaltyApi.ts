import { type Answer, lost, type Refusal, TOLD } from "./Answer";
import { checkAnswer } from "./checkAnswer";
import { encryptAes256 } from "./cipher";
import { forThisMember, OtherMember } from "./currentMember";
import { type Headers, type HttpAnswer, http } from "./http";
import { JsonReader } from "./JsonReader";
import { type BaseResponseMessage, LoyaltyBaseResponse } from "./LoyaltyBaseResponse";
import { type LoyaltyAddress, loyaltyHeader, loyaltyUrl } from "./loyaltyRequest";

/** Many answers are waited for behind a loading dialog, which must not stay for ever. */
const PATIENCE = 60_000;
const FAILURE = "some_thing_wrong";
const SESSION_ENDED = "session_ended";
/** The member must confirm the action anew, whatever else the answer says. */
const UNCONFIRMED = 403;

/** Makes a record of an answer's data. What only one operation reads stands beside it in the message. */
type Reader<T> = (data: JsonReader, message: BaseResponseMessage) => T;

interface LoyaltyRequest extends LoyaltyAddress {
  /** The fields of the body that go out encrypted. */
  secret?: string[];
  /** Counts only with the back end's signature: a forged answer is like that of a locked account. */
  signed?: boolean;
  /** Whether the data of what reads like a refusal is the answer all the same. */
  isAnswer?: (data: JsonReader) => boolean;
  /** In the place of those that every request has. */
  headers?: Headers;
  /** Milliseconds until the request gives up. */
  timeout?: number;
}

/** The way to ask the loyalty back end. It shows nothing: `dataOrTell` does, for whoever wants it. */
export const loyaltyApi = {
  get<T>(path: string, read: Reader<T>, request: LoyaltyRequest = {}): Promise<Answer<T>> {
    const send = async () => {
      // Before anything is waited for: the address holds the token of who asks.
      const url = loyaltyUrl(path, request);
      const { timeout = PATIENCE } = request;
      return http.get(url, { headers: await loyaltyHeader(), timeout });
    };
    return answerOf(send, read, request);
  },

  /** The keys of the body go out in their order; what is undefined doesn't. */
  post<T>(path: string, body: object, read: Reader<T>, request: LoyaltyRequest = {}): Promise<Answer<T>> {
    const send = async () => {
      const url = loyaltyUrl(path, request);
      const headers = { ...(await loyaltyHeader()), ...request.headers };
      const sent = JSON.stringify(await encrypted(body, request.secret));
      const { timeout = PATIENCE } = request;
      return http.post(url, { body: sent, headers, timeout });
    };
    return answerOf(send, read, request);
  },
};

/** Reads an answer that says no more than that it is done. */
export const isDone: Reader<true> = (_, { succeeded }) => {
  if (!succeeded) throw new TypeError("the answer doesn't say that it is done");
  return true;
};

async function answerOf<T>(
  send: () => Promise<HttpAnswer>,
  read: Reader<T>,
  { signed = false, isAnswer }: LoyaltyRequest,
): Promise<Answer<T>> {
  const ask = forThisMember(send);
  try {
    // Only the check of a PIN wants it. It comes first: without it nobody could believe the answer.
    const { isSigned } = signed ? await import("./isSigned") : { isSigned: () => true };
    const answer = await checkAnswer(await ask());
    if (answer.isTold) return TOLD;
    // It isn't about what was asked for, but about who asks.
    if (answer.status === 401) return { failure: SESSION_ENDED, isLost: false };
    const { message } = new LoyaltyBaseResponse(JsonReader.parse(answer.body));
    if (answer.status !== 200 && message?.succeeded !== false) return lost(message?.error.message || FAILURE);
    if (!isSigned(answer.body)) return { refusal: forged };
    const isToldAnyway = message?.data && isAnswer?.(message.data);
    if (message && isRefused(message) && !isToldAnyway) return { refusal: refusalOf(message) };
    if (message) return { data: read(message.data ?? new JsonReader({}), message) };
  } catch (error) {
    if (error instanceof OtherMember) return TOLD;
    // No answer came, or none that can be read.
  }
  return lost(FAILURE);
}

function isRefused({ succeeded, statusCode, error }: BaseResponseMessage): boolean {
  return (
    succeeded === false || statusCode === UNCONFIRMED || (!succeeded && Boolean(error.code || error.message))
  );
}

function refusalOf({ data, error, statusCode }: BaseResponseMessage): Refusal {
  return {
    isLocked: data?.value("isLocked") === true,
    errorTitle: error.title ?? "",
    errorMsg: error.message || FAILURE,
    code: error.code,
    isShowPopup: data?.value("isShowPopup") === true || undefined,
    isUnconfirmed: statusCode === UNCONFIRMED || undefined,
  };
}

const forged: Refusal = { isLocked: true, errorTitle: "Error", errorMsg: FAILURE };

/** The body with its secret fields encrypted, its keys in the same order. */
async function encrypted(body: object, secret: string[] = []): Promise<object> {
  const fields = Object.entries(body).map(async ([key, value]) => [
    key,
    secret.includes(key) ? await encryptAes256(`${value}`) : value,
  ]);
  return Object.fromEntries(await Promise.all(fields));
}
