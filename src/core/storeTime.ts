/** The stores' clocks are seven hours ahead of London's all year, wherever the phone is. */
const AHEAD = 7 * 60 * 60_000;

/** A moment by the stores' clocks, which its UTC parts tell. */
export const byStoreClocks = (moment = Date.now()) => new Date(moment + AHEAD);

/** When a time of the back end is, in milliseconds since 1970. One without a zone is by the stores' clocks. */
export const momentAtStore = (time: string) =>
  Date.parse(/^\S+[ T][\d:.]+$/.test(time) ? `${time.replace(" ", "T")}+07:00` : time);
