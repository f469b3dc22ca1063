import { makeAutoObservable, observableRef } from "mobx";
import type { UserInfo } from "~/model/account/UserInfo";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import type { AppInfo } from "~/model/start/AppInfo";
import type { UserStatus } from "~/model/start/UserStatus";
import { settings } from "./settings";
import { EncrypStorageManager } from "./storage/EncrypStorageManager";
import { isNullOrEmpty } from "./utility";

/** What a member has changed of how the chain reaches them. */
export type Contact = { phone: string } | { email: string; emailConfirmed: boolean };

/** What every request needs to know: the registration, the configuration, the member, the store, the language. */
class GlobalConfigState {
  /** The device's registration, once the start-up has one. */
  userStatus?: UserStatus;
  /** The remote configuration of this start. */
  appInfo?: AppInfo;
  /** The signed-in member. */
  userInfoLoyalty?: UserInfoLoyalty;
  /** The customer of the shop's phone login. */
  userInfo?: UserInfo;
  /** The current store, or -1. Every start chooses it anew; `ListStore` sets it. */
  storeId = -1;
  languageCode = "";
  deviceName = "";
  osVersion = "";

  constructor() {
    makeAutoObservable(this, {
      userStatus: observableRef,
      appInfo: observableRef,
      userInfoLoyalty: observableRef,
      userInfo: observableRef,
    });
  }

  get isLogin(): boolean {
    return !isNullOrEmpty(this.userInfoLoyalty?.phone);
  }

  /** Whether nobody is signed in, not even a customer through the shop's phone login. */
  get isGuest(): boolean {
    return !this.isLogin && !this.userInfo;
  }

  /** Merged into the body of main-API operations that send one. */
  get currentSecureMap() {
    const status = this.userStatus;
    return { apiclientid: status && `${status.apiclientid}`, token: status?.token, sign: status?.sign };
  }

  /** Merged into the body of operations that concern the current store. */
  get storeMap() {
    return { storeID: `${this.storeId}`, platform: "1" };
  }

  setUserStatus(status: UserStatus): void {
    this.userStatus = status;
    void EncrypStorageManager.setStorage("init_info", JSON.stringify(status.toMap()));
  }

  /** Takes the token of a sign-in or sign-out answer. */
  updateToken(token: string): void {
    if (this.userStatus && token) this.setUserStatus(this.userStatus.withToken(token));
  }

  /** A registration whose member is out, and to which no guest's token came, is refused for good. */
  endRegistration(): void {
    void EncrypStorageManager.clearStorageByKey("init_info");
  }

  setGreenTick(verified: boolean): void {
    if (this.userInfoLoyalty) this.userInfoLoyalty = { ...this.userInfoLoyalty, isVerified: verified };
  }

  /** The member has answered whether personal data may be used. */
  setConsent(isAcceptConsent: boolean): void {
    if (this.userInfoLoyalty) this.userInfoLoyalty = { ...this.userInfoLoyalty, isAcceptConsent };
  }

  setContact(contact: Contact): void {
    if (this.userInfoLoyalty) this.userInfoLoyalty = { ...this.userInfoLoyalty, ...contact };
    if (this.userInfo) this.userInfo = { ...this.userInfo, ...contact };
  }

  /** What the shop now knows of the customer of its phone login. */
  setCustomer(changes: Partial<UserInfo>): void {
    if (this.userInfo) this.userInfo = { ...this.userInfo, ...changes };
  }

  /** The registration as the query of an address. */
  secureString(status: UserStatus): string {
    return `?apiclientid=${status.apiclientid}&token=${status.token}&sign=${status.sign}&platform=1`;
  }

  /** The address of a main-API operation. Without a registration there is none: the text is empty. */
  getAPIUrl(path: string): string {
    if (!this.userStatus) return "";
    const [name, ...queries] = path.trim().replace(/^\/+/, "").split("?");
    const query = queries.length > 0 ? `&${queries.at(-1)}` : "";
    return `${settings.endpoint}/api/${name}${this.secureString(this.userStatus)}${query}`;
  }
}

export const GlobalConfig = new GlobalConfigState();
