import { useEffect, useState } from "react";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { reloadApp } from "~/platform/app";
import { AppBar } from "../AppBar";
import { SomethingWentWrong } from "../SomethingWentWrong";
import { useWhenBack } from "../useWhenBack";
import type { Fault } from "./Entry";

/** Stands in for a page whose code can't be had. It comes by itself as soon as there is a connection. */
export function NotLoaded({ error, loadAgain, isOld }: Fault) {
  const [wasOffline] = useState(() => read(ConnectivityService).isOffline);
  useWhenBack(loadAgain);
  useEffect(() => reportError(error), [error]);
  return (
    <div role="alert" style={{ display: "contents" }}>
      <AppBar title="My Zu!" />
      {/* Some browsers never ask again for what they couldn't have, and a new release has other files. */}
      <SomethingWentWrong onPress={wasOffline || !isOld ? loadAgain : reloadApp} />
    </div>
  );
}
