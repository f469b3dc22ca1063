import { useState } from "react";
import { GlobalConfig } from "~/core/GlobalConfig";
import type { Confirmed } from "~/views/pages";
import { UpdateEmailView } from "./UpdateEmailView";

/** A member confirms the e-mail address that the chain has, or gives another one. */
export function VerifyEmailView({ confirm }: Confirmed) {
  const [known] = useState(GlobalConfig.userInfoLoyalty?.email);
  return <UpdateEmailView confirm={confirm} known={known} />;
}
