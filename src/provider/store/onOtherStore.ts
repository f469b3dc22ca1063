import { reaction } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";

/** Runs whenever the shopper has gone to another store or language. It is for holders, which live as long as the app. */
export function onOtherStore(listener: () => void): void {
  reaction(() => [GlobalConfig.storeId, GlobalConfig.languageCode].join("/"), listener);
}
