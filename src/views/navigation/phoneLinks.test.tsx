/*
 * Sends three kinds of link through the Capacitor plug-in, as a phone would, and checks the screen
 * that each one leads to. They run in one test and one started app, so each link meets the state
 * that the one before it left.
 */
import { App } from "@capacitor/app";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { read } from "~/core/read";
import { receiveLinks } from "~/platform/dynamicLinks";
import { OpenOrder } from "~/provider/checkout/OpenOrder";
import { openPage } from "~/testing/openPage";
import { sentOrder } from "~/testing/sentOrder";
import { startApp } from "~/testing/startApp";
import { navigator } from "~/ui/navigator/Navigator";

interface Phone {
  notifyListeners(event: string, data: { url: string }): Promise<void>;
}

receiveLinks();
/** Opens a link as the phone does, whose half of the plug-in tells the app's. */
const open = (url: string) => (App as unknown as Phone).notifyListeners("appUrlOpen", { url });

test("the link that started the app, one of a campaign and a payment's way back lead where they should", async () => {
  await startApp({ member: "0912345678" });
  // This link arrives before the home page is open, so it has to be kept until something listens
  // for it.
  await open("https://go.my-zu.example/?type=linktocheckprice");
  await openPage("/home");
  await expect.element(page.getByRole("heading", { name: "Kiểm tra giá", exact: true })).toBeVisible();

  await open("https://go.my-zu.example/zuzu?pid=zalo&c=tet&deep_link_value=account-faq&deep_link_sub1=view");
  await expect.poll(() => navigator.pageName).toBe("/account-faq");

  await read(OpenOrder).loaded;
  void read(OpenOrder).set(sentOrder("momo", { state: "unpaid", id: 700_231, total: 0 }));
  // Home may have done so by itself.
  await read(OpenOrder).look();
  // A resultCode marks the link as a payment's, so it is matched with the open order and not read
  // as an action.
  await open("myzu://payment?resultCode=1006&message=Cancelled.");
  await expect.element(page.getByText("Thanh toán chưa thành công")).toBeVisible();
});
