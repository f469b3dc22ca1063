import { initMoEngage, reInitMoEngageOnResume } from "~/core/analytics/engagementProfile";
import { read } from "~/core/read";
import { onResume } from "~/platform/app";
import { receiveLinks } from "~/platform/dynamicLinks";
import { reloadPictures } from "~/ui/image/reloadPictures";
import { listenForRelease } from "~/ui/message/listenForRelease";
import { guardSecondTap } from "~/ui/secondTap";
import { AppsflyerProvider } from "../utility/AppsflyerProvider";
import { reloadAppInit } from "./reloadAppInit";
import { reportInstall } from "./reportInstall";

/** Starts the outside services, and what else no screen waits for. */
export function startServices(): void {
  read(AppsflyerProvider);
  initMoEngage();
  void reportInstall();
  reloadAppInit();
  onResume(reInitMoEngageOnResume);
  receiveLinks();
  listenForRelease();
  reloadPictures();
  guardSecondTap();
  // A build for a real back end doesn't even hold this code.
  if (!import.meta.env.VITE_ENDPOINT) {
    void import("~/platform/sandboxPhone").then(({ receiveFrom }) => receiveFrom(location.origin));
  }
}
