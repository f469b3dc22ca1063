import { wholeNumber } from "~/core/utility";
import { hideLoading, showLoading } from "~/ui/dialog/progressDialog";

/** Finds what an action names by its id, behind the loading dialog. Nothing has the id 0, or one that is no number. */
export async function lookUp<T>(
  id: string,
  find: (id: number) => Promise<T | undefined>,
): Promise<T | undefined> {
  const number = wholeNumber(id);
  if (!number) return undefined;
  showLoading();
  return find(number).finally(hideLoading);
}
