import { wholeNumber } from "~/core/utility";
import { behindLoading } from "~/ui/dialog/behindLoading";

/** Finds what an action names by its id, behind the loading dialog. Nothing has the id 0, or one that is no number. */
export async function lookUp<T>(
  id: string,
  find: (id: number) => Promise<T | undefined>,
): Promise<T | undefined> {
  const number = wholeNumber(id);
  if (!number) return undefined;
  return behindLoading(() => find(number));
}
