import { timeZone } from "../core/day";

const HOUR = 60 * 60 * 1000;

/** An hour of a flash sale. Each has an id of its own, since the app remembers those that are over. */
export interface TimeSlot {
  id: number;
  isRunning: boolean;
  start: Date;
  end: Date;
}

/** The hour that runs, and the next one. */
export function timeSlots(): TimeSlot[] {
  const hour = Math.floor(Date.now() / HOUR);
  return [hour, hour + 1].map((id, index) => ({
    id,
    isRunning: index === 0,
    start: new Date(id * HOUR),
    end: new Date((id + 1) * HOUR),
  }));
}

export function describeSlot({ id, isRunning, start, end }: TimeSlot, flashsaleId: number) {
  return {
    id,
    scheme_name: isRunning ? "e_flash_sale_status_1" : "e_flash_sale_status_2",
    out_of_stock_label: "e_flash_sale_product_status_3",
    flashsaleId,
    dateStart: dayAndTime(start),
    dateEnd: dayAndTime(end),
    sort: id,
    activeIcon: "/pictures/shortcut/flash-sale",
    inactiveIcon: "/pictures/shortcut/flash-sale",
    status: 1,
    type: isRunning ? 1 : 0,
    // Until it ends, or begins.
    countdow: Math.round(((isRunning ? end : start).getTime() - Date.now()) / 1000),
  };
}

/** As "20:00 05/03/2026". */
function dayAndTime(date: Date): string {
  const time = date.toLocaleTimeString("en-GB", { hour: "2-digit", minute: "2-digit", timeZone });
  return `${time} ${date.toLocaleDateString("en-GB", { timeZone })}`;
}
