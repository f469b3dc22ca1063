/*
 * Draws the business part of a profile form: a switch, banners, and the details of the business.
 * What is shown and what is entered both live in the ProfileForm that the host passes in. The
 * switch and the consent row report to it, and the observers draw again from what it then holds.
 */
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import type { ProfileForm } from "~/provider/profile/ProfileForm";
import { CheckRow } from "~/ui/CheckRow";
import { DropDown } from "~/ui/form/DropDown";
import { TextField } from "~/ui/form/TextField";
import { useLoaded } from "~/ui/Loaded";
import { SwitchRow } from "~/ui/SwitchRow";
import { BusinessBanners } from "./BusinessBanners";

/** The business side of a member, which can be registered once. */
export const BusinessFields = observer(function BusinessFields({ form }: { form: ProfileForm }) {
  useLoaded(form.businessData);
  const { businessTypes, businessBanners, isBusiness, isBusinessRegistered } = form;
  // Without types there is nothing to switch on for, so the switch is hidden. A registered member
  // is the exception: with no types they still see the switch, locked, but no details below it.
  const hasTypes = businessTypes.length > 0;
  return (
    <>
      {(hasTypes || isBusinessRegistered) && (
        <SwitchRow
          checked={isBusiness}
          disabled={isBusinessRegistered}
          onChange={isOn => form.switchBusiness(isOn)}
        >
          {text("business_pro")}
        </SwitchRow>
      )}
      {businessBanners.length > 0 && <BusinessBanners banners={businessBanners} />}
      {isBusiness && hasTypes && <Details form={form} />}
    </>
  );
});

/**
 * Drawn only while the switch is on and there are types to choose from. The three fields work on
 * controls of the form, while the consent is a flag that is set through the form and locked after
 * registration.
 */
const Details = observer(function Details({ form }: { form: ProfileForm }) {
  const { businessTypes, isBusinessRegistered } = form;
  return (
    <>
      <DropDown
        control={form.control("value")}
        label={text("business_type")}
        hint={text("select_business_type")}
        choices={businessTypes.map(({ value, name, description }) => ({ value, label: name, description }))}
      />
      <TextField
        control={form.control("businessAddress")}
        label={text("business_address")}
        hint={text("fill_business_address")}
      />
      <TextField
        control={form.control("b2bAuthorizer")}
        label={text("decision_maker_person")}
        hint={text("des_decision_maker_person")}
      />
      <CheckRow
        checked={form.hasBusinessConsent}
        disabled={isBusinessRegistered}
        onChange={isGiven => form.setBusinessConsent(isGiven)}
      >
        {text("consent_b2b")}
      </CheckRow>
    </>
  );
});
