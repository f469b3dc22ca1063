/*
 * Lays out the member's data as rows, and offers a button to complete them while something needed
 * is missing. The member comes from the parent, whereas the names of the kinds of business and the
 * banners are loaded here, and the rest is shown without waiting for them.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { dataOf } from "~/core/Answer";
import { ApiResponse } from "~/core/ApiResponse";
import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/formatTime";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { useLoaded } from "~/ui/Loaded";
import { Row, Section } from "~/ui/Section";
import { BusinessBanners } from "../BusinessBanners";
import { GENDERS } from "../GenderField";
import { ContactRows } from "./ContactRows";

interface Props {
  member: UserInfoLoyalty;
  onEdit: () => void;
}

/** Who the member is, to be read. */
export const ShownProfile = observer(function ShownProfile({ member, onEdit }: Props) {
  const { firstName, lastName, birthAt, gender = "", province, district, ward, b2b } = member;
  // Compared in lower case, so "Female" is found as "female". An absent or unknown gender gives
  // undefined, which leaves its row blank and makes the profile incomplete.
  const known = GENDERS.find(name => name === gender.toLowerCase());
  // Of the address only the province counts: a member without a district or ward isn't asked to
  // complete anything.
  const isComplete = Boolean(firstName && lastName && birthAt && known && province);
  // Created in the initializer, so that the component keeps one response; made directly in the
  // body, there would be a new one at each render.
  const [business] = useState(() => new ApiResponse(loadBusiness, ["language"]));
  // Until the answer is there both lists are empty: the row for the kind of business has no name
  // yet, and the banners have no section.
  const { type = [], banner = [] } = useLoaded(business) ?? {};
  return (
    <>
      <Section>
        <Row label={text("last_name")}>{lastName}</Row>
        <Row label={text("first_name")}>{firstName}</Row>
        <Row label={text("date_of_birth")}>{dayOf(birthAt)}</Row>
        <Row label={text("gender")}>{known && text(known)}</Row>
        <Row label={text("e_address")}>{[ward, district, province].filter(Boolean).join(", ")}</Row>
        {!isComplete && (
          <PrimaryButton isPale onPress={onEdit}>
            {text("update_profile")}
          </PrimaryButton>
        )}
      </Section>
      {b2b.b2bData && (
        <Section title={text("business_pro")}>
          {business.status !== "error" && (
            <Row label={text("business_type")}>{type.find(({ value }) => value === b2b.b2bData)?.name}</Row>
          )}
          <Row label={text("business_address")}>{b2b.b2bBusinessAddress}</Row>
          <Row label={text("decision_maker_person")}>{b2b.b2bAuthorizer}</Row>
        </Section>
      )}
      <ContactRows member={member} isConfirmed={false} />
      {banner.length > 0 && (
        <Section>
          <BusinessBanners banners={banner} />
        </Section>
      )}
    </>
  );
});

/** Only the back end has the names of the kinds of business. */
const loadBusiness = async () => dataOf(await ProfileRepository.getB2BbusinessType());
