import { reaction, runInAction } from "mobx";
import { events } from "~/core/events";
import { GlobalConfig } from "~/core/GlobalConfig";
import { untilRunEnds } from "~/core/read";
import { deviceRegistration } from "~/repository/start/deviceRegistration";

/** Asks for the remote configuration again whenever the shopper has gone to another store, or reads another language. */
export function reloadAppInit(): void {
  untilRunEnds(
    reaction(
      () => GlobalConfig.storeId,
      (_, before) => before !== -1 && load(),
    ),
    events.languageChanged.listen(load),
  );
}

/**
 * Where there is no new one, the one before stays. That of a store that was left meanwhile is late. Whether the token is valid
 * only the start asks.
 */
async function load(): Promise<void> {
  const { userStatus, storeId, languageCode } = GlobalConfig;
  const loaded =
    userStatus && (await deviceRegistration.loadConfiguration(userStatus).catch(() => undefined));
  if (!loaded || storeId !== GlobalConfig.storeId || languageCode !== GlobalConfig.languageCode) return;
  const tokenValid = GlobalConfig.appInfo?.tokenValid ?? false;
  runInAction(() => (GlobalConfig.appInfo = { ...loaded, tokenValid }));
}
