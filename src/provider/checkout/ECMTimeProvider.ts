import { ApiResponse } from "~/core/ApiResponse";
import { ECMRepository } from "~/repository/cart/ECMRepository";

/** When and how the current store delivers. */
export class ECMTimeProvider {
  readonly hourDeliveryInf = new ApiResponse(
    () => ECMRepository.getFastDeliveryInfor(),
    ["store", "language"],
  );

  /** Whether what comes within the hour can't be ordered now. */
  get isOutOfTimeDelivery(): boolean {
    const delivery = this.hourDeliveryInf.data;
    return delivery !== undefined && (delivery.status === 0 || !isWithin(delivery.timeApply, new Date()));
  }
}

/** Whether a time of the day lies within hours such as "8:00-19:00". Without any it always does. */
function isWithin(hours: string, now: Date): boolean {
  const [start, end] = hours.split("-").map(minutesOf);
  const minutes = now.getHours() * 60 + now.getMinutes();
  return start === undefined || end === undefined || (start <= minutes && minutes < end);
}

function minutesOf(time: string): number | undefined {
  const [, hours, minutes] = /^\s*(\d+):(\d+)\s*$/.exec(time) ?? [];
  return hours === undefined ? undefined : Number(hours) * 60 + Number(minutes);
}
