import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { isValidEmail } from "~/core/utility";
import type { FormControl } from "~/form/FormControl";
import { FormGroup } from "~/form/FormGroup";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { B2Btype } from "~/model/profile/B2Btype";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import { dataOrTell } from "~/ui/dataOrTell";
import { ChosenRegions } from "../address/ChosenRegions";

/** Letters, digits and a few marks, with no two blanks in a row. */
const BUSINESS_ADDRESS = /^(?!.*\s\s)[\p{L}\p{N} .,\-/'()]+$/u;

/** What a member tells of itself and of its business, while it is being filled in. */
export class ProfileForm {
  private readonly form: FormGroup;
  readonly regions: ChosenRegions;
  canEditBirthDate = true;
  businessTypes: B2Btype[] = [];
  businessBanners: string[] = [];
  isBusiness = false;
  /** What is registered of a business can't be changed here. */
  isBusinessRegistered = false;
  hasBusinessConsent = false;

  /** Takes the names of the personal fields, in the order in which they are sent. */
  constructor(personal: string[]) {
    this.form = new FormGroup([...personal, "value", "businessAddress", "b2bAuthorizer"]);
    this.regions = new ChosenRegions(this.form);
    makeAutoObservable<this, "form">(this, {
      form: false,
      regions: false,
      businessTypes: observableRef,
      businessBanners: observableRef,
    });
  }

  control(name: string): FormControl {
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

  /** Whether all is there that must be. An e-mail address may be missing, but not be wrong. */
  get isComplete(): boolean {
    const { form, isNewBusiness, hasBusinessConsent } = this;
    const { email = "", ...needed } = isNewBusiness ? form.getAllValue() : form.getAllValueNotB2B();
    const isEmailRight = email === "" || isValidEmail(email);
    return isEmailRight && !Object.values(needed).includes("") && (!isNewBusiness || hasBusinessConsent);
  }

  get isBusinessAddressWrong(): boolean {
    const address = this.form.getValue("businessAddress");
    return address !== "" && !BUSINESS_ADDRESS.test(address);
  }

  switchBusiness(isOn: boolean): void {
    this.isBusiness = isOn;
  }

  setBusinessConsent(isGiven: boolean): void {
    this.hasBusinessConsent = isGiven;
  }

  async loadBusinessTypes(): Promise<void> {
    const answer = dataOrTell(await ProfileRepository.getB2BbusinessType());
    if (!answer) return;
    runInAction(() => {
      this.businessTypes = answer.type;
      this.businessBanners = answer.banner;
    });
  }

  /** Shows what is known of the member. */
  fill({ b2b, ...member }: UserInfoLoyalty): void {
    const { firstName, lastName, gender = "", birthAt, province = "", district = "", ward = "" } = member;
    this.set({ firstname: firstName, lastname: lastName, gender: gender.toLowerCase(), dob: birthAt });
    this.set({ province, district, ward });
    this.canEditBirthDate = birthAt === "";
    void this.regions.find();

    if (!b2b.b2bData) return;
    const { b2bData, b2bBusinessAddress = "", b2bAuthorizer = "", b2bContactConsent = false } = b2b;
    this.set({ value: b2bData, businessAddress: b2bBusinessAddress, b2bAuthorizer });
    this.isBusiness = true;
    this.isBusinessRegistered = true;
    this.hasBusinessConsent = b2bContactConsent;
  }

  private set(values: Record<string, string>): void {
    for (const [name, value] of Object.entries(values)) this.control(name).setValue(value);
  }
}
