import { oncePerRun } from "~/core/read";

interface TappedPush {
  /** Whether the home tab has been drawn. Pushes that are tapped earlier wait for it. */
  isHomeReady?: boolean;
  /** Opens what the last tapped push or in-app message leads to, as long as that waits. */
  open?: () => unknown;
}

export const tappedPush = oncePerRun((): TappedPush => ({}));
