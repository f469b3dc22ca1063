/**
 * Holds the shortcuts as plain data, which `homeRoutes` sends in this order. The place in the list
 * becomes the id, the priority and the tracking id, so an entry put in the middle shifts the
 * numbers of those after it. Both languages are sent side by side, and none is chosen on the way.
 */
interface Shortcut {
  vi: string;
  en: string;
  /**
   * A file name in "/pictures/shortcut/". The hours of the flash sale use "flash-sale" as their
   * icon too.
   */
  picture: string;
  action: string;
  /**
   * Its form depends on the action: the name of a scene, one id, or several as in "12, 13, 15".
   * Ids have to match the other modules: "41" is `FLASH_SALE`, and "7" is the activity in
   * `gameRoutes`.
   */
  value: string;
  /**
   * Goes out as "0" when left out.
   */
  extra?: string;
}

/** The round shortcuts of the home tab, and the action that each one sets off. */
export const shortcuts: Shortcut[] = [
  { vi: "Ưu đãi", en: "Vouchers", picture: "voucher", action: "linktoscene", value: "list_voucher" },
  { vi: "Giờ vàng", en: "Flash sale", picture: "flash-sale", action: "linktoflashsaledetail", value: "41" },
  { vi: "Giao 1 giờ", en: "1-hour delivery", picture: "delivery", action: "linktoquickecomhome", value: "0" },
  { vi: "Cẩm nang", en: "Catalogue", picture: "leaflet", action: "linktoallcatalog", value: "12, 13, 15" },
  { vi: "Tươi ngon", en: "Fresh", picture: "fresh", action: "linktocampaign", value: "21", extra: "12" },
  { vi: "Cỏ Lành", en: "Cỏ Lành", picture: "milk", action: "linktostalldetail", value: "1" },
  { vi: "Món ngon", en: "Recipes", picture: "news", action: "linktonewsfeed", value: "102" },
  { vi: "Danh mục", en: "Categories", picture: "category", action: "linktoecmcategory", value: "0" },
  { vi: "Kiểm tra giá", en: "Price check", picture: "check-price", action: "linktocheckprice", value: "0" },
  { vi: "Thẻ thành viên", en: "My card", picture: "card", action: "linktoscene", value: "lumo" },
  { vi: "Đơn hàng", en: "Orders", picture: "order", action: "linktopurchasehistory", value: "0" },
  { vi: "Trò chơi", en: "Games", picture: "game", action: "linktogame", value: "7" },
  { vi: "Hóa đơn", en: "Receipts", picture: "receipt", action: "linktoscene", value: "receipts" },
  { vi: "Thông báo", en: "Inbox", picture: "notification", action: "linktonotiview", value: "0" },
  {
    vi: "Yêu thích",
    en: "Favourites",
    picture: "favourite",
    action: "linktoscene",
    value: "favorite-product",
  },
  { vi: "Cửa hàng", en: "My store", picture: "store", action: "linktoscene", value: "my-store" },
];
