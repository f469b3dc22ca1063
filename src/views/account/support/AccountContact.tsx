/*
 * Collects a message to the chain, with its kind and the sender's contact details, and sends it.
 * makeFields prepares the controls once, filled in from the member's card where there is one, and
 * the text fields work on these controls directly. On submit their values are gathered into one
 * feedback with the chosen kind. The page closes on success and otherwise stays as it was filled
 * in.
 */
import { Heart, Lightbulb, MessageCircleQuestion, TriangleAlert } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import { FormControl } from "~/form/FormControl";
import { text } from "~/locale/AppTranslations";
import { AccountRepository } from "~/repository/account/AccountRepository";
import { AppBar } from "~/ui/AppBar";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { TextArea } from "~/ui/form/TextArea";
import { TextField } from "~/ui/form/TextField";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { useClose } from "~/ui/navigator/entryContext";
import styles from "./AccountContact.module.css";

/**
 * The type is the number that is sent as the kind of the feedback, so it must stay with its title
 * and icon when the order on the page changes.
 */
const KINDS = [
  { type: 1, titleKey: "acc_setting_contact_question", Icon: MessageCircleQuestion },
  { type: 2, titleKey: "acc_setting_contact_idea", Icon: Lightbulb },
  { type: 3, titleKey: "acc_setting_contact_heart", Icon: Heart },
  { type: 4, titleKey: "acc_setting_contact_report", Icon: TriangleAlert },
];

/** Lets a shopper write to the chain. */
export const AccountContact = observer(function AccountContact() {
  // One kind is chosen from the start, so a feedback always has one and the form needs no check
  // for it.
  const [type, setType] = useState(1);
  // The controls hold what was typed, so they must outlive each render. Passing the function
  // itself has it run for the first render only.
  const [fields] = useState(makeFields);
  const { phone, name, email, message } = fields;
  const close = useClose();
  const send = async () => {
    const feedback = {
      type,
      message: message.value,
      phone: phone.value,
      email: email.value,
      name: name.value,
    };
    const isSent = await behindLoading(() => AccountRepository.sendContact(feedback));
    // Closing would throw away what was written, so it waits for success. The message at the foot
    // is shown in both cases.
    if (isSent) close();
    AppSnackBar.showFlushbar(text(isSent ? "success" : "some_thing_wrong"));
  };
  return (
    <>
      <AppBar title={text("acc_setting_contact")} />
      <Form button={text("acc_setting_contact_send")} onSubmit={send}>
        <fieldset className={styles.kinds}>
          <legend>{text("acc_setting_contact_title")}</legend>
          {KINDS.map(({ type: kind, titleKey, Icon }) => (
            <label key={kind}>
              <input
                type="radio"
                name="type"
                className="visually-hidden"
                checked={kind === type}
                onChange={() => setType(kind)}
              />
              <span>
                <Icon />
              </span>
              {text(titleKey)}
            </label>
          ))}
        </fieldset>
        <TextField control={phone} label={text("lx_phone")} />
        <TextField control={name} label={text("acc_setting_name")} autoComplete="given-name" />
        <TextField control={email} label={text("acc_setting_info_email")} autoComplete="email" />
        <TextArea
          control={message}
          label={text("acc_setting_contact_title_message")}
          rows={6}
          longest={500}
        />
      </Form>
    </>
  );
});

/** The chain knows who holds a card, and answers where it knows to. What it doesn't know can be filled in. */
function makeFields() {
  const member = GlobalConfig.userInfoLoyalty;
  // A member without a card counts like a guest here: the fields start empty and can all be filled
  // in.
  const holder = member?.isCardHolder ? member : undefined;
  const fields = {
    phone: new FormControl("phone", {
      kind: "phone",
      isNeeded: true,
      missingKey: "lx_wrong_phone_number",
      initialValue: holder?.phone,
    }),
    name: new FormControl("name", {
      isNeeded: true,
      missingKey: "acc_setting_require_name",
      initialValue: holder?.firstName,
    }),
    email: new FormControl("email", {
      isNeeded: true,
      missingKey: "acc_setting_require_email",
      initialValue: holder?.email,
    }),
    message: new FormControl("message", { isNeeded: true, missingKey: "acc_setting_contact_hint" }),
  };
  // Locks what is known already. For a card holder with a phone and a name but no email, the first
  // two are fixed and the email stays open. The message starts without a value, so it is never
  // fixed. This has to happen before the shopper types, or their own words would be locked too.
  for (const field of Object.values(fields)) if (field.value) field.fix();
  return fields;
}
