import { lazy, Suspense } from "react";

interface Props {
  html: string;
  /** Styles the text and, by the names of the elements, what is in it: `.terms h2 { … }`. */
  className?: string;
}

const SanitizedHtml = lazy(async () => ({ default: (await import("./SanitizedHtml")).SanitizedHtml }));

/** HTML of the back end, with its formatting but without anything that runs or leaves its place. */
export function ServerHtml(props: Props) {
  return (
    <Suspense>
      <SanitizedHtml {...props} />
    </Suspense>
  );
}
