import { useEffect, useState } from "react";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import type { Store } from "~/model/store/Store";
import { onResume } from "~/platform/app";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { requestLocation } from "./requestLocation";

/**
 * The region in sight in the store picker: at first that of the selected store; where none is selected, that of the
 * nearest one as soon as it is known.
 */
export function useRegionTab() {
  const [tab, selectTab] = useState(() => tabOf(findSelected()) ?? 0);

  const showNearest = () => {
    if (!isSelected()) selectTab(tab => tabOf(currentStore.storeList.data?.[0]) ?? tab);
  };
  const locate = async (askGPS: boolean) => {
    if (await requestLocation({ askGPS })) showNearest();
  };
  const fetchStores = async () => {
    const stores = read(ListStore);
    await stores.checkListStore();
    selectTab(tab => tabOf(findSelected()) ?? tab);
    if (stores.sorted) showNearest();
    else await locate(true);
  };

  useEffect(() => {
    void fetchStores();
    // The phone's own question to switch the location on ends in a return, too. That one must not ask again.
    return onResume(() => void locate(false));
  }, []);
  return { tab, selectTab, fetchStores };
}

const isSelected = () => (read(ChooseStoreProvider).selectedStoreId ?? -1) > 0;

function findSelected(): Store | undefined {
  const { selectedStoreId } = read(ChooseStoreProvider);
  return currentStore.storeList.data?.find(store => store.storeID === selectedStoreId);
}

function tabOf(store: Store | undefined): number | undefined {
  return store && store.regionThree - 1;
}
