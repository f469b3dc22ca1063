import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { dayOf } from "~/locale/format";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { Row, Section } from "~/ui/Section";

const GENDERS = ["male", "female", "other"];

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
          <Row label={text("business_address")}>{b2b.b2bBusinessAddress}</Row>
          <Row label={text("decision_maker_person")}>{b2b.b2bAuthorizer}</Row>
        </Section>
      )}
    </>
  );
});
