import { GlobalConfig } from "~/core/GlobalConfig";

interface Change {
  storeId: number;
  /** Gives whether it is done. */
  make: () => Promise<boolean>;
}

/** What the back end's carts must still get before they are looked at. What can't be done is tried again each time. */
export class OwedChanges {
  private changes: Change[] = [];

  add(storeId: number, make: Change["make"]): void {
    this.changes.push({ storeId, make });
  }

  /** Nobody but the member can make them. */
  forget(): void {
    this.changes = [];
  }

  /** Makes each store's in their order. Gives whether the cart of the current store has got all that it must. */
  async make(): Promise<boolean> {
    const failed = new Set<number>();
    for (const change of [...this.changes]) {
      // A later one may have put in again what an earlier one takes out.
      if (failed.has(change.storeId)) continue;
      if (await change.make()) this.changes = this.changes.filter(other => other !== change);
      else failed.add(change.storeId);
    }
    return this.changes.every(({ storeId }) => storeId !== GlobalConfig.storeId);
  }
}
