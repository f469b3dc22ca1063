import { observer } from "mobx-react-lite";
import { useState } from "react";
import { dataOf } from "~/core/Answer";
import { ApiResponse } from "~/core/ApiResponse";
import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/formatTime";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { useLoaded } from "~/ui/Loaded";
import { Row, Section } from "~/ui/Section";
import { GENDERS } from "../GenderField";

/** Who the member is, to be read. */
export const ShownProfile = observer(function ShownProfile({ member }: { member: UserInfoLoyalty }) {
  const { firstName, lastName, birthAt, gender = "", province, district, ward, b2b } = member;
  const known = GENDERS.find(name => name === gender.toLowerCase());
  return (
    <>
      <Section>
        <Row label={text("last_name")}>{lastName}</Row>
        <Row label={text("first_name")}>{firstName}</Row>
        <Row label={text("date_of_birth")}>{dayOf(birthAt)}</Row>
        <Row label={text("gender")}>{known && text(known)}</Row>
        <Row label={text("e_address")}>{[ward, district, province].filter(Boolean).join(", ")}</Row>
      </Section>
      {b2b.b2bData && (
        <Section title={text("business_pro")}>
          <BusinessType value={b2b.b2bData} />
          <Row label={text("business_address")}>{b2b.b2bBusinessAddress}</Row>
          <Row label={text("decision_maker_person")}>{b2b.b2bAuthorizer}</Row>
        </Section>
      )}
    </>
  );
});

/** What kind of business it is. Only the back end has the name of that. */
const BusinessType = observer(function BusinessType({ value }: { value: string }) {
  const [types] = useState(() => new ApiResponse(loadTypes, ["language"]));
  const name = useLoaded(types)?.find(type => type.value === value)?.name;
  if (types.status === "error") return null;
  return <Row label={text("business_type")}>{name}</Row>;
});

const loadTypes = async () => dataOf(await ProfileRepository.getB2BbusinessType())?.type;
