import { makeAutoObservable } from "mobx";
import { type Connection, connection, onConnectionChange } from "~/platform/network";
import { untilRunEnds } from "./read";

export type ConnectivityStatus = "WiFi" | "Cellular" | "Offline";

const STATUS: Record<Connection, ConnectivityStatus> = {
  wifi: "WiFi",
  mobile: "Cellular",
  none: "Offline",
};

/** How the device is connected, as it changes. */
export class ConnectivityService {
  /** Taken for connected until the phone says otherwise. */
  status: ConnectivityStatus = "WiFi";

  constructor() {
    makeAutoObservable(this);
    untilRunEnds(onConnectionChange(connection => this.update(connection)));
    // Who asks first may have been offline for long.
    void this.check();
  }

  get isOffline(): boolean {
    return this.status === "Offline";
  }

  /** Asks the phone now. Gives whether there is no connection. */
  async check(): Promise<boolean> {
    this.update(await connection());
    return this.isOffline;
  }

  private update(connection: Connection): void {
    this.status = STATUS[connection];
  }
}
