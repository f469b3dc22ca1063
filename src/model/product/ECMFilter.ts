/** Which products a list shows. An empty one shows those of all categories. */
export interface ECMFilter {
  category?: number;
  filterBy?: "promotion" | "best_seller";
  search?: string;
  /** Only what comes within the hour. */
  hourDelivery?: boolean;
}
