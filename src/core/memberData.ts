import { reaction } from "mobx";
import { ApiResponse } from "./ApiResponse";
import { GlobalConfig } from "./GlobalConfig";

/** Who is signed in; none for a guest. */
export function currentMember(): string | undefined {
  const member = GlobalConfig.userInfoLoyalty;
  return GlobalConfig.isLogin ? `${member?.customerId ?? member?.phone}` : undefined;
}

/** Runs each time the signed-in member is gone: what a holder keeps of one must not show to the next. */
export function onSignOut(forget: () => void): void {
  reaction(currentMember, (_, before) => before !== undefined && forget());
}

/** Server data of the signed-in member. It goes with them, and so does an answer that is still on its way. */
export function memberData<T>(
  binding: ConstructorParameters<typeof ApiResponse>[0] = { checkLanguage: false, checkStore: false },
): ApiResponse<T> {
  const response = new ApiResponse<T>(binding);
  onSignOut(() => void response.load(() => Promise.reject("Logout")));
  return response;
}
