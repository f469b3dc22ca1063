/*
 * Draws the region tabs, the search and the store rows, and turns a confirmed store into one of
 * three outcomes. A tap on a row goes through choose into ChooseStoreProvider, which holds the
 * selection; confirm reads it back from there, whether the button at the foot or a row calls it.
 * Depending on the props, confirm hands the store over, just closes, or saves it as the current
 * one.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentStore } from "~/core/currentStore";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ListStore } from "~/provider/store/ListStore";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { SearchField } from "~/ui/form/SearchField";
import { Indicator } from "~/ui/Indicator";
import { useBack, useClose } from "~/ui/navigator/entryContext";
import { PageFoot } from "~/ui/PageFoot";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import { TabBar } from "~/ui/tabs/TabBar";
import { TabPages } from "~/ui/tabs/TabPages";
import { Tabs } from "~/ui/tabs/Tabs";
import styles from "./ChooseStoreViewChild.module.css";
import { RegionStores } from "./RegionStores";
import { useRegionTab } from "./useRegionTab";

interface Props {
  callback?: (storeId: number) => unknown;
  isReturnRequest?: boolean;
  /** Takes the confirmed store; nothing is saved, and the picker stays. */
  onPick?: (storeId: number) => unknown;
  /**
   * False also swallows the step back, so the picker stays until a store is confirmed.
   */
  canClose: boolean;
}

/** The screen behind every store picker. */
export const ChooseStoreViewChild = observer(function ChooseStoreViewChild({
  callback,
  isReturnRequest = false,
  onPick,
  canClose,
}: Props) {
  const choice = read(ChooseStoreProvider);
  const { storeList } = currentStore;
  // -1 takes the place of a missing selection and never counts as chosen below.
  const { selectedStoreId = -1, returnRequestStoreId } = choice;
  const { tab, selectTab, fetchStores } = useRegionTab();
  const close = useClose();
  useBack(() => !canClose);
  useEffect(() => {
    // Opening a picker for anything but a return request drops the store of an earlier request.
    if (!isReturnRequest) runInAction(() => (choice.returnRequestStoreId = undefined));
  }, [choice, isReturnRequest]);

  // For shopping, the store must differ from the current one: with 10 current, a selection of 10
  // hides the button and 11 shows it. For a return request any store will do, the current one
  // included.
  const isChosen = isReturnRequest
    ? returnRequestStoreId !== undefined
    : selectedStoreId > 0 && selectedStoreId !== GlobalConfig.storeId;
  const choose = (id: number) => choice.chooseStore(id, { chooseStoreIdReturnRequest: isReturnRequest });
  const confirm = async () => {
    // Read from the provider at the time of the call, since a second tap can come before a render
    // has seen the first one's selection.
    const { selectedStoreId: id = -1 } = choice;
    if (onPick) return onPick(id);
    // choose has already put the store into returnRequestStoreId, so closing is all that is left.
    if (isReturnRequest) return close();
    // Saving comes first, so that getCurrentStore below gives the new store and the callback finds
    // it in place.
    await read(ListStore).saveStoreID(id);
    appAnalytics.logStore("set_favorite_store", currentStore.getCurrentStore());
    appAnalytics.logUsingChooseStore("Stores_list_confirmed");
    if (callback) callback(id);
    else close();
  };

  return (
    <>
      <AppBar title={text(isReturnRequest ? "acc_choose_vemo" : "choose_store_title")} back={canClose} />
      <Tabs index={tab} onSelect={selectTab}>
        <TabBar
          look="filled"
          className={styles.regions}
          tabs={[text("region_north"), text("region_center"), text("region_south")]}
        />
        <SearchField
          label={text("choose_store_search")}
          onSearch={search => choice.setText(search)}
          search={choice.search}
          onFocus={() => appAnalytics.logUsingChooseStore("Stores_list_search")}
        />
        {storeList.isLoadFinish ? (
          <TabPages>
            {[1, 2, 3].map(region => (
              <RegionStores key={region} region={region} onChoose={choose} onConfirm={confirm} />
            ))}
          </TabPages>
        ) : (
          <div className={styles.loading}>
            <Indicator />
            {storeList.status === "error" && <SomethingWentWrong onPress={fetchStores} />}
          </div>
        )}
      </Tabs>
      {(isChosen || onPick) && (
        <PageFoot>
          <PrimaryButton onPress={confirm}>{text("choose_store_button")}</PrimaryButton>
        </PageFoot>
      )}
    </>
  );
});
