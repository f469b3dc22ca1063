/*
 * Puts the server's HTML into a Preview, and draws nothing, not even the title, when html is
 * empty.
 */
import { text } from "~/locale/AppTranslations";
import { ServerHtml } from "~/ui/ServerHtml";
import { Preview } from "./Preview";

export function ProductDescription({ html }: { html: string }) {
  if (!html) return null;
  return (
    <Preview title={text("product_description_title")}>
      <ServerHtml html={html} />
    </Preview>
  );
}
