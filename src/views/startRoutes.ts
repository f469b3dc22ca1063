/*
 * Ties each path to a function that gives its page. The splash is imported outright, the other
 * pages on demand when their function runs, and satisfies checks the entries while keeping their
 * exact keys.
 */
import type { Routes } from "~/ui/navigator/Route";
import { InitViewState } from "./start/InitViewState";

/** The pages that a start leads to. */
export const startRoutes = {
  "/": { page: async () => InitViewState, isFirst: true },
  "/home": { page: async () => (await import("./home/HomePage")).HomePage, isFirst: true },
  "/maintain": { page: async () => (await import("./start/MaintainMode")).MaintainMode, isNameless: true },
  "/welcome": { page: async () => (await import("./start/WelcomeView")).WelcomeView },
  "/choose-store-on-launch": {
    page: async () => (await import("./store/ChooseStoreView")).ChooseStoreViewCheckOnLaunch,
  },
  "/sign_in": { page: async () => (await import("./sign-in/SignInView")).SignInView, isFirst: true },
} satisfies Partial<Routes>;
