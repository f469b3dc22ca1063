/*
 * Lets a member edit a filled profile form, and guards both ways out of it. Saving goes through
 * updateProfile with the reference of the member's confirmation, and asks for a new one when the
 * form reports that it doesn't count. Leaving asks first if there are changes. The contact rows
 * lead to pages of their own and aren't saved with the form.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { text } from "~/locale/AppTranslations";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ProfileForm } from "~/provider/profile/ProfileForm";
import { PERSONAL, updateProfile } from "~/provider/profile/updateProfile";
import { ask } from "~/ui/dialog/ask";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { Form } from "~/ui/form/Form";
import { TextField } from "~/ui/form/TextField";
import { showSomethingWrong } from "~/ui/message/showSomethingWrong";
import { useLeave } from "~/ui/navigator/entryContext";
import { RegionFields } from "~/views/address/RegionFields";
import { BirthDateField } from "../BirthDateField";
import { BusinessFields } from "../BusinessFields";
import { GenderField } from "../GenderField";
import { ContactRows } from "./ContactRows";

interface Props {
  member: UserInfoLoyalty;
  /** The reference of the member's confirmation. */
  confirmation: string;
  /** Gives another one in its place. */
  onConfirm: () => Promise<string | undefined>;
  onSaved: () => void;
  onLeave: () => void;
}

/** Lets the member change who they are, and register a business. */
export const EditProfile = observer(function EditProfile(props: Props) {
  const { member, confirmation, onConfirm, onSaved, onLeave } = props;
  // Filled once, at the first drawing. If the member changes later, for example through a contact
  // page, the form isn't filled again and what was typed stays.
  const [form] = useState(() => {
    const filled = new ProfileForm(PERSONAL);
    filled.fill(member);
    return filled;
  });
  const { isChanged } = form;
  const saveWith = (ref: string) => behindLoading(() => updateProfile(form, ref));
  const save = async () => {
    let isSaved = await saveWith(confirmation);
    // The member is asked again only if the first attempt left the form unconfirmed. Without a new
    // reference nothing more is sent.
    const another = form.isUnconfirmed && (await onConfirm());
    // Tried a second time at most. If the form is still unconfirmed after that, the member sees a
    // general error instead of another question.
    if (another) isSaved = await saveWith(another);
    if (isSaved) onSaved();
    else if (another && form.isUnconfirmed) showSomethingWrong();
  };
  const leave = async () => {
    const answers = { stay: text("keep_editing"), leave: text("discard_changes") };
    // An unchanged form is left without a question. With changes, any answer but "leave" keeps the
    // member here.
    const isLeft = !isChanged || (await ask({ title: text("discard_changes_title"), answers })) === "leave";
    if (isLeft) onLeave();
    return isLeft;
  };
  // The same check is registered for leaving the page; its result tells whether the member left.
  useLeave(leave);
  return (
    <Form button={text("update_button")} isReady={form.isComplete && isChanged} onSubmit={save}>
      <TextField control={form.control("lastname")} label={text("last_name")} autoComplete="family-name" />
      <TextField control={form.control("firstname")} label={text("first_name")} autoComplete="given-name" />
      <BirthDateField control={form.control("dob")} note={text("dob_can_not_change")} />
      <GenderField control={form.control("gender")} />
      <RegionFields regions={form.regions} />
      <ContactRows member={member} isConfirmed />
      <BusinessFields form={form} />
    </Form>
  );
});
