/** The store, the till, the number, the date and the time of a receipt, as they stand in its code. */
const KEYS = ["lretailstoreID", "lworkstationmbr", "ltanmbr", "szdate", "sztime"];

export type ReceiptCode = Record<string, string>;

/** What the code of a paper receipt tells: an address, of which only the query counts. Nothing for other codes. */
export function readReceiptCode(code: string): ReceiptCode | undefined {
  const [, query = ""] = code.split("#")[0].split(/\?(.*)/s);
  const values = new URLSearchParams(query);
  if (!KEYS.every(key => values.has(key))) return undefined;
  return Object.fromEntries(KEYS.map(key => [key, values.getAll(key).at(-1) ?? ""]));
}
