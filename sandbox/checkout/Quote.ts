import type { Store } from "../store/stores";

/** What a delivery costs, as the app was told it. */
export interface Quote {
  store: Store;
  address: string;
  /** In metres. */
  distance: number;
  fee: number;
}
