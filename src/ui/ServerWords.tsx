import { isContentHtml } from "~/core/utility";
import { ServerHtml } from "./ServerHtml";

/** A few words of the back end: with their formatting where they have any, never with their tags. */
export function ServerWords({ children, className }: { children: string; className?: string }) {
  if (isContentHtml(children)) return <ServerHtml html={children} className={className} />;
  return <p className={className}>{children}</p>;
}
