import { Capacitor } from "@capacitor/core";
import { type ConnectionStatus, Network } from "@capacitor/network";

export type Connection = "wifi" | "mobile" | "other" | "none";

/** How the device is connected now. */
export async function connection(): Promise<Connection> {
  return kindOf(await Network.getStatus());
}

export function onConnectionChange(listener: (connection: Connection) => void): void {
  void Network.addListener("networkStatusChange", status => listener(kindOf(status)));
}

function kindOf(status: ConnectionStatus): Connection {
  if (!status.connected) return "none";
  if (status.connectionType === "cellular") return "mobile";
  // A browser on a desk knows that it is connected, but not how. A phone knows, and calls other ways unknown.
  return status.connectionType === "unknown" && Capacitor.isNativePlatform() ? "other" : "wifi";
}
