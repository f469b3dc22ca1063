/*
 * Frames a page whose content belongs to the member's card. Without a card it shows NotLoginView
 * and nothing else; with one it hands the response to Loaded, along with the views for loading,
 * failure and emptiness. While the phone is offline, the notice of that takes the place of both
 * the spinner and the error.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { ApiResponse } from "~/core/ApiResponse";
import { ConnectivityService } from "~/core/ConnectivityService";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import { DisconnectView } from "~/ui/DisconnectView";
import { Indicator } from "~/ui/Indicator";
import { Loaded } from "~/ui/Loaded";
import { ScrollView } from "~/ui/list/ScrollView";
import { NotLoginView } from "~/ui/NotLoginView";
import { SomethingWentWrong } from "~/ui/SomethingWentWrong";
import styles from "./CardData.module.css";

interface Props<T> {
  of: ApiResponse<T>;
  onRefresh: () => Promise<unknown>;
  empty: ReactNode;
  /** Stands above it in every state. */
  head?: ReactNode;
  /**
   * A translation key, not the text itself. Left out, it is the one for receipts.
   */
  loadingKey?: string;
  /** Whether the member has the card that it takes. The tills know them by the one in their purse. */
  hasCard?: boolean;
  children: (data: T) => ReactNode;
}

/** What belongs to a member's card. Without one there is nothing to show. */
export const CardData = observer(function CardData(props: Props<unknown>) {
  const { of: response, onRefresh, empty, head, loadingKey = "receipt_loading", children } = props;
  // A value from the caller wins, even false. Otherwise the purse decides, and a card id of mere
  // spaces counts as none.
  const { hasCard = Boolean(GlobalConfig.userInfoLoyalty?.physicalCardId?.trim()) } = props;
  const connectivity = read(ConnectivityService);
  if (!hasCard) return <NotLoginView />;
  // False while online, so that each || below falls through to the error or the spinner.
  const offline = connectivity.isOffline && <DisconnectView />;
  return (
    <ScrollView className={styles.page} onRefresh={onRefresh}>
      {head}
      <Loaded
        of={response}
        empty={empty}
        failed={offline || <SomethingWentWrong onPress={onRefresh} />}
        loading={offline || <BuildReceiptLoading textKey={loadingKey} />}
      >
        {children}
      </Loaded>
    </ScrollView>
  );
}) as <T>(props: Props<T>) => ReactNode;

const BuildReceiptLoading = observer(function BuildReceiptLoading({ textKey }: { textKey: string }) {
  return (
    <div className={styles.loading}>
      <Indicator />
      <p>{text(textKey)}</p>
    </div>
  );
});
