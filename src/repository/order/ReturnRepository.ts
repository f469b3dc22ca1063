import type { Answer } from "~/core/Answer";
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
  changeAndReturnGoodRequest(request: ReturnRequest, photos: Blob[]): Promise<Answer<true, string>> {
    const form = new FormData();
    photos.forEach((photo, i) => void form.append("image[]", photo, `photo-${i + 1}.jpg`));
    for (const [name, value] of Object.entries(request)) form.append(name, value);
    return mainApi.change("/order/request-returning", form, () => true, {
      as: "form",
      ofMember: true,
      timeout: SENDING,
      refused: refusal => REFUSALS[refusal.text("message", "")] ?? "some_thing_wrong",
    });
  },
};
