import type { ReactNode } from "react";
import { isContentHtml } from "~/core/utility";
import { ServerHtml } from "./ServerHtml";
import styles from "./ServerWords.module.css";

interface Props {
  children: ReactNode;
  className?: string;
}

/** Words that may be the back end's: with their formatting where they have any, never with their tags. */
export function ServerWords({ children, className }: Props) {
  if (!children) return null;
  if (typeof children === "string" && isContentHtml(children)) {
    return <ServerHtml className={className} html={children} />;
  }
  return <div className={[styles.words, className].join(" ")}>{children}</div>;
}
