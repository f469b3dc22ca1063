/*
 * Lets the shopper leaf through a catalogue's pages and reports how far they get. The pager and
 * the two arrow buttons share turnTo, which moves the current page and logs the step. The foot
 * offers the online shop or a phone call, depending on the current store.
 */
import { ChevronLeft, ChevronRight } from "lucide-react";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { appAnalytics } from "~/core/analytics/AppAnalytics";
import { read } from "~/core/read";
import { text, textFormat } from "~/locale/AppTranslations";
import type { Catalog } from "~/model/leaflet/Catalog";
import { ListStore } from "~/provider/store/ListStore";
import { AppBar } from "~/ui/AppBar";
import { PrimaryButton } from "~/ui/button/PrimaryButton";
import { EmptyListUI } from "~/ui/EmptyListUI";
import { ZoomableImage } from "~/ui/image/ZoomableImage";
import { PageFoot } from "~/ui/PageFoot";
import { Pager } from "~/ui/Pager";
import styles from "./CatalogDetailView.module.css";
import { callToOrder, shopOnline } from "./orderFromCatalog";

/** A printed catalogue to leaf through, and the way to buy what is in it. */
export const CatalogDetailView = observer(function CatalogDetailView({ catalog }: { catalog: Catalog }) {
  const { catalogueName, dateFrom, dateTo, pages } = catalog;
  const [current, setCurrent] = useState(0);
  // A ref, since it must last between renders but has no part in what is drawn.
  const isRead = useRef(false);
  // 0 with a single page and -1 with none; both count as read at once.
  const last = pages.length - 1;

  // Reports "finish" at most once while the page is mounted, however often the last page is
  // reached.
  const noteThatRead = () => {
    if (!isRead.current) appAnalytics.logCatalog("finish", catalog);
    isRead.current = true;
  };
  useEffect(() => {
    appAnalytics.logCatalog("start", catalog);
    // With one page or none there is no turn to make, so turnTo would never report the end.
    if (last < 1) noteThatRead();
  }, []);
  // Pages count from 0. Of three pages, turning to 1 logs "read" each time, backwards too, while
  // turning to 2 logs "finish" the first time and then nothing.
  const turnTo = (page: number) => {
    setCurrent(page);
    if (page < last) appAnalytics.logCatalog("read", catalog);
    else noteThatRead();
  };

  // The arrows are drawn only where there is a page to turn to, so they never pass turnTo an index
  // outside the list. Without pages, current is 0 and last is -1, which hides both. The labels add
  // 1 to the index.
  return (
    <>
      <AppBar title={catalogueName} />
      <p className={styles.facts}>
        {textFormat("k_form_to", [dateFrom, dateTo])}
        {pages.length > 0 && <b>{textFormat("k_page_index_max", [current + 1, pages.length])}</b>}
      </p>
      <div className={styles.pages}>
        {pages.length > 0 ? (
          <Pager index={current} onSelect={turnTo}>
            {pages.map((page, i) => (
              <ZoomableImage
                key={i}
                image={page}
                alt={textFormat("k_page_index_max", [i + 1, pages.length])}
              />
            ))}
          </Pager>
        ) : (
          <EmptyListUI titleKey="k_catalog_without_pages" />
        )}
        {current > 0 && (
          <button
            type="button"
            className={styles.previous}
            aria-label={text("pdf_previous")}
            onClick={() => turnTo(current - 1)}
          >
            <ChevronLeft />
          </button>
        )}
        {current < last && (
          <button
            type="button"
            className={styles.next}
            aria-label={text("pdf_next")}
            onClick={() => turnTo(current + 1)}
          >
            <ChevronRight />
          </button>
        )}
      </div>
      <PageFoot>
        {read(ListStore).enableOrderOnline() ? (
          <PrimaryButton onPress={() => shopOnline(catalog)}>{text("e_shopping_now_button")}</PrimaryButton>
        ) : (
          <PrimaryButton onPress={() => callToOrder(catalog)}>{text("e_call_to_order")}</PrimaryButton>
        )}
      </PageFoot>
    </>
  );
});
