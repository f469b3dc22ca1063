/**
 * Lists the kinds of business a member can register as, worded in Vietnamese and English;
 * registration accepts only one of these values and stores it on the member.
 */
export const businessTypes = [
  {
    value: "restaurant",
    name: { vi: "Nhà hàng, quán ăn", en: "Restaurant" },
    description: { vi: "Quán ăn, quán cà phê, khách sạn", en: "Restaurants, cafés, hotels" },
  },
  {
    value: "grocery",
    name: { vi: "Cửa hàng tạp hóa", en: "Grocery" },
    description: { vi: "Bán lẻ cho khu dân cư", en: "Retail for the neighbourhood" },
  },
  {
    value: "office",
    name: { vi: "Văn phòng, công ty", en: "Office" },
    description: { vi: "Mua cho nhân viên và khách hàng", en: "Purchases for staff and customers" },
  },
];
