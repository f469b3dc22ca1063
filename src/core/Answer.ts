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
 * What comes of a request: what was asked for, the back end's refusal, or no usable answer. The failure is the key of
 * what the shopper is to be told; empty where they have been told already.
 */
export type Answer<T> = { data: T } | { refusal: Refusal } | { failure: string };

/** For those who do without an answer and tell nobody. */
export function dataOf<T>(answer: Answer<T>): T | undefined {
  return "data" in answer ? answer.data : undefined;
}

/** Gives an answer's data another form. */
export function mapAnswer<T, R>(answer: Answer<T>, change: (data: T) => R): Answer<R> {
  return "data" in answer ? { data: change(answer.data) } : answer;
}
