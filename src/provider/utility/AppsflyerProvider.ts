import { makeAutoObservable, runInAction } from "mobx";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { currentMember, onSignOut } from "~/core/currentMember";
import { GlobalConfig } from "~/core/GlobalConfig";
import { addQuery } from "~/core/http";
import { settings } from "~/core/settings";
import { text } from "~/locale/AppTranslations";
import type { InviteConfig } from "~/model/start/appInfoParts";
import { attribution } from "~/platform/attribution";
import { GameZoneRepository } from "~/repository/game/GameZoneRepository";
import { validateClickedInviteLink } from "~/repository/game/validateClickedInviteLink";
import { AppSnackBar } from "~/ui/message/AppSnackBar";

/** Starts the attribution service, and makes the links by which members invite others. */
export class AppsflyerProvider {
  /** The service's own id of this installation, once it has answered. */
  appsFlyerUID?: string;
  /** The link that the games share. */
  inviteLink = "";

  constructor() {
    makeAutoObservable(this);
    onSignOut(() => this.keepLink(""));
    void this.initSkd();
  }

  private async initSkd(): Promise<void> {
    attribution.create({
      devKey: settings.attributionDevKey,
      inviteTemplate: settings.attributionInviteTemplate,
      customDomain: settings.attributionDomain,
    });
    appAnalytics.initForSetCustomerId();
    const uid = await attribution.getUID().catch(() => undefined);
    runInAction(() => (this.appsFlyerUID = uid));
  }

  /** Makes the member's own invite link. Where the service makes none, the last one stays. */
  async generateInviteLink(): Promise<void> {
    const invite = GlobalConfig.appInfo?.inviteConfig;
    const member = currentMember();
    attribution.setAppInviteOneLinkID(settings.attributionInviteTemplate);
    try {
      const link = await attribution.generateInviteLink({
        campaign: invite?.campaign,
        baseDeepLink: invite?.baseDeepLink,
        brandDomain: invite?.brandDomain,
        customerID: GlobalConfig.userInfoLoyalty?.phone,
      });
      // The next member must not invite in the name of this one.
      if (currentMember() !== member) return;
      this.keepLink(invite ? withPreview(link, invite) : link);
    } catch {
      return;
    }
    if (!this.appsFlyerUID) {
      AppSnackBar.showFlushbar(text("Can not get your appsflyer UID, please try again"));
    }
  }

  /** Sees to it that there is a link: the one that the member has shared before, or a new one, which may come later. */
  async prepareInviteLink(): Promise<void> {
    if (this.inviteLink) return;
    const known = await GameZoneRepository.getShareLink();
    if (known) this.keepLink(known);
    else if (GlobalConfig.isLogin) void this.generateInviteLink();
  }

  private keepLink(link: string): void {
    this.inviteLink = link;
  }

  /** Lets the back end know that the member has shared the invite link. */
  async validateClickedInviteLink(): Promise<void> {
    const uid = await attribution.getUID().catch(() => undefined);
    if (!uid || GlobalConfig.userInfoLoyalty?.phone === "") return;
    await validateClickedInviteLink(uid, this.inviteLink);
  }
}

/** Adds what a chat shows of the link: a title, a text and a picture. The link itself stays as the service made it. */
function withPreview(link: string, { title, description, thumbnail }: InviteConfig): string {
  return addQuery(link, { af_og_title: title, af_og_description: description, af_og_image: thumbnail });
}
