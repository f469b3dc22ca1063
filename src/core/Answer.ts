import { sameMember } from "./currentMember";

/** Why a back end refused. Its words may be the key of a text of ours, or HTML. */
export interface Refusal {
  /** Whether the account takes no further tries for now. */
  isLocked: boolean;
  errorTitle: string;
  errorMsg: string;
  code?: number;
  /** Whether it ends what the shopper was doing, though nothing is locked. */
  isShowPopup?: boolean;
  /** Whether the member has to confirm the action again: the confirmation that came with it doesn't count any more. */
  isUnconfirmed?: boolean;
}

/**
 * What comes of a request: what was asked for, the back end's refusal, or neither. The failure is the key of what the
 * shopper is to be told; empty where they have been told already. Where the answer got lost, nobody knows yet whether
 * the back end has done what it was asked to do: `madeOrNot` finds out.
 */
export type Answer<T, R = Refusal> = { data: T } | { refusal: R } | Failure;

export interface Failure {
  failure: string;
  isLost: boolean;
}

/** No answer came, or none that can be read. */
export const lost = (failure = "some_thing_wrong"): Failure => ({ failure, isLost: true });

/** The service is off, the sign-in has ended, or another member is signed in by now: then it may have been done. */
export const TOLD: Failure = { failure: "", isLost: false };

/** For those who do without an answer and tell nobody. */
export function dataOf<T, R>(answer: Answer<T, R>): T | undefined {
  return "data" in answer ? answer.data : undefined;
}

/** Gives an answer's data another form. */
export function mapAnswer<T, U, R>(answer: Answer<T, R>, change: (data: T) => U): Answer<U, R> {
  return "data" in answer ? { data: change(answer.data) } : answer;
}

/**
 * What there is to say where an answer has no data: a text or its key, or nothing. For some of the back end's words the
 * app has keys of its own.
 */
export function wordsOf(
  answer: Answer<unknown, Refusal | string>,
  keys: Record<string, string | undefined> = {},
): string {
  if ("data" in answer) return "";
  if ("failure" in answer) return answer.failure;
  const words = typeof answer.refusal === "string" ? answer.refusal : answer.refusal.errorMsg;
  return keys[words] ?? words;
}

export const isLost = (answer: Answer<unknown, unknown>) => "isLost" in answer && answer.isLost;

/**
 * What comes of a change. Where the answer got lost, `findMade` looks whether it was made all the same: nobody should
 * do twice what counts twice. It looks for nobody else but the member who has asked.
 */
export async function madeOrNot<T, R>(
  change: Promise<Answer<T, R>>,
  findMade: () => Promise<T | false | undefined>,
): Promise<Answer<T, R>> {
  const isSame = sameMember();
  const answer = await change;
  const made = isLost(answer) && (await findMade());
  if (!isSame()) return TOLD;
  return made === false || made === undefined ? answer : { data: made };
}
