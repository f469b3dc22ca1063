import { GlobalConfig } from "~/core/GlobalConfig";
import { openSignIn } from "./openSignIn";

/** Opens what is only for members. A guest signs in first. */
export function asMember(open: () => unknown): unknown {
  return GlobalConfig.isLogin ? open() : openSignIn(open);
}
