/** The stores' clocks are seven hours ahead of London's all year, wherever the phone is. */
const AHEAD = 7 * 60 * 60_000;

/** A moment by the stores' clocks, which its UTC parts tell. */
export const byStoreClocks = (moment = Date.now()) => new Date(moment + AHEAD);
