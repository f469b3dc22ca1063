import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import { BottomSheet } from "~/ui/BottomSheet";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useClose } from "~/ui/navigator/entryContext";
import { navigator } from "~/ui/navigator/Navigator";
import styles from "./chooseDate.module.css";
import { WheelColumn } from "./WheelColumn";

/** Dates are written as "1990-05-07". */
interface Choice {
  title: string;
  earliest: string;
  latest: string;
  /** Where the wheels stand at first. */
  start: string;
}

/** Lets the shopper turn three wheels to a date. Gives none when the sheet is closed without one. */
export async function chooseDate(choice: Choice): Promise<string | undefined> {
  const date = await navigator.open(<DateSheet {...choice} />, { kind: "sheet", label: choice.title });
  return typeof date === "string" ? date : undefined;
}

const DateSheet = observer(function DateSheet({ title, earliest, latest, start }: Choice) {
  const close = useClose();
  const nearest = ([year, month, day]: number[]) => {
    const there = write([year, month, Math.min(day, daysIn(year, month))]);
    return read(there < earliest ? earliest : there > latest ? latest : there);
  };
  // The days and months that there are follow only when the wheels stand still: on the way from January to March, the
  // 31st must not get lost in February.
  const [{ date, rested }, setDate] = useState(() => {
    const date = nearest(read(start));
    return { date, rested: date };
  });
  const rest = () => setDate(({ date }) => ({ date, rested: nearest(date) }));
  const turn = (part: number) => (value: number) =>
    setDate(({ date, rested }) => ({ date: date.map((old, i) => (i === part ? value : old)), rested }));

  const [firstYear] = read(earliest);
  const [lastYear, lastMonth, lastDay] = read(latest);
  const [year, month] = rested;
  const isLastMonth = year === lastYear && month === lastMonth;
  const wheels = [
    { key: "day", part: 2, first: 1, last: isLastMonth ? lastDay : daysIn(year, month) },
    { key: "month", part: 1, first: 1, last: year === lastYear ? lastMonth : 12 },
    { key: "year", part: 0, first: firstYear, last: lastYear },
  ];
  return (
    <BottomSheet
      title={title}
      foot={<PrimaryButton onPress={() => close(write(nearest(date)))}>{text("confirm")}</PrimaryButton>}
    >
      <div className={styles.wheels}>
        {wheels.map(({ key, part, ...range }) => (
          <WheelColumn
            key={key}
            label={text(key)}
            {...range}
            value={date[part]}
            onTurn={turn(part)}
            onRest={rest}
          />
        ))}
      </div>
    </BottomSheet>
  );
});

const read = (date: string) => date.split("-").map(Number);
const write = (date: number[]) => date.map(part => `${part}`.padStart(2, "0")).join("-");
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();
