import type { ComponentType, ReactNode } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { withTexts } from "~/locale/AppTranslations";
import { Loaded } from "./Loaded";

/** A part of a page whose code comes when it is first drawn, together with the texts that it names. */
export function lazyView<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  /** Keeps its place meanwhile. */
  loading?: ReactNode,
): ComponentType<Props> {
  const code = new ApiResponse(() => withTexts(load()));
  return props => (
    <Loaded of={code} loading={loading}>
      {View => <View {...props} />}
    </Loaded>
  );
}
