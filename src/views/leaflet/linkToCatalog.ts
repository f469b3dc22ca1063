import { read } from "~/core/read";
import { text } from "~/locale/AppTranslations";
import type { Catalog } from "~/model/leaflet/Catalog";
import { CatalogProvider } from "~/provider/leaflet/CatalogProvider";
import { ListStore } from "~/provider/store/ListStore";
import { CatalogRepository } from "~/repository/leaflet/CatalogRepository";
import { AppSnackBar } from "~/ui/message/AppSnackBar";
import { navigator } from "~/ui/navigator/Navigator";
import { lookUp } from "../navigation/lookUp";
import { chooseStoreRegion } from "./chooseStoreRegion";

/** Opens a catalogue of the current store. */
export async function linkToCatalog(catalogId: string) {
  openCatalog(await findCatalog([catalogId]));
}

/** Asks for the region, and opens the first of the catalogues (ids separated by ",") that its stores have. */
export async function linkToAllCatalog(catalogIds: string) {
  const region = await chooseStoreRegion();
  if (!region) return;
  const [store] = read(ListStore).getStoreByThreeRegion(region) ?? [];
  openCatalog(store ? await findCatalog(catalogIds.split(","), store.storeID) : null);
}

/** The first catalogue of a store, or of the current one, that has one of the ids. */
function findCatalog(ids: string[], storeId?: number): Promise<Catalog | null | undefined> {
  const wanted = ids.map(id => id.trim());
  return lookUp(async () => {
    const catalogs = await (storeId === undefined
      ? read(CatalogProvider).catalogs.get()
      : CatalogRepository.getCatalogs(storeId));
    return catalogs && (catalogs.find(({ id }) => wanted.includes(`${id}`)) ?? null);
  });
}

function openCatalog(catalog: Catalog | null | undefined): void {
  if (catalog) void navigator.push("/catalog-detail-view", { catalog });
  else if (catalog === null) AppSnackBar.showFlushbar(text("Catalog not found"));
}
