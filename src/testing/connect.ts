import { runInAction } from "mobx";
import { ConnectivityService, type ConnectivityStatus } from "~/core/ConnectivityService";
import { read } from "~/core/read";

/** Gives the phone a connection, or takes it away. */
export async function connect(status: ConnectivityStatus): Promise<void> {
  const service = read(ConnectivityService);
  // It asks the phone once when it begins, whose answer must not come later.
  await service.check();
  runInAction(() => (service.status = status));
}
