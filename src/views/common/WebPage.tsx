import { observer } from "mobx-react-lite";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ConnectivityService } from "~/core/ConnectivityService";
import { read } from "~/core/read";
import { DisconnectView } from "~/ui/DisconnectView";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { PageSpinner } from "~/ui/Indicator";
import styles from "./WebPage.module.css";

/**
 * What a page of the web may do: all that a page does but take the app's place. A page of the app's own origin gets
 * another one, since it could otherwise read what the app stores.
 */
const RIGHTS =
  "allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox";

interface Props {
  url: string;
  title: string;
  /** Takes what the page tells the app. Only one that the back end has named may: it keeps its own origin. */
  onMessage?: (message: unknown) => void;
  onLoad?: () => void;
}

/** A page of the web inside a page of the app. One that has loaded outlasts a gap in the connection. */
export const WebPage = observer(function WebPage({ url, title, onMessage, onLoad }: Props) {
  const { isOffline } = read(ConnectivityService);
  const [hasLoaded, setLoaded] = useState(false);
  const frame = useRef<HTMLIFrameElement>(null);
  const take = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => take(event);
    addEventListener("message", listen);
    return () => removeEventListener("message", listen);
  }, []);
  const address = webAddress(url);
  if (!address) {
    return (
      <div className={styles.page}>
        <EmptyListIcon textKey="some_thing_wrong" />
      </div>
    );
  }
  const keepsOrigin = onMessage || address.origin !== location.origin;
  return (
    <div className={styles.page}>
      {(hasLoaded || !isOffline) && (
        <iframe
          ref={frame}
          src={address.href}
          title={title}
          sandbox={keepsOrigin ? `${RIGHTS} allow-same-origin` : RIGHTS}
          hidden={isOffline}
          onLoad={() => {
            setLoaded(true);
            onLoad?.();
          }}
        />
      )}
      {isOffline ? <DisconnectView /> : !hasLoaded && <PageSpinner />}
    </div>
  );
});

/** Only what lies on the web may be opened. */
function webAddress(text: string): URL | undefined {
  try {
    const address = new URL(text);
    return /^https?:$/.test(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
