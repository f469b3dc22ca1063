/**
 * Holds the banners as plain data, which `homeRoutes` sends in this order. Their ids are their
 * places in the list, so moving an entry changes its id. `position` also picks the folder of the
 * picture there: 20 reads from "landing", 1 and 80 from "banner".
 */
interface Banner {
  /** Where it stands: in the head of the home, in its middle, or at the checkout. */
  position: 1 | 20 | 80;
  /**
   * A file name without its folder.
   */
  picture: string;
  /**
   * Sent as it stands, whatever the language.
   */
  name: string;
  action: string;
  value: string;
  /**
   * Goes out as "0" when left out.
   */
  extra?: string;
}

/** The banners of a week. */
export const banners: Banner[] = [
  {
    position: 1,
    picture: "fresh",
    name: "Tươi ngon mỗi ngày",
    action: "linktocampaign",
    value: "21",
    extra: "12",
  },
  { position: 1, picture: "flash-sale", name: "Giờ vàng", action: "linktoflashsaledetail", value: "41" },
  { position: 1, picture: "member-price", name: "Giá thành viên", action: "linktoecmcategory", value: "0" },
  { position: 1, picture: "invite", name: "Rủ bạn cùng chơi", action: "linktoinvitefriend", value: "0" },
  { position: 20, picture: "noodles", name: "Ăn liền, ngon liền", action: "linktoecmcategory", value: "32" },
  {
    position: 20,
    picture: "kitchen",
    name: "Bếp mới, món ngon",
    action: "linktocampaign",
    value: "22",
    extra: "12",
  },
  { position: 80, picture: "delivery", name: "Giao nhanh 1 giờ", action: "linktoquickecomhome", value: "0" },
  {
    position: 80,
    picture: "seafood",
    name: "Hải sản cuối tuần",
    action: "linktocampaign",
    value: "21",
    extra: "12",
  },
];
