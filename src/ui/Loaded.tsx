import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect } from "react";
import type { ApiResponse } from "~/core/ApiResponse";
import { BuildErrorBoundary } from "./BuildErrorBoundary";
import { EmptyListUI } from "./EmptyListUI";
import { PageSpinner } from "./Indicator";
import { RequestLoginView } from "./RequestLoginView";
import { SomethingWentWrong } from "./SomethingWentWrong";
import { useWhenBack } from "./useWhenBack";

interface Props<T> {
  of: ApiResponse<T>;
  /** Draws the data. It may read what changes, as any observer. */
  children: (data: T) => ReactNode;
  /** Stands in for a list without anything in it. */
  empty?: ReactNode;
  /** Stands in for what can't be had. Otherwise the shopper may try again. */
  failed?: ReactNode;
  /** Keeps the place until the data is there. */
  loading?: ReactNode;
}

/** Server data in each of its states: on its way, there, empty, not to be had, or only for members. */
export const Loaded = observer(function Loaded(props: Props<unknown>) {
  const { of: response, children, empty = <EmptyListUI titleKey="k_empty" />, loading } = props;
  const { failed = <SomethingWentWrong onPress={() => response.load()} /> } = props;
  const data = useLoaded(response);
  if (response.needsMember) return <RequestLoginView />;
  if (response.status === "error") return failed;
  if (data === undefined) return loading ?? <PageSpinner />;
  if (Array.isArray(data) && data.length === 0) return empty;
  return (
    <BuildErrorBoundary failed={() => failed}>
      <Drawn data={data} draw={children} />
    </BuildErrorBoundary>
  );
}) as <T>(props: Props<T>) => ReactNode;

const Drawn = observer(function Drawn({ data, draw }: { data: unknown; draw: (data: unknown) => ReactNode }) {
  return draw(data);
});

/** Data that is loaded as soon as an observer looks at it, and again when what it is bound to has changed. */
export function useLoaded<T>(response: ApiResponse<T>): T | undefined {
  const { status, needsMember, data } = response;
  useEffect(() => {
    if (status === undefined && !needsMember) void response.get();
  }, [response, status, needsMember]);
  // Once for each that is looked at.
  useEffect(() => void response.lookAgain(), [response]);
  useWhenBack(() => response.lookAgain());
  return data;
}
