import { wordsOf } from "~/core/Answer";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { moEngageTrackingUserAttributes } from "~/core/analytics/engagementProfile";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { UserInfo } from "~/model/account/UserInfo";
import { CardRepository } from "~/repository/member/CardRepository";
import { LumoRepository } from "~/repository/sign-in/LumoRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { navigator } from "~/ui/navigator/Navigator";
import { loadProductBefore } from "../sign-in/finishShopLogin";
import type { CardHolderForm } from "./CardHolderForm";
import { CardProvider } from "./CardProvider";
import { finishCardHolder } from "./finishCardHolder";
import { GetPointProvider } from "./GetPointProvider";
import { goLumoView } from "./goLumoView";

export interface Road {
  /** The customer with the card that they had already. Without one they get a new card. */
  linked?: UserInfo;
  /** Whether the sign-in was started on a product's page. */
  productDetail: boolean;
}

/** Registers the holder of a points card, and leads on. Gives the key of what stands in the way, if anything. */
export async function registerCardHolder(form: CardHolderForm, road: Road): Promise<string | undefined> {
  const { voucherForNewCustomer, ldpVoucher } = GlobalConfig.appInfo ?? {};
  const refusal = await behindLoading(async () => {
    const holder = describe(form, road);
    const answer = await CardRepository.emailValidation(holder, holder.phone);
    if (!("data" in answer)) return wordsOf(answer);
    await finishCardHolder(form, answer.data);
    report(road);
    if (voucherForNewCustomer?.enable) {
      await LumoRepository.checkMappingVoucherIfNewAccount();
      // The vouchers may be there although the answer got lost.
      void read(GetPointProvider).pointResponse.load();
    }
    return undefined;
  });
  if (refusal !== undefined) return refusal;
  if (voucherForNewCustomer?.enable) {
    void read(CardProvider).getUserInfoStatus();
    navigator.popUntil("/home");
    void navigator.push("/my-voucher");
  } else if (ldpVoucher && !ldpVoucher.disable) {
    void navigator.push("/landing_page_voucher");
  } else {
    void goOn(road);
  }
  return undefined;
}

function describe(form: CardHolderForm, { linked }: Road) {
  const { userInfo, userInfoLoyalty, storeId } = GlobalConfig;
  const { regions } = form;
  const [firstName, lastName, middleName] = (["firstname", "lastname", "middlename"] as const).map(name =>
    form.valueOf(name),
  );
  const [year, month, date] = form.birthAt.split("-").map(Number);
  return {
    customerId: userInfoLoyalty?.id?.toString(),
    // Both spellings are read.
    firstname: firstName,
    firstName,
    lastname: lastName,
    lastName,
    middlename: middleName,
    middleName,
    gender: form.gender,
    date,
    month,
    year,
    phone: userInfoLoyalty?.phone ?? userInfo?.phone ?? "",
    email: form.valueOf("email"),
    province: regions.regionOf("province")?.id,
    district: regions.regionOf("district")?.id,
    ward: regions.regionOf("wards")?.id,
    address: form.valueOf("address"),
    store_id: `${storeId}`,
    physicalCardId: linked?.physicalCard,
    cardId: (linked ?? userInfo)?.identityNumber,
  };
}

function report({ linked }: Road): void {
  const step = linked ? "success_registrationMember" : "success_registrationNonMember";
  appAnalytics.logAccountRegister(step, step);
  void moEngageTrackingUserAttributes({ trackRegister: true });
}

/** Leads back to the product of which the customer came, and then to the card that they had in hand. */
async function goOn({ linked, productDetail }: Road): Promise<void> {
  const form = navigator.page;
  const product = productDetail && (await behindLoading(loadProductBefore));
  if (product) {
    navigator.popUntil("/home");
    await navigator.push("/ecm-product-detail", { product });
  }
  await behindLoading(() => read(CardProvider).getUserInfoStatus());
  if (linked) void goLumoView();
  else if (form) navigator.close(form);
}
