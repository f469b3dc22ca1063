import { currentMember } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { JsonReader } from "~/core/JsonReader";
import { oncePerRun } from "~/core/read";
import { StorageManager } from "~/core/storage/StorageManager";
import { hashString } from "~/core/utility";
import { type ECMProduct, readECMProduct, writeECMProduct } from "~/model/product/ECMProduct";

const LINES = "_keyLocaleEcommerce";
/** Whose cart that is, in which store, and whether the back end knows all of it: for another token it has another one. */
const STATE = "_keyLocaleEcommerceState";

export interface LocalCart {
  lines: ECMProduct[];
  /** Whether the back end knows all of it. What a guest has chosen who is a member now it doesn't. */
  isSettled: boolean;
}

/** Milliseconds. Writing takes longer than the frame in which a tap should show. */
const PAUSE = 100;

/** What has yet to be written. */
const unwritten = oncePerRun((): { write?: () => void } => ({}));

/** The copy of the cart on the phone, which the next start shows. */
export const localCart = {
  save(lines: ECMProduct[], isSettled: boolean): void {
    const state = { storeId: GlobalConfig.storeId, member: currentMember(), isSettled, owner: ownerNow() };
    unwritten().write = () => {
      if (lines.length === 0) return void StorageManager.clearStorageByKey(LINES);
      void StorageManager.setStorage(LINES, JSON.stringify(lines.map(writeECMProduct)));
      void StorageManager.setStorage(STATE, JSON.stringify(state));
    };
    if (isSettled || lines.length === 0) writeLatest();
    else setTimeout(writeLatest, PAUSE);
  },

  /** None where it is another store's, or another member's. */
  async load(): Promise<LocalCart | undefined> {
    try {
      const [lines, state] = await Promise.all([LINES, STATE].map(StorageManager.getObjectByKey));
      // An earlier release hasn't noted the owner.
      const { storeId, member, isSettled, owner = ownerNow() } = JSON.parse(`${state}`);
      const isSame = member === currentMember();
      const isOther = storeId !== GlobalConfig.storeId || (member !== undefined && !isSame);
      if (typeof lines !== "string" || isOther) return undefined;
      return {
        lines: (JSON.parse(lines) as unknown[]).map(line => readECMProduct(new JsonReader(line))),
        isSettled: isSettled && isSame && owner === ownerNow(),
      };
    } catch {
      // A copy that can't be read is an empty cart.
      return undefined;
    }
  },
};

const ownerNow = () => hashString(`${GlobalConfig.userStatus?.token}`);

function writeLatest(): void {
  const latest = unwritten();
  latest.write?.();
  latest.write = undefined;
}
