/*
 * Runs the profile form in a real browser, with a stubbed list of business types and Vietnamese
 * texts. One test follows how an invalid business address disables the button; the other measures
 * boxes on the page to check the layout. Both start from a freshly filled form.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { appTranslations } from "~/locale/AppTranslations";
import { ProfileForm } from "~/provider/profile/ProfileForm";
import { ProfileRepository } from "~/repository/profile/ProfileRepository";
import "~/style/global.css";
import { SetupProfile } from "./SetupProfile";

const person = {
  firstname: "Ngọc",
  lastname: "Nguyễn",
  gender: "female",
  dob: "1994-02-28",
  email: "",
  province: "Thành phố Hồ Chí Minh",
  district: "Quận 1",
  ward: "Phường 2",
};
const business = { value: "office", businessAddress: "12/3 Nguyễn Sơn", b2bAuthorizer: "Trần An" };
const offices = { type: [{ value: "office", name: "Văn phòng", description: "" }], banner: [] };

/**
 * One mock serves the whole module and isn't reset between tests, so its count adds up. A second
 * test that submits would need to clear it first.
 */
const onSubmit = vi.fn();
const send = page.getByRole("button", { name: "Hoàn tất" });
const field = (name: string) => page.getByRole("combobox", { name }).element().getBoundingClientRect();
let form: ProfileForm;

beforeEach(async () => {
  await page.viewport(390, 844);
  // The stub has to be in place before businessData.get() below, which would otherwise reach for
  // the real list.
  vi.spyOn(ProfileRepository, "getB2BbusinessType").mockResolvedValue({ data: offices });
  await appTranslations.load("vi");
  form = new ProfileForm();
  await form.businessData.get();
  form.setValues({ ...person, ...business });
  await render(
    <div style={{ display: "flex", flexDirection: "column", height: "100vh" }}>
      <SetupProfile form={form} onSubmit={onSubmit} />
    </div>,
  );
});

test("a business that can't be registered holds back the whole profile", async () => {
  await expect.element(send).toBeEnabled();
  await page.getByRole("switch").click();
  await page.getByRole("checkbox", { name: "Tôi đồng ý" }).click();
  await expect.element(send).toBeEnabled();

  const address = page.getByRole("textbox", { name: "Địa chỉ kinh doanh" });
  // The @ is what the field objects to. The personal fields stay as they were, so the disabled
  // button can only come from the business part.
  await address.fill("quan@an");
  await expect.element(address).toHaveAccessibleDescription(/ký tự không hợp lệ/);
  await expect.element(send).toBeDisabled();
  await address.fill("12 Nguyễn Sơn");
  await send.click();
  expect(onSubmit).toHaveBeenCalledOnce();
});

test("district and ward stand side by side where they fit, and nothing is cut where they don't", async () => {
  // Equal tops mean one row. Once the longer names are in, the ward has to start below the
  // district's bottom edge; poll waits for the new layout.
  expect(field("Phường/Xã").top).toBe(field("Quận/Huyện").top);
  form.control("district").setValue("Thành phố Thủ Đức");
  form.control("ward").setValue("Phường Bình Trưng Đông");
  await expect.poll(() => field("Phường/Xã").top).toBeGreaterThan(field("Quận/Huyện").bottom);

  // A narrow phone whose owner reads large letters.
  await page.viewport(246, 480);
  form.switchBusiness(true);
  await expect.element(page.getByText("Người phụ trách mua hàng")).toBeInTheDocument();
  // Content wider than its box is cut or scrolls: a scrollWidth of 260 in a clientWidth of 246
  // would be listed. Inline elements report a clientWidth of 0 and are passed over.
  const cut = [...document.querySelectorAll("form *")].filter(
    ({ scrollWidth, clientWidth }) => clientWidth > 0 && scrollWidth > clientWidth,
  );
  expect(cut).toEqual([]);
});
