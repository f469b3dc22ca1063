/** What pops up over the home page, in this order, each as often as `repeat` says. */
export const promotions = [
  {
    id: 1,
    name: "1005_001",
    picture: "banner/weekend",
    title: { vi: "", en: "" },
    description: { vi: "Đi chợ cuối tuần", en: "Weekend shopping" },
    visit: { vi: "", en: "" },
    action: "linktoecmcategory",
    value: "0",
    repeat: 1,
  },
  {
    id: 2,
    name: "1005_002",
    picture: "game/wheel",
    title: { vi: "Vòng quay may mắn", en: "Wheel of fortune" },
    description: {
      vi: "Mỗi ngày một lượt quay, trúng phiếu mua hàng đến 500,000đ.",
      en: "One turn a day, and vouchers of up to 500,000đ to win.",
    },
    visit: { vi: "CHƠI NGAY", en: "PLAY NOW" },
    action: "linkToGame",
    value: "7",
    repeat: 2,
  },
];
