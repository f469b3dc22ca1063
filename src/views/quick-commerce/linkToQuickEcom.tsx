import { openMissingPage } from "../MissingPage";

/** Opens the fast delivery's own shop, where the shopper is near enough for it. */
export async function linkToQuickEcomHome() {
  openMissingPage("/quick_ecommerce");
}

export async function linkToQuickEcomCate(_categoryId: string) {
  openMissingPage("/quick_ecommerce_cate_detail");
}

export async function linkToQuickEcomStall(_stallId: string) {
  openMissingPage("/qe_stall_detail_view");
}
