import type { JsonReader } from "~/core/JsonReader";

/** The business side of a member. */
export class B2Binfo {
  readonly b2bData?: string;
  readonly b2bBusinessAddress?: string;
  readonly b2bAuthorizer?: string;
  readonly b2bContactConsent?: boolean;

  constructor(json: JsonReader) {
    this.b2bData = json.text("b2bData", undefined);
    this.b2bBusinessAddress = json.text("b2bBusinessAddress", undefined);
    this.b2bAuthorizer = json.text("b2bAuthorizer", undefined);
    this.b2bContactConsent = json.bool("b2bContactConsent", undefined);
  }
}

/** The signed-in member's profile, as the loyalty back end gives it. */
export class UserInfoLoyalty {
  readonly customerId?: number;
  readonly id?: number;
  readonly address1?: string;
  readonly address2?: string;
  readonly thirdAdministrationCode?: string;
  readonly secondAdministrationCode?: string;
  readonly firstAdministrationCode?: string;
  readonly streetName?: string;
  readonly homeNumber?: string;
  readonly activeAt?: string;
  readonly unactiveAt?: string;
  readonly identityNumber?: string;
  readonly status?: string;
  readonly storeId?: string;
  readonly languageCode?: string;
  readonly createdAt?: string;
  readonly updatedAt?: string;
  readonly virtualCardId?: string;
  readonly physicalCardId?: string;
  readonly finishedMobileLoginFlow?: number;
  readonly trackerId?: string;
  readonly virtualCard?: string;
  readonly phoneConfirmed?: boolean;
  readonly emailConfirmed?: boolean;
  readonly ward?: string;
  readonly district?: string;
  readonly province?: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly gender?: string;
  readonly email: string;
  readonly phone: string;
  readonly birthAt: string;
  readonly isVerified?: boolean;
  readonly isAcceptConsent?: boolean;
  readonly cardNumber?: string;
  readonly b2b: B2Binfo;

  constructor(json: JsonReader) {
    const customerID = json.int("customerID", undefined);
    this.customerId = json.int("customerIdApp", customerID);
    this.id = json.int("id", undefined);
    this.address1 = json.text("address1", undefined);
    this.address2 = json.text("address2", undefined);
    this.thirdAdministrationCode = json.text("third_administration_code", undefined);
    this.secondAdministrationCode = json.text("second_administration_code", undefined);
    this.firstAdministrationCode = json.text("first_administration_code", undefined);
    this.streetName = json.text("street_name", undefined);
    this.homeNumber = json.text("home_number", undefined);
    this.activeAt = json.text("active_at", undefined);
    this.unactiveAt = json.text("unactive_at", undefined);
    this.identityNumber = json.text("identity_number", undefined);
    this.status = json.text("status", undefined);
    this.storeId = json.text("store_id", undefined);
    this.languageCode = json.text("language_code", undefined);
    this.createdAt = json.text("created_at", undefined);
    this.updatedAt = json.text("updated_at", undefined);
    this.virtualCardId = json.text("virtual_card_id", undefined);
    this.physicalCardId = json.text("physical_card_id", undefined);
    this.finishedMobileLoginFlow = json.int("finished_mobile_login_flow", undefined);
    this.trackerId = json.text("tracker_id", undefined);
    this.virtualCard = json.text("virtual_card", undefined);
    this.phoneConfirmed = json.bool("phoneConfirmed", undefined);
    this.emailConfirmed = json.bool("emailConfirmed", undefined);
    this.ward = json.text("ward", undefined);
    this.district = json.text("district", undefined);
    this.province = json.text("province", undefined);
    this.firstName = json.text("firstName", "");
    this.lastName = json.text("lastName", "");
    this.gender = json.text("gender", undefined);
    this.email = json.text("email", "");
    this.phone = json.text("phone", "");
    this.birthAt = json.text("birth_at", "");
    this.isVerified = json.bool("is_verified", undefined);
    this.isAcceptConsent = json.bool("isAcceptConsent", undefined);
    this.cardNumber = json.text("cardNumber", this.virtualCardId);
    this.b2b = new B2Binfo(json.object("b2b"));
  }

  /** Member prices are for those who hold a points card. */
  get isCardHolder(): boolean {
    return this.cardNumber !== undefined || this.physicalCardId !== undefined;
  }

  withVerified(isVerified: boolean): UserInfoLoyalty {
    return Object.assign(Object.create(UserInfoLoyalty.prototype), this, { isVerified });
  }
}
