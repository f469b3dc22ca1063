/*
 * Changes a member's name and adds a business in one go, while the sandbox makes the business
 * request fail in one of two ways. The name must be saved in both cases, and the form must know
 * which part is still open.
 */
import { expect, test } from "vitest";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { UserInfoLoyalty } from "~/model/member/UserInfoLoyalty";
import { sandbox } from "~/testing/sandbox";
import { startApp } from "~/testing/startApp";
import { confirmPin } from "../sign-in/confirmPin";
import { ProfileForm } from "./ProfileForm";
import { PERSONAL, updateProfile } from "./updateProfile";

/**
 * The refusal comes with HTTP status 200 and an outer "success"; only the inner succeeded flag
 * tells.
 */
const refusal = {
  status: "success",
  message: { succeeded: false, error: { message: "Chưa đăng ký được." } },
};

test.each([
  ["is refused", { status: 200, body: refusal }, false],
  ["is registered without an answer", { drop: "answer" as const }, true],
])("a new name shows also where the business %s", async (_, fault, isRegistered) => {
  await startApp({ member: "0912345678" });
  const form = new ProfileForm(PERSONAL);
  form.fill(GlobalConfig.userInfoLoyalty as UserInfoLoyalty);
  form.switchBusiness(true);
  form.setValues({
    firstname: "Thu Hằng",
    value: "office",
    businessAddress: "12 Nguyễn Sơn",
    b2bAuthorizer: "Hà",
  });

  const confirmed = await confirmPin("258013", "UPDATE_PROFILE");
  const ref = "data" in confirmed ? `${confirmed.data.ref}` : "";
  await sandbox.fail({ path: "/api/loyalty/registration/b-to-b", ...fault });
  expect(await updateProfile(form, ref)).toBe(isRegistered);
  // After a refusal updateProfile returns without waiting for the refreshed profile, hence the
  // poll.
  await expect.poll(() => GlobalConfig.userInfoLoyalty?.firstName).toBe("Thu Hằng");
  expect(form.isBusinessRegistered).toBe(isRegistered);
  expect(form.isChanged).toBe(!isRegistered);
  // The name is already kept, so without the business nothing is left to save.
  if (!isRegistered) form.switchBusiness(false);
  expect(form.isChanged).toBe(false);
});
