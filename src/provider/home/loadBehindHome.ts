import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { ECMProvider } from "../cart/ECMProvider";
import { prepareShopEvents } from "../cart/prepareShopEvents";
import { GameZoneProvider } from "../game/GameZoneProvider";
import { FavoriteProvider } from "../product/FavoriteProvider";
import { firstPageFilled } from "../start/firstPageShown";

/** Loads what the shell's tabs will want, while the shopper already looks at the first. */
export async function loadBehindHome(): Promise<void> {
  const cart = read(ECMProvider);
  prepareShopEvents();
  await firstPageFilled();
  void read(GameZoneProvider).games.get();
  read(FavoriteProvider);
  if (GlobalConfig.storeId !== -1 && GlobalConfig.isLogin) await cart.viewCartOnlineBaseStore();
}
