import { read } from "~/core/read";
import { settings } from "~/core/settings";
import { text, withTexts } from "~/locale/AppTranslations";
import { openOutside } from "~/platform/app";
import { NavigationProvider } from "~/provider/home/NavigationProvider";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { customGeneralDialog } from "~/ui/dialog/customGeneralDialog";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";

/** The pages that an action opens without looking anything up. */

export function linkToCheckPrice(): void {
  void navigator.push("/check-price-intro-view");
}

/** Where a page lies over the home shell, the notifications come over that, and nothing of it is lost. */
export function linkToNotiView(): void {
  if (navigator.pageName === "/home") showTab(ViewIndex.Notification);
  else if (navigator.pageName !== "/notification") void navigator.push("/notification");
}

/** Shows a tab of the home shell, whatever lies over it. Who hasn't come past the sign-in yet gets the shell over it. */
export function showTab(tab: number): void {
  if (!navigator.stack.some(({ name }) => name === "/home")) return void navigator.push("/home", { tab });
  navigator.popUntil("/home");
  read(NavigationProvider).switchTo(tab);
}

/** The same for who may be in the middle of something: a page that asks before it is left does so. False when they stay. */
export async function leaveForTab(tab: number): Promise<boolean> {
  for (const { leave } of navigator.stack.toReversed()) if (leave && !(await leave())) return false;
  showTab(tab);
  return true;
}

/** Tells that an offer isn't there. Who is at home sees a tab in its place. */
export function showTabInstead(tab: number): void {
  AppSnackBar.showFlushbar(text("campaign_not_found"));
  if (navigator.pageName === "/home") showTab(tab);
}

export function linkToWebPage(address: string): void {
  openAddress(address, () => navigator.push("/web-view", { url: address }));
}

export function linkToWebBrowser(address: string): void {
  openAddress(address, () => openOutside(address));
}

export function linkToNewsDetail(url: string): void {
  openUnderTitle("/show-web-view", url.trim(), "st_news");
}

export function linkToSurvey(url: string, titleKey: string): void {
  openUnderTitle("/survey", url, titleKey);
}

/** Only the chain's own pages get a title of the app. A stranger's could ask for a PIN under it, and so names its host. */
function openUnderTitle(page: "/show-web-view" | "/survey", url: string, titleKey: string): void {
  const host = URL.parse(url)?.host ?? "";
  if (!settings.ownHosts.includes(host)) linkToWebPage(url);
  else openAddress(url, () => navigator.push(page, { title: text(titleKey), url }));
}

export function linkToPopup(title: string): void {
  void customGeneralDialog({ title });
}

export async function linkToInviteFriend(): Promise<void> {
  const { openAccountSetting } = await withTexts(import("../account/AccountSetting"));
  openAccountSetting();
}

/** Opens only addresses of web pages. Others could run a script, or read the phone's files. */
function openAddress(address: string, open: () => unknown): void {
  if (/^\s*https?:\/\//i.test(address) && URL.canParse(address)) open();
  else AppSnackBar.showFlushbar(text("Invalid url"));
}
