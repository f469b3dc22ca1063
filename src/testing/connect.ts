import { runInAction } from "mobx";
import { ConnectivityService, type ConnectivityStatus } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { connection } from "~/platform/network";

// The phone's very first answers may come in any order.
await connection();

/** Gives the phone a connection, or takes it away. */
export async function connect(status: ConnectivityStatus): Promise<void> {
  const service = read(ConnectivityService);
  // It asks the phone once when it begins, whose answer must not come later.
  await service.check();
  runInAction(() => (service.status = status));
}
