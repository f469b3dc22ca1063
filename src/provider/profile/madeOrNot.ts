import type { Answer } from "~/core/Answer";

/** What comes of a change. Where the answer gets lost, `isMade` finds out whether the change was made all the same. */
export async function madeOrNot(
  change: Promise<Answer<true>>,
  isMade: () => Promise<boolean>,
): Promise<Answer<true>> {
  const answer = await change;
  const isLost = "failure" in answer && answer.failure !== "";
  return isLost && (await isMade()) ? { data: true } : answer;
}
