/** The round shortcuts of the home tab, and the action that each one sets off. */
export const shortcuts = [
  { vi: "Ưu đãi", en: "Vouchers", picture: "voucher", action: "linktoscene", value: "list_voucher" },
  { vi: "Danh mục", en: "Categories", picture: "category", action: "linktoecmcategory", value: "0" },
  { vi: "Kiểm tra giá", en: "Check price", picture: "check-price", action: "linktocheckprice", value: "0" },
  { vi: "Thẻ thành viên", en: "My card", picture: "card", action: "linktoscene", value: "lumo" },
  { vi: "Đơn hàng", en: "Orders", picture: "order", action: "linktopurchasehistory", value: "0" },
  { vi: "Trò chơi", en: "Games", picture: "game", action: "linktogame", value: "7" },
  { vi: "Hóa đơn", en: "Receipts", picture: "receipt", action: "linktoscene", value: "receipts" },
  { vi: "Thông báo", en: "News", picture: "notification", action: "linktonotiview", value: "0" },
  {
    vi: "Yêu thích",
    en: "Favourites",
    picture: "favourite",
    action: "linktoscene",
    value: "favorite-product",
  },
  { vi: "Cửa hàng", en: "My store", picture: "store", action: "linktoscene", value: "my-store" },
];
