import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { ApiResponse } from "~/core/ApiResponse";
import { ConnectivityService } from "~/core/ConnectivityService";
import { http, PATIENCE } from "~/core/http";
import { read } from "~/core/read";
import { connection } from "~/platform/network";
import { DisconnectView } from "~/ui/DisconnectView";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { PageSpinner } from "~/ui/Indicator";
import { Loaded } from "~/ui/Loaded";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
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
  /** Takes what the page tells the app, and from where. Only one that the back end has named may: it keeps its origin. */
  onMessage?: (message: unknown, origin: string) => void;
  onLoad?: () => void;
  /** Stands beside each offer to try again. */
  otherWay?: ReactNode;
}

/** A page of the web inside a page of the app. One that has loaded outlasts a gap in the connection. */
export const WebPage = observer(function WebPage(props: Props) {
  const { isOffline } = read(ConnectivityService);
  const [hasLoaded, setLoaded] = useState(false);
  const address = webAddress(props.url);
  const load = () => {
    setLoaded(true);
    props.onLoad?.();
  };
  return (
    <div className={styles.page}>
      {!address && <EmptyListIcon textKey="some_thing_wrong" />}
      {address && (hasLoaded || !isOffline) && (
        <Site {...props} address={address} hasLoaded={hasLoaded} onLoad={load} />
      )}
      {address && isOffline && <DisconnectView />}
    </div>
  );
});

interface SiteProps extends Props {
  address: URL;
  hasLoaded: boolean;
  onLoad: () => void;
}

/** The page itself, once its server answers: the browser's own words for one that doesn't show the whole address. */
const Site = observer(function Site(props: SiteProps) {
  const { address, title, hasLoaded, onMessage, onLoad, otherWay } = props;
  const { isOffline } = read(ConnectivityService);
  const [server] = useState(() => new ApiResponse(() => http.reach(address)));
  const [attempt, setAttempt] = useState(0);
  const frame = useRef<HTMLIFrameElement>(null);
  const take = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onMessage?.(data, origin);
  });
  const load = async () => {
    // Where the connection has gone meanwhile, it is the browser's own words that have loaded.
    if ((await connection()) !== "none") onLoad();
  };
  // Who uses a page has enough of it: nothing may come between them and its buttons.
  const noteUse = () => {
    const { current } = frame;
    const isUsed = current && document.activeElement === current;
    // Of what comes from elsewhere the app sees nothing; of a page that hasn't begun to come, that it is blank.
    if (isUsed && !hasLoaded && current.contentDocument?.URL !== "about:blank") void load();
  };
  const leave = useEffectEvent(noteUse);
  useEffect(() => {
    const listen = (event: MessageEvent) => take(event);
    const blur = () => leave();
    addEventListener("message", listen);
    addEventListener("blur", blur);
    return () => {
      removeEventListener("message", listen);
      removeEventListener("blur", blur);
    };
  }, []);
  const keepsOrigin = onMessage || address.origin !== location.origin;
  return (
    <Loaded of={server} failed={<Retry onPress={() => server.load()} otherWay={otherWay} />}>
      {() => (
        <>
          <iframe
            key={attempt}
            ref={frame}
            src={address.href}
            title={title}
            sandbox={keepsOrigin ? `${RIGHTS} allow-same-origin` : RIGHTS}
            hidden={isOffline}
            onLoad={load}
          />
          {!hasLoaded && (
            <Loading key={-1 - attempt} onLate={noteUse}>
              <Retry onPress={() => setAttempt(attempt + 1)} otherWay={otherWay} />
            </Loading>
          )}
        </>
      )}
    </Loaded>
  );
});

function Retry({ onPress, otherWay }: { onPress: () => void; otherWay?: ReactNode }) {
  return (
    <div className={styles.retry}>
      <SomethingWentWrong onPress={onPress} />
      {otherWay}
    </div>
  );
}

/** Lies over a page until all of it is there. What has come of it can be used; one that takes long gets its children. */
function Loading({ onLate, children }: { onLate: () => void; children: ReactNode }) {
  const [isLate, setLate] = useState(false);
  const tell = useEffectEvent(() => {
    setLate(true);
    onLate();
  });
  useEffect(() => {
    const timer = setTimeout(() => tell(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return <div className={styles.loading}>{isLate ? children : <PageSpinner />}</div>;
}

/** Only what lies on the web may be opened. */
function webAddress(text: string): URL | undefined {
  try {
    const address = new URL(text);
    return /^https?:$/.test(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
