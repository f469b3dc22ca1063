/*
 * Lists the catalogues and the regions they are meant for, from which `leafletRoutes` picks those
 * of a store. A store in region 4 gets 11, 16 and 12.
 */
import type { Language } from "../core/Devices";
import type { Store } from "../store/stores";

/** A printed catalogue of offers, with as many pages. */
interface Catalog {
  id: number;
  name: Record<Language, string>;
  /**
   * Counts the cover, so 1 would be a cover alone.
   */
  pages: number;
  regions: Store["region"][];
}

/**
 * No region is in two of these groups, so a store gets one regional catalogue at most. A new
 * region has to join a group to get any.
 */
const north: Store["region"][] = [1, 4, 6];
const centre: Store["region"][] = [2];
const south: Store["region"][] = [3, 5, 7];

export const catalogs: Catalog[] = [
  {
    id: 11,
    name: { vi: "Giá tốt tuần này", en: "Best weekly prices" },
    pages: 4,
    regions: [...north, ...centre, ...south],
  },
  {
    id: 16,
    name: { vi: "Bếp nhà mùa lễ", en: "The festive kitchen" },
    pages: 5,
    regions: [...north, ...centre, ...south],
  },
  { id: 12, name: { vi: "Ưu đãi miền Bắc", en: "Offers in the North" }, pages: 3, regions: north },
  { id: 13, name: { vi: "Ưu đãi miền Trung", en: "Offers in the Centre" }, pages: 3, regions: centre },
  { id: 15, name: { vi: "Ưu đãi miền Nam", en: "Offers in the South" }, pages: 3, regions: south },
];
