import { ChooseStoreViewChild } from "./ChooseStoreViewChild";

type Callback = (storeId: number) => unknown;

/** What the price check asks for a store with. */
export interface PriceCheckStoreProps {
  /** Runs when a store is confirmed; nothing is saved, and the picker stays. */
  callback: Callback;
}

export interface ChooseStoreProps {
  /** Runs once the store is saved, and closes the picker itself. */
  callback?: Callback;
  /** Whether the store is chosen for a return request, not to shop in. */
  isReturnRequest?: boolean;
}

/** The store picker. */
export function ChooseStoreView(props: ChooseStoreProps) {
  return <ChooseStoreViewChild {...props} canClose />;
}

/** Asks in which store the shopper wants to check a price. */
export function ChooseStoreViewCheckPrice({ callback }: PriceCheckStoreProps) {
  return <ChooseStoreViewChild onPick={callback} canClose />;
}

/** Asks for the first store of a run; there is no way round it. */
export function ChooseStoreViewCheckOnLaunch({ callback }: ChooseStoreProps) {
  return <ChooseStoreViewChild callback={callback} canClose={false} />;
}
