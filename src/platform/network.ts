import { type ConnectionStatus, Network } from "@capacitor/network";

export type Connection = "wifi" | "mobile" | "none";

/** How the device is connected now. */
export async function connection(): Promise<Connection> {
  return kindOf(await Network.getStatus());
}

/** Returns how to stop listening. */
export function onConnectionChange(listener: (connection: Connection) => void): () => void {
  const handle = Network.addListener("networkStatusChange", status => listener(kindOf(status)));
  return () => void handle.then(it => it.remove());
}

function kindOf(status: ConnectionStatus): Connection {
  if (!status.connected) return "none";
  // All else is as good as Wi-Fi: a cable, or another phone that shares its connection.
  return status.connectionType === "cellular" ? "mobile" : "wifi";
}
