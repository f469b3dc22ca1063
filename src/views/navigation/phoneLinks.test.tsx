import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";

const { listeners } = vi.hoisted(() => ({
  listeners: new Map<string, (event: { url: string }) => void>(),
}));
vi.mock("@capacitor/app", () => ({
  App: {
    async addListener(event: string, listener: (event: { url: string }) => void) {
      listeners.set(event, listener);
      return { remove() {} };
    },
  },
}));

import { read } from "~/core/read";
import { receiveLinks } from "~/platform/dynamicLinks";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { openPage } from "~/testing/openPage";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

receiveLinks();
const open = (url: string) => listeners.get("appUrlOpen")?.({ url });

test("the link that started the app, one of a campaign and a payment's way back lead where they should", async () => {
  await startApp({ member: "0912345678" });
  open("https://go.my-zu.example/?type=linktocheckprice");
  await openPage("/home");
  await expect.element(page.getByRole("heading", { name: "Kiểm tra giá", exact: true })).toBeVisible();

  open("https://go.my-zu.example/zuzu?pid=zalo&c=tet&deep_link_value=account-faq&deep_link_sub1=view");
  await expect.poll(() => navigator.pageName).toBe("/account-faq");

  await read(OpenOrder).loaded;
  read(OpenOrder).set({
    id: 700_230,
    total: 0,
    paymentType: "momo",
    isInstantDelivery: false,
    storeId: 1,
    storeName: "",
    lines: [],
  });
  open("myzu://payment?resultCode=1006&message=Cancelled.");
  await expect.element(page.getByText("Thanh toán chưa thành công")).toBeVisible();
});
