/*
 * Shows the catalogues of CatalogProvider as a row of covers with names and days, or a message
 * when there are none. A tap logs the position and opens the detail page with the catalogue
 * itself, so that page doesn't have to look it up again. The head can also lead to the stall tab.
 */
import { observer } from "mobx-react-lite";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { remoteSwitches } from "~/core/remoteSwitches";
import { text, textFormat } from "~/locale/AppTranslations";
import type { Catalog } from "~/model/leaflet/Catalog";
import { ViewIndex } from "~/provider/home/ViewIndex";
import { CatalogProvider } from "~/provider/leaflet/CatalogProvider";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { CustomNetworkImage } from "~/ui/image/CustomNetworkImage";
import { Loaded } from "~/ui/Loaded";
import { navigator } from "~/ui/navigator/Navigator";
import { StripHead } from "~/ui/StripHead";
import { showTab } from "../navigation/simpleTargets";
import styles from "./CatalogSlide.module.css";

/** The printed catalogues of the store, side by side. */
export const CatalogSlide = observer(function CatalogSlide() {
  // The switch is read during rendering: while stallIsEnabled is on, the head gets no handler for
  // viewing all. Loaded is given no loading or failed content here, so those states fall to its
  // own defaults, inside the place box that surrounds it.
  return (
    <section className={styles.slide}>
      <StripHead
        title={text("k_promotion_title")}
        onViewAll={remoteSwitches.stallIsEnabled ? undefined : showStalls}
      />
      <div className={styles.place}>
        <Loaded of={read(CatalogProvider).catalogs} empty={<EmptyListUI titleKey="k_catalog_slide_empty" />}>
          {catalogs => (
            <ul className={styles.row}>
              {catalogs.map((catalog, index) => (
                <li key={catalog.id}>
                  <button type="button" className={styles.catalog} onClick={() => open(catalog, index)}>
                    <span className={styles.cover}>
                      <CustomNetworkImage image={catalog.cover} />
                    </span>
                    <b className={styles.name}>{catalog.catalogueName}</b>
                    <small className={styles.days}>
                      {textFormat("k_form_to", [catalog.dateFrom, catalog.dateTo])}
                    </small>
                  </button>
                </li>
              ))}
            </ul>
          )}
        </Loaded>
      </div>
    </section>
  );
});

const showStalls = () => showTab(ViewIndex.Stall);

/**
 * The index counts from 0 and is logged as it is. The push is not awaited, since nothing here
 * depends on the detail page being closed.
 */
function open(catalog: Catalog, index: number): void {
  appAnalytics.logCatalogHomePageBannerClick(index);
  void navigator.push("/catalog-detail-view", { catalog });
}
