import { useState } from "react";
import { EmptyListIcon } from "~/ui/EmptyListIcon";
import { PageSpinner } from "~/ui/Indicator";
import styles from "./WebPage.module.css";

/**
 * A page of the web inside a page of the app. It may do all that a page does but take the app's place. A page of the
 * app's own origin gets another one, since it could otherwise read what the app stores.
 */
const RIGHTS =
  "allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox";

export function WebPage({ url, title }: { url: string; title: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const address = webAddress(url);
  if (!address) {
    return (
      <div className={styles.page}>
        <EmptyListIcon textKey="some_thing_wrong" />
      </div>
    );
  }
  const isForeign = address.origin !== location.origin;
  return (
    <div className={styles.page}>
      <iframe
        src={address.href}
        title={title}
        sandbox={isForeign ? `${RIGHTS} allow-same-origin` : RIGHTS}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading && <PageSpinner />}
    </div>
  );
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
