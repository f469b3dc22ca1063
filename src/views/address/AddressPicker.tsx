import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { AddressLevel, Region } from "~/model/address/Region";
import { RegionList } from "~/provider/address/RegionList";
import { BottomSheet } from "~/ui/BottomSheet";
import { SelectButton } from "~/ui/button/SelectButton";
import { SearchField } from "~/ui/form/SearchField";
import { Loaded } from "~/ui/Loaded";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./AddressPicker.module.css";

interface Props {
  level: AddressLevel;
  /** The code of the region that the choice lies in; empty for a province. */
  parent: string;
  /** The region that was chosen before. */
  selectedId?: number;
}

/** Lets the shopper choose a region of one level. Gives none when the sheet is closed without a choice. */
export async function chooseRegion(props: Props): Promise<Region | undefined> {
  const options = { kind: "sheet", label: text(props.level) } as const;
  return (await navigator.open(<AddressPicker {...props} />, options)) as Region | undefined;
}

const AddressPicker = observer(function AddressPicker({ level, parent, selectedId }: Props) {
  const close = useClose();
  const [list] = useState(() => new RegionList(level, parent));
  const { regions, search } = list;
  // That nothing was found for the text before says nothing about this one.
  const failed = <SomethingWentWrong onPress={() => regions.load()} />;
  return (
    <BottomSheet title={text(level)} isTall>
      <SearchField
        label={text("search")}
        onSearch={list.find}
        search={search ?? ""}
        disabled={search === undefined && regions.status === "loading"}
      />
      <div className={styles.list}>
        <Loaded of={regions} empty={regions.hasFailed ? failed : undefined}>
          {found =>
            found.map(region => (
              <SelectButton
                key={region.id}
                label={region.label}
                selected={region.id === selectedId}
                onPress={() => close(region)}
              />
            ))
          }
        </Loaded>
      </div>
    </BottomSheet>
  );
});
