/*
 * Lets the shopper pick a day and then one of its times. The days come from the loaded booking
 * times, while the picked day and slot live in ECMRegisterData, so a tap changes the form and the
 * observers draw it anew. When the store isn't open, the reason takes the place of both lists. The
 * promotion slider below shows in either case.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { byStoreClocks } from "~/core/storeTime";
import { text } from "~/locale/AppTranslations";
import { formatDate, getDayOfWeek } from "~/locale/formatTime";
import type { BookingTimes, ECMDate } from "~/model/checkout/BookingTimes";
import { ECMRegisterData } from "~/provider/checkout/ECMRegisterData";
import { ECMTimeProvider } from "~/provider/checkout/ECMTimeProvider";
import { Loaded } from "~/ui/Loaded";
import { Placeholder } from "~/ui/Placeholder";
import { Section } from "~/ui/Section";
import { CheckOutFlowSlider } from "../CheckOutFlowSlider";
import { DeliveryOff } from "./DeliveryOff";
import styles from "./OnePageSlotsTime.module.css";

/** On which day and at what time the order is to come. */
export const OnePageSlotsTime = observer(function OnePageSlotsTime() {
  return (
    <Section id="checkout-times" title={text("opc_choose_delivery_time")}>
      <Loaded of={read(ECMTimeProvider).bookingTimes} loading={<Placeholder rows={3} />}>
        {times => (times.isOpen ? <Times {...times} /> : <DeliveryOff {...times} />)}
      </Loaded>
      <CheckOutFlowSlider label={text("e_promotion")} />
    </Section>
  );
});

const Times = observer(function Times({ days }: BookingTimes) {
  const form = read(ECMRegisterData);
  // Without a picked day there are no times either, and the note that there are none shows under
  // the days.
  const times = form.day?.times ?? [];
  return (
    <>
      <h3 className={styles.title}>{text("date_time_day")}</h3>
      <div className={styles.days}>
        {days.map((day, i) => (
          <Choice key={day.date} isChosen={i === form.dayIndex} onPress={() => form.pickDay(i)}>
            <b>{getDateName(day)}</b>
            {formatDate(day.date)}
          </Choice>
        ))}
      </div>
      <h3 className={styles.title}>{text("date_time")}</h3>
      {times.length === 0 && <p>{text("opc_no_time")}</p>}
      <div className={styles.times}>
        {times.map(({ id, timeLabel }) => (
          <Choice key={id} isChosen={id === form.slot?.id} onPress={() => form.pickSlot(id)}>
            {timeLabel}
          </Choice>
        ))}
      </div>
    </>
  );
});

interface ChoiceProps {
  isChosen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A toggle button for a day or a time, whose state is told to screen readers by aria-pressed. A
 * tap on the chosen one does nothing, so picking the same day again doesn't reach the form.
 */
function Choice({ isChosen, onPress, children }: ChoiceProps) {
  return (
    <button
      type="button"
      className={styles.choice}
      aria-pressed={isChosen}
      onClick={() => isChosen || onPress()}
    >
      {children}
    </button>
  );
}

/** "Today", or the day of the week. */
function getDateName({ date }: ECMDate): string {
  // The ISO string starts with year, month and day, so a day written that way is today if the
  // string begins with it.
  if (byStoreClocks().toISOString().startsWith(date)) return text("e_today");
  // A date without a time is read as midnight UTC, so the UTC weekday is right in any time zone of
  // the browser. Sunday is 0 there and becomes 7, after Monday as 1 to Saturday as 6.
  return getDayOfWeek(new Date(date).getUTCDay() || 7, GlobalConfig.languageCode);
}
