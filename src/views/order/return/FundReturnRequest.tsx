/*
 * Collects a phone number, a title, a text, a store, an order number and photos, and sends them as
 * one request. The form controls and the photos live in this component, while the chosen store
 * lives in ChooseStoreProvider, where the page for choosing leaves its id. The store field holds
 * only the name that belongs to that id. An accepted request swaps the form for
 * FundReQuestSuccess.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { wordsOf } from "~/core/Answer";
import { currentStore } from "~/core/currentStore";
import { read } from "~/core/read";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { ChooseStoreProvider } from "~/provider/store/ChooseStoreProvider";
import { ReturnRepository } from "~/repository/order/ReturnRepository";
import { AppBar } from "~/ui/AppBar";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { PickField } from "~/ui/form/PickField";
import { TextArea } from "~/ui/form/TextArea";
import { TextField } from "~/ui/form/TextField";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { FundReQuestSuccess } from "./FundReQuestSuccess";
import { PhotoBox } from "./PhotoBox";

/**
 * For fields that only have to be filled in. Phone and store are written out below, as one needs a
 * kind and the other a first value.
 */
const needed = (name: string, missingKey: string) => new FormControl(name, { isNeeded: true, missingKey });

/** Asks a store to exchange goods or to take them back. */
export const FundReturnRequest = observer(function FundReturnRequest() {
  // The initializer runs once, so the same controls last through every render. Made anew each
  // time, they would lose what was typed.
  const [fields] = useState(() => ({
    phone: new FormControl("phone", { kind: "phone", isNeeded: true, missingKey: "lx_wrong_phone_number" }),
    title: needed("title", "acc_validator_title"),
    content: needed("content", "acc_validator_content"),
    store: new FormControl("store", {
      isNeeded: true,
      missingKey: "acc_choose_vemo",
      initialValue: nameOfStore(),
    }),
    order: needed("order", "acc_validator_order"),
  }));
  const [photos, setPhotos] = useState<Blob[]>([]);
  const [isSent, setSent] = useState(false);

  const chooseStore = async () => {
    // The result of the page isn't used: the choice is read from the provider afterwards, so the
    // wait must come before the field is set. A shopper who goes back without choosing sees the
    // store that was there before.
    await navigator.push("/choose-store", { isReturnRequest: true });
    fields.store.setValue(nameOfStore());
  };
  const send = async () => {
    // The store is sent by its id as a string, so 1 becomes "1". A missing id would become the
    // word "undefined", but then the name in the needed store field is empty as well and the form
    // isn't sent.
    const request = {
      phone: fields.phone.value,
      title: fields.title.value,
      content: fields.content.value,
      storeId: `${read(ChooseStoreProvider).returnRequestStoreId}`,
      orderId: fields.order.value,
    };
    const answer = await behindLoading(
      () => ReturnRepository.changeAndReturnGoodRequest(request, photos),
      text("Sending..."),
    );
    // After a failure the fields and photos stay as they are, so the shopper can correct them and
    // send again.
    if ("data" in answer) setSent(true);
    else AppSnackBar.showFlushbar(text(wordsOf(answer)));
  };
  // This has to stay below the hooks, because React needs the same hooks in the same order on each
  // render.
  if (isSent) return <FundReQuestSuccess />;
  return (
    <>
      <AppBar title={text("acc_exchange_goods")} />
      <Form guide={text("acc_sent_request")} button={text("acc_request_button")} onSubmit={send}>
        <TextField control={fields.phone} label={text("acc_enter_phone_number")} />
        <TextField control={fields.title} label={text("acc_enter_title")} />
        <TextArea control={fields.content} label={text("acc_enter_content")} rows={5} />
        <p>{text("acc_customer_care")}</p>
        <PickField
          control={fields.store}
          label={text("acc_choose_vemo")}
          hint={text("choose")}
          onClick={chooseStore}
        />
        <TextField control={fields.order} label={text("acc_enter_order_code")} inputMode="numeric" />
        <PhotoBox photos={photos} onChange={setPhotos} />
        <p>{text("acc_urgent_contact")}</p>
      </Form>
    </>
  );
});

/** The store that was chosen for a request, also for an earlier one. */
function nameOfStore(): string {
  // An id that is missing or that matches no store gives an empty name, which the needed field
  // counts as not filled in.
  return currentStore.findStore(read(ChooseStoreProvider).returnRequestStoreId)?.name ?? "";
}
