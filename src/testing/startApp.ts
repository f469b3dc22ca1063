import { runInAction, when } from "mobx";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { InitAPIBloc } from "~/provider/start/InitAPIBloc";
import { ListStore } from "~/provider/store/ListStore";
import { keepSignIn } from "./keepSignIn";
import { sandbox } from "./sandbox";

interface AppOptions {
  /** The phone number of the sandbox's member who is signed in. */
  member?: string;
  /** The store that the shopper is in. */
  store?: number;
}

/** Brings a new run of the app to where its start-up ends: registered, configured, and in a store. */
export async function startApp({ member, store = 10 }: AppOptions = {}): Promise<void> {
  const nobody = {
    userStatus: undefined,
    appInfo: undefined,
    userInfo: undefined,
    userInfoLoyalty: undefined,
  };
  runInAction(() => Object.assign(GlobalConfig, nobody, { languageCode: "vi" }));
  if (member) await keepSignIn(member, sandbox);
  await new InitAPIBloc().init();
  if (member) await when(() => GlobalConfig.isLogin);
  await read(ListStore).fetchListStore();
  await read(ListStore).saveStoreID(store);
}
