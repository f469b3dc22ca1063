import { GlobalConfig } from "~/core/GlobalConfig";
import { mainApi } from "~/core/mainApi";
import { StorageManager } from "~/core/storage/StorageManager";
import { type PopupSpam, readPopupSpam } from "~/model/home/PopupSpam";

export const PopupSpamRepository = {
  /** The promotion to show now, if any. Being given counts as being shown. */
  async getPopupData(): Promise<PopupSpam | undefined> {
    const popups = await mainApi.post(
      "/popup/get-popup-info",
      GlobalConfig.storeMap,
      answer => answer.object("message").list("popup_list", readPopupSpam),
      { as: "form", timeout: 10_000 },
    );
    return popups && this.calculator(popups);
  },

  /** The first one that this device hasn't been given often enough. */
  async calculator(popups: PopupSpam[]): Promise<PopupSpam | undefined> {
    for (const popup of popups) {
      const key = `popup_spam${popup.id}`;
      const count = Number((await StorageManager.getObjectByKey(key)) ?? 0);
      if (count >= popup.repeat) continue;
      await StorageManager.setStorage(key, count + 1);
      return popup;
    }
    return undefined;
  },
};
