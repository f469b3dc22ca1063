import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { Catalog } from "~/model/leaflet/Catalog";
import { ListStore } from "~/provider/store/ListStore";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";
import { behindLoading } from "~/ui/dialog/behindLoading";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { chooseStoreRegion } from "./RegionDialog";

/** Opens a catalogue of the current store. */
export async function linkToCatalog(catalogId: string) {
  openCatalog(await findCatalog([catalogId]));
}

/** Asks for the region, and opens the first of the catalogues (ids separated by ",") that its stores have. */
export async function linkToAllCatalog(catalogIds: string) {
  const region = await chooseStoreRegion();
  if (!region) return;
  const [store] = read(ListStore).getStoreByThreeRegion(region) ?? [];
  openCatalog(store && (await findCatalog(catalogIds.split(","), store.storeID)));
}

/** The first catalogue of a store, or of the current one, that has one of the ids. */
async function findCatalog(ids: string[], storeId?: number): Promise<Catalog | undefined> {
  const wanted = ids.map(id => id.trim());
  const catalogs = await behindLoading(() => CatalogRepository.getCatalogs(storeId));
  return catalogs?.find(({ id }) => wanted.includes(`${id}`));
}

function openCatalog(catalog: Catalog | undefined): void {
  if (catalog) void navigator.push("/catalog-detail-view", { catalog });
  else AppSnackBar.showFlushbar(text("Catalog not found"));
}
