import type { UserInfo } from "~/model/account/UserInfo";
import type { LoginFrom } from "~/model/sign-in/LoginFrom";

/** What the pages that link or register a points card are opened with. */
export interface LoginInfo {
  user: UserInfo;
  /** 1 to register a new card, 2 for a customer who holds one already. */
  cardChoice: 1 | 2;
  from: LoginFrom;
}
