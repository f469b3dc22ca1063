/*
 * Shows the collections of the fast delivery as a row of tiles under a title from the app info.
 * The tiles come from the provider, but the words on their buttons are put in here by position. A
 * tap is logged and then follows the link that the tile itself carries.
 */
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { GlobalConfig } from "~/core/GlobalConfig";
import { read } from "~/core/read";
import type { HighLightMessage } from "~/model/campaign/HighLightMessage";
import { titleOf } from "~/model/start/appInfoParts";
import { QuickEcommerceProvider } from "~/provider/quick-commerce/QuickEcommerceProvider";
import { Loaded } from "~/ui/Loaded";
import { StripHead } from "~/ui/StripHead";
import { TileRow, TileRowPlace } from "../home/campaign/TileRow";
import { ProcessNavigation } from "../navigation/ProcessNavigation";
import styles from "./QuickEcommerce.module.css";

/** The collections of the fast delivery. */
export function QuickCollections() {
  return (
    <Loaded
      of={read(QuickEcommerceProvider).collectionBanner}
      loading={<TileRowPlace />}
      empty={null}
      failed={null}
    >
      {collections => {
        // Without the app info the tiles still appear, with an empty title and empty calls.
        const { appInfo } = GlobalConfig;
        return (
          <section className={styles.section}>
            <StripHead title={appInfo ? titleOf(appInfo.qeCollectionBanner) : ""} />
            <TileRow
              tiles={collections.map((tile, index) => ({ ...tile, ctaName: callOf(index) }))}
              onTap={open}
            />
          </section>
        );
      }}
    </Loaded>
  );
}

/** The second and the third have calls of their own. */
function callOf(index: number): string {
  const { appInfo } = GlobalConfig;
  if (!appInfo) return "";
  const { qeCollectionCTA_1, qeCollectionCTA_2, qeCollectionCTA_3 } = appInfo;
  // Index 1 takes the second call and index 2 the third. Index 3 finds nothing in the array and
  // falls back to the first, as does a call that is null or undefined.
  return titleOf([qeCollectionCTA_1, qeCollectionCTA_2, qeCollectionCTA_3][index] ?? qeCollectionCTA_1);
}

function open({ id, title, linkto, value, extraValue }: HighLightMessage): void {
  appAnalytics.logNewEventSystem("027", "click_collection_item_qe", "quick_ecommerce", { id, name: title });
  void ProcessNavigation.onHandleAction(linkto, value, { extraValue });
}
