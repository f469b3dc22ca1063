import { RotateCw } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import { WebPage } from "./WebPage";

/** So many characters of a host fit into the bar on a small phone with large text. */
const ROOM = 26;

/** A web page under the name of its host. */
export const WebViewRouter = observer(function WebViewRouter({ url }: { url: string }) {
  const refresh = (
    <button
      type="button"
      aria-label={text("refresh")}
      onClick={() => navigator.replace("/web-view", { url })}
    >
      <RotateCw />
    </button>
  );
  return (
    <>
      <AppBar title={hostOf(url)} actions={refresh} />
      <WebPage url={url} title={url} />
    </>
  );
});

/** Of a long one the end, where its owner's name stands: anybody may begin theirs like the chain's. */
function hostOf(url: string): string {
  const host = URL.parse(url)?.host ?? "";
  return host.length > ROOM ? `…${host.slice(1 - ROOM)}` : host;
}
