/*
 * Opens a bottom sheet in which the member picks an order and ticks categories, brands and point
 * ranges, and resolves to the result. The sheet edits a draft of its own, so the list behind it
 * doesn't change before the choice comes back through close. Three outcomes have to be told apart
 * by the caller: undefined when the sheet is left, an empty object after a reset, and a full
 * choice with a sort after applying. Each list decides by its props which parts appear.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { storeOfEvent } from "~/core/analytics/storeOfEvent";
import { text } from "~/locale/AppTranslations";
import type { SortByRadio, VoucherChoice } from "~/provider/voucher/VoucherListingProvider";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { SelectButton } from "~/ui/button/SelectButton";
import { CheckRow } from "~/ui/CheckRow";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./VoucherFilterSheet.module.css";

/** What vouchers may cost, in points. */
export const POINTS_RANGE_LIST = [
  "0-20.000",
  "20.000-40.000",
  "40.000-60.000",
  "60.000-80.000",
  "80.000-100.000",
  "Above 100.000",
];

interface Props {
  /** What was chosen before. It isn't changed. */
  choice: VoucherChoice;
  /** What there is to choose from; a part of the sheet without anything isn't there. */
  categories?: string[];
  brands?: string[];
  /**
   * Kept and handed back in this raw form; only the label differs. "20.000-40.000" is shown as
   * "20,000-40,000", and "Above" is replaced by its translation.
   */
  ranges?: string[];
  /** How a list calls its newest vouchers. */
  newestKey: string;
  /** Whether the reports are told. */
  isLogged?: boolean;
}

/** Has the member choose which vouchers a list shows, and in which order. Nothing comes where they leave it as it is. */
export function chooseVouchers(props: Props): Promise<VoucherChoice | undefined> {
  return navigator.open(<VoucherFilterSheet {...props} />, { kind: "sheet", label: text("point_filter") });
}

const VoucherFilterSheet = observer(function VoucherFilterSheet(props: Props) {
  const { choice: before, categories = [], brands = [], ranges = [], newestKey, isLogged } = props;
  const close = useClose();
  // Only the starting value of the draft. Changes go into new objects, which leaves the caller's
  // choice untouched.
  const [choice, setChoice] = useState(before);
  // A choice without a sort, such as the one a reset leaves, shows the newest first as selected.
  const { sort = "NewestAdded" } = choice;
  // Replaces only the parts that are named. A part given as undefined overwrites the old one,
  // which is how the last tick of a part is cleared.
  const change = (changed: VoucherChoice) => setChoice({ ...choice, ...changed });
  const apply = () => {
    // Only applying is reported; a reset closes the sheet without passing here.
    if (isLogged) log(choice, sort);
    // Writes the sort out even if the member never touched it, since the draft may lack it while
    // the sheet shows the default.
    close({ ...choice, sort });
  };
  const sorts: [SortByRadio, string][] = [
    ["NewestAdded", newestKey],
    ["NearestEnd", "nearest_end"],
  ];
  return (
    <BottomSheet
      title={text("point_filter")}
      foot={
        <div className={styles.buttons}>
          <PrimaryButton isPale onPress={() => close({})}>
            {text("reset")}
          </PrimaryButton>
          <PrimaryButton onPress={apply}>{text("apply")}</PrimaryButton>
        </div>
      }
    >
      <div className={styles.content}>
        <h3>{text("sort_by")}</h3>
        <div className={styles.choices}>
          {sorts.map(([value, key]) => (
            <SelectButton
              key={value}
              label={text(key)}
              selected={sort === value}
              onPress={() => change({ sort: value })}
            />
          ))}
        </div>
        <Choices
          title={text("category")}
          note={text("category_subtitle")}
          offered={categories}
          chosen={choice.categories}
          onChange={categories => change({ categories })}
        />
        <Choices
          title={text("brand")}
          note={text("brand_subtitle")}
          offered={brands}
          chosen={choice.brands}
          onChange={brands => change({ brands })}
        />
        <Choices
          title={text("points_range")}
          offered={ranges}
          chosen={choice.range}
          labelOf={range => range.replace("Above", text("points_above")).replaceAll(".", ",")}
          onChange={range => change({ range })}
        />
      </div>
    </BottomSheet>
  );
});

interface ChoicesProps {
  title: string;
  note?: string;
  offered: string[];
  chosen?: string[];
  labelOf?: (value: string) => string;
  /** Gets nothing where nothing is chosen any more. */
  onChange: (chosen: string[] | undefined) => void;
}

function Choices({ title, note, offered, chosen = [], labelOf = it => it, onChange }: ChoicesProps) {
  if (offered.length === 0) return null;
  const toggle = (value: string) => {
    // Removing the value first tells whether it was ticked. With "a" and "b" chosen, tapping "b"
    // leaves one, which is fewer than two, so "a" alone remains; tapping "c" leaves both, so "c"
    // is added at the end.
    const others = chosen.filter(other => other !== value);
    const now = others.length < chosen.length ? others : [...chosen, value];
    // An empty list becomes undefined, so a part without ticks looks the same as one that was
    // never used.
    onChange(now.length > 0 ? now : undefined);
  };
  return (
    <>
      <h3>{title}</h3>
      {note && <p>{note}</p>}
      <div className={styles.choices}>
        {offered.map(value => (
          <CheckRow key={value} checked={chosen.includes(value)} onChange={() => toggle(value)}>
            {labelOf(value)}
          </CheckRow>
        ))}
      </div>
    </>
  );
}

/**
 * The parts are optional in a choice and default to empty lists, so the report is one flat list
 * that ends with the order. "NearestEnd" is reported under another name, "NearestExpire".
 */
function log({ brands = [], categories = [], range = [] }: VoucherChoice, sort: SortByRadio): void {
  appAnalytics.logLoyaltyNewEventSystem("032.001", "filter_voucher", {
    ...storeOfEvent(),
    field_filter: [
      ...brands,
      ...categories,
      ...range,
      sort === "NewestAdded" ? "NewestAdded" : "NearestExpire",
    ],
  });
}
