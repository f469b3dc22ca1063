import { wholeNumber } from "~/core/utility";
import { LEFT, untilLeft } from "~/ui/dialog/behindLoading";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";

/**
 * Waits for what an action leads to: null where there is no such thing. With nothing, there is nothing left to do: the
 * shopper didn't stay, or has been told of the failure.
 */
export async function lookUp<T>(
  find: () => Promise<T | undefined>,
  failure?: string,
): Promise<T | undefined> {
  const found = await untilLeft(find);
  if (found === LEFT) return undefined;
  if (found === undefined) showSomethingWrong(failure);
  return found;
}

/** The same for what has an id. Nothing has the id 0, or one that is no number. */
export async function lookUpId<T>(
  id: string,
  find: (id: number) => Promise<T | undefined>,
): Promise<T | null | undefined> {
  const number = wholeNumber(id);
  return number ? lookUp(() => find(number)) : null;
}
