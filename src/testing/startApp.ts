import { when } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { InitAPIBloc } from "~/provider/start/InitAPIBloc";
import { ListStore } from "~/provider/store/ListStore";
import { fillPhone, type PhoneOptions } from "./fillPhone";
import { newRun } from "./newRun";
import { sandbox } from "./sandbox";

interface AppOptions extends PhoneOptions {
  /** The store that the shopper is in. */
  store?: number;
}

/** Brings a new run of the app to where its start-up ends: registered, configured, and in a store. */
export async function startApp({ store = 10, ...phone }: AppOptions = {}): Promise<void> {
  newRun();
  GlobalConfig.languageCode = "vi";
  await fillPhone(phone, sandbox);
  await new InitAPIBloc().init();
  if (phone.member) await when(() => GlobalConfig.isLogin);
  await read(ListStore).fetchListStore();
  await read(ListStore).saveStoreID(store);
}
