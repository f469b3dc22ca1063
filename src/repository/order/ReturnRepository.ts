import { mainApi } from "~/core/mainApi";

const SENDING = 45_000;

/** Why the back end refuses a request, by its keys, and what the member reads. */
const REFUSALS: Record<string, string> = {
  error_title: "acc_title_error",
  error_content: "acc_content_error",
  error_phone: "acc_number_error",
  error_store: "acc_store_error",
  error_order: "acc_order_error",
  error_requested: "acc_unknown_error",
  error_order_not_cancel: "acc_order_cannot_cancle",
  error_image_number: "acc_sent_more_specified_photo",
};

/** What a member says about goods that should be exchanged or taken back. */
export interface ReturnRequest {
  phone: string;
  title: string;
  content: string;
  storeId: string;
  orderId: string;
}

export const ReturnRepository = {
  /** Gives the key of what is wrong with the request; nothing where it was taken. */
  async changeAndReturnGoodRequest(request: ReturnRequest, photos: Blob[]): Promise<string | undefined> {
    const form = new FormData();
    photos.forEach((photo, i) => void form.append("image[]", photo, `photo-${i + 1}.jpg`));
    for (const [name, value] of Object.entries(request)) form.append(name, value);
    const fault = await mainApi.post<string | null>("/order/request-returning", form, () => null, {
      as: "form",
      timeout: SENDING,
      refused: refusal => REFUSALS[refusal.text("message", "")],
    });
    return fault === null ? undefined : (fault ?? "some_thing_wrong");
  },
};
