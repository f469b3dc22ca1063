import { makeAutoObservable } from "mobx";
import { ApiResponse } from "~/core/ApiResponse";
import { FormControl } from "~/form/FormControl";
import { FormGroup } from "~/form/FormGroup";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { B2Btype } from "~/model/profile/B2Btype";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { ChosenRegions } from "../address/ChosenRegions";

/** What a member tells of itself, in the order in which it is sent. */
const PERSONAL = ["firstname", "lastname", "gender", "dob", "email", "province", "district", "ward"] as const;
export type PersonalField = (typeof PERSONAL)[number];
type Field = PersonalField | "value" | "businessAddress" | "b2bAuthorizer";

/** Letters, digits and a few marks, with no two blanks in a row. */
const BUSINESS_ADDRESS = /^(?!.*\s\s)[\p{L}\p{N} .,\-/'()]+$/u;

/** Everything but the e-mail address must be there. */
const personalControl = (name: PersonalField) =>
  new FormControl(name, name === "email" ? { kind: "email" } : { isNeeded: true });

/** What a member tells of itself and of its business, while it is being filled in. */
export class ProfileForm {
  private readonly form: FormGroup<Field>;
  private readonly businessControls = [
    new FormControl("value", { isNeeded: true }),
    new FormControl("businessAddress", {
      isNeeded: true,
      accepts: address => BUSINESS_ADDRESS.test(address),
      wrongKey: "business_address_validate",
    }),
    new FormControl("b2bAuthorizer", { isNeeded: true }),
  ];
  readonly regions: ChosenRegions;
  readonly businessData = new ApiResponse(async () =>
    dataOrTell(await ProfileRepository.getB2BbusinessType()),
  );
  isBusiness = false;
  isBusinessRegistered = false;
  hasBusinessConsent = false;
  /** Whether the member's confirmation came too long ago. */
  isUnconfirmed = false;
  /** What the member told of itself when it was last filled in or saved. */
  private saved = "";

  /** Takes the names of the personal fields where it hasn't all of them. */
  constructor(personal: readonly PersonalField[] = PERSONAL) {
    this.form = new FormGroup([...personal.map(personalControl), ...this.businessControls]);
    this.regions = new ChosenRegions(this.form);
    makeAutoObservable<this, "form" | "businessControls">(this, {
      form: false,
      businessControls: false,
      regions: false,
      businessData: false,
    });
  }

  get businessTypes(): B2Btype[] {
    return this.businessData.data?.type ?? [];
  }

  get businessBanners(): string[] {
    return this.businessData.data?.banner ?? [];
  }

  control(name: Field): FormControl {
    return this.form.getFormControl(name);
  }

  get values(): Record<string, string> {
    return this.isBusiness ? this.form.getAllValue() : this.form.getAllValueNotB2B();
  }

  /** What registers the business. */
  get business(): Record<string, string | boolean> {
    return this.form.getValueB2B();
  }

  get isNewBusiness(): boolean {
    return this.isBusiness && !this.isBusinessRegistered;
  }

  /** Whether it holds what isn't saved. */
  get isChanged(): boolean {
    return this.isNewBusiness || this.personal !== this.saved;
  }

  /** Whether it can be sent: nothing that goes with it is missing or wrong. */
  get isComplete(): boolean {
    const names = Object.keys(this.values) as Field[];
    const isRight = names.every(name => this.control(name).isRight);
    return isRight && (!this.isNewBusiness || this.hasBusinessConsent);
  }

  switchBusiness(isOn: boolean): void {
    this.isBusiness = isOn;
  }

  setBusinessConsent(isGiven: boolean): void {
    this.hasBusinessConsent = isGiven;
  }

  setUnconfirmed(isUnconfirmed: boolean): void {
    this.isUnconfirmed = isUnconfirmed;
  }

  /** Told that what the member tells of itself is saved. A business is registered apart from it. */
  keepPersonal(): void {
    this.saved = this.personal;
  }

  /** What is registered of a business can't be changed here. */
  fixBusiness(): void {
    this.isBusinessRegistered = true;
    for (const control of this.businessControls) control.fix();
  }

  /** Shows what is known of the member. */
  fill({ b2b, ...member }: UserInfoLoyalty): void {
    const { firstName, lastName, gender = "", birthAt, province = "", district = "", ward = "" } = member;
    this.setValues({ firstname: firstName, lastname: lastName, gender: gender.toLowerCase(), dob: birthAt });
    this.setValues({ province, district, ward });
    this.keepPersonal();
    if (birthAt) this.control("dob").fix();
    void this.regions.find();

    if (!b2b.b2bData) return;
    const { b2bData, b2bBusinessAddress = "", b2bAuthorizer = "", b2bContactConsent = false } = b2b;
    this.setValues({ value: b2bData, businessAddress: b2bBusinessAddress, b2bAuthorizer });
    this.isBusiness = true;
    this.hasBusinessConsent = b2bContactConsent;
    this.fixBusiness();
  }

  setValues(values: Partial<Record<Field, string>>): void {
    this.form.setValues(values);
  }

  private get personal(): string {
    return JSON.stringify(this.form.getAllValueNotB2B());
  }
}
