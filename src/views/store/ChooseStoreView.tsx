import { ChooseStoreViewChild } from "./ChooseStoreViewChild";

type Callback = (storeId: number) => unknown;

export interface ChooseStoreArguments {
  /** Runs when a store is confirmed; nothing is saved, and the picker stays. */
  callback: Callback;
}

interface Props {
  /** Runs once the store is saved, and closes the picker itself. */
  callback?: Callback;
  /** Whether the store is chosen for a return request, not to shop in. */
  isReturnRequest?: boolean;
}

/** The store picker. */
export function ChooseStoreView(props: Props) {
  return <ChooseStoreViewChild {...props} canClose />;
}

/** Asks in which store the shopper wants to check a price. */
export function ChooseStoreViewCheckPrice(props: { arguments: ChooseStoreArguments }) {
  return <ChooseStoreViewChild {...props} canClose />;
}

/** Asks for the first store of a run; there is no way round it. */
export function ChooseStoreViewCheckOnLaunch({ callback }: { callback?: Callback }) {
  return <ChooseStoreViewChild callback={callback} canClose={false} />;
}
