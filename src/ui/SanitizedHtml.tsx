import DOMPurify from "dompurify";
import { useLayoutEffect, useRef } from "react";
import { openOutside } from "~/platform/app";
import styles from "./SanitizedHtml.module.css";

/** The part of `ServerHtml` that brings the sanitizer along. */
export function SanitizedHtml({ html, className = "" }: { html: string; className?: string }) {
  const body = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const element = body.current;
    element?.replaceChildren(sanitize(html) ?? "");
    for (const link of element?.querySelectorAll<Link>("a[href], area[href]") ?? []) {
      link.addEventListener("click", openLink);
    }
  }, [html]);
  return <div ref={body} className={`${styles.body} ${className}`} />;
}

/** Inline styles may stay: the element around them lets nothing out. A style sheet or a form would reach the app. */
function sanitize(html: string) {
  // The body of a whole document keeps its own formatting.
  const text = html.replace(/<(\/?)body\b/gi, "<$1div");
  return DOMPurify.sanitize(text, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: ["style", "form"],
    FORBID_ATTR: ["popover"],
    RETURN_DOM_FRAGMENT: true,
  });
}

type Link = HTMLAnchorElement | HTMLAreaElement;

/** A link leads out of the app, or to another place of its text. */
function openLink(this: Link, event: Event): void {
  event.preventDefault();
  const target = this.getAttribute("href") ?? "";
  if (target.startsWith("#")) document.getElementById(target.slice(1))?.scrollIntoView();
  else openOutside(this.href);
}
