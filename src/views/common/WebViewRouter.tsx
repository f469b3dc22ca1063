import { RotateCw } from "lucide-react";
import { observer } from "mobx-react-lite";
import { text } from "~/locale/AppTranslations";
import { AppBar } from "~/ui/AppBar";
import { navigator } from "~/ui/navigator/Navigator";
import { WebPage } from "./WebPage";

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
      <AppBar title={URL.parse(url)?.host ?? ""} actions={refresh} />
      <WebPage url={url} title={url} />
    </>
  );
});
