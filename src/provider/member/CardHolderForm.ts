import { FormControl } from "~/form/FormControl";
import { FormGroup } from "~/form/FormGroup";
import type { UserInfo } from "~/model/account/UserInfo";
import { ChosenRegions } from "../address/ChosenRegions";

type Field =
  | "lastname"
  | "middlename"
  | "firstname"
  | "dob"
  | "gender"
  | "email"
  | "province"
  | "district"
  | "ward"
  | "address";

const needed = <Name extends Field>(name: Name, missingKey?: string) =>
  new FormControl(name, { isNeeded: true, missingKey });

/** Stands in for a birthday that nobody has told. */
const NO_BIRTHDAY = "1970-01-01";

/** What the shop knows of a customer, as the form has it. What it has made up for a new one is left out. */
export function knownOf({ firstName, lastName, birthAt, gender, email, phone, userStatus }: UserInfo) {
  const nameOf = (name: string) => (name === `User_${phone}` ? "" : name);
  const known = {
    firstname: nameOf(firstName),
    lastname: nameOf(lastName),
    dob: userStatus === 3 || birthAt === NO_BIRTHDAY ? "" : birthAt,
    email: email === phone ? "" : email,
  };
  // Who has told no name has told no gender either: everybody begins as a man.
  return { ...known, gender: known.firstname && (gender === 0 ? "female" : "male") };
}

/** What the holder of a points card tells of themselves, while it is being filled in. A page may ask for a part of it. */
export class CardHolderForm {
  private readonly form = new FormGroup<Field>([
    needed("lastname", "acc_setting_require_lastname"),
    new FormControl("middlename"),
    needed("firstname", "acc_setting_require_name"),
    needed("dob", "acc_setting_require_birthday"),
    needed("gender", "m_gender_not_yet"),
    new FormControl("email", {
      kind: "email",
      isNeeded: true,
      missingKey: "acc_setting_require_email",
      wrongKey: "lx_email_wrong_format",
    }),
    needed("province", "province_invalid"),
    needed("district", "district_invalid"),
    needed("ward", "wards_invalid"),
    needed("address", "street_invalid"),
  ]);
  readonly regions = new ChosenRegions(this.form);

  constructor(known: Partial<Record<Field, string>> = {}) {
    this.form.setValues(known);
  }

  control(name: Field): FormControl {
    return this.form.getFormControl(name);
  }

  valueOf(name: Field): string {
    return this.form.getValue(name);
  }

  /** The birthday as "1990-05-07". */
  get birthAt(): string {
    return this.valueOf("dob").slice(0, "1990-05-07".length);
  }

  /** The card service has a number for each gender. */
  get gender(): number {
    return this.valueOf("gender") === "female" ? 0 : 1;
  }
}
