/*
 * Turns a fixed list of campaigns into the cards of the inbox, in one language. A campaign holds
 * its texts in both languages and its age in hours; describeCards picks the texts, builds the
 * card's elements and works out its time from the current one. Nothing is stored here, so clicks
 * and deletions are left to cardRoutes.
 */
import type { Card, CardAction, CardElement } from "../../src/platform/engagementCards";
import type { Language } from "../core/Devices";

type Texts = Record<Language, string>;

/**
 * A card before it is put into a language and given an id and a time. The template is picked from
 * the app's own Card type, so a change there shows up here as a type error.
 */
interface Campaign extends Pick<Card, "template"> {
  category: "Promotion" | "Voucher" | "Game";
  backgroundColor?: string;
  image: string;
  header: Texts;
  message: Texts;
  /**
   * Used twice: for a tap on the card and, where there is one, for its button.
   */
  action: CardAction;
  /** What the card's button says; without one there is only the card to tap. */
  button?: Texts;
  isPinned?: boolean;
  isClicked?: boolean;
  /**
   * Relative, so that a card keeps its age whenever the list is asked for.
   */
  hoursAgo: number;
}

/** What the chain's marketing has sent to the inbox. */
const campaigns: Campaign[] = [
  {
    category: "Voucher",
    template: "basic",
    backgroundColor: "#FFF4E5",
    image: "/pictures/voucher/50000d",
    header: { vi: "Phiếu giảm 50,000đ", en: "50,000đ voucher" },
    message: {
      vi: "Dành cho đơn hàng online từ <b>300,000đ</b>. Lưu phiếu và dùng trước Chủ nhật.",
      en: "For online orders from <b>300,000đ</b>. Save it and use it before Sunday.",
    },
    action: { type: "linktoscene", value: "list_voucher" },
    button: { vi: "Lưu phiếu", en: "Save" },
    isPinned: true,
    hoursAgo: 50,
  },
  {
    category: "Promotion",
    template: "illustration",
    image: "/pictures/banner/fresh",
    header: { vi: "Tuần lễ rau quả tươi", en: "Fresh fruit and vegetable week" },
    message: {
      vi: "Rau quả trong ngày giảm đến <b>30%</b>, tại cửa hàng và khi đặt online.",
      en: "Today's fruit and vegetables with up to <b>30%</b> off, in store and online.",
    },
    action: { type: "linktoecmcategory", value: "" },
    button: { vi: "Mua ngay", en: "Shop now" },
    hoursAgo: 3,
  },
  {
    category: "Game",
    template: "basic",
    image: "/pictures/shortcut/game",
    header: { vi: "Còn một lượt quay", en: "One turn left" },
    message: {
      vi: "Vòng quay may mắn hôm nay có phiếu mua hàng đến 500,000đ.",
      en: "Today's wheel of fortune holds vouchers of up to 500,000đ.",
    },
    action: { type: "linktogame", value: "7" },
    button: { vi: "Quay ngay", en: "Spin" },
    hoursAgo: 26,
  },
  {
    category: "Promotion",
    template: "basic",
    image: "/pictures/shortcut/store",
    header: { vi: "Mở cửa đến 22:30", en: "Open until 22:30" },
    message: {
      vi: "Từ nay đến Tết, các cửa hàng đóng cửa muộn hơn. Xem cửa hàng gần Quý khách.",
      en: "Stores close later until the New Year. See the one nearest to you.",
    },
    action: { type: "linktoscene", value: "choose-store" },
    isClicked: true,
    hoursAgo: 120,
  },
];

export function describeCards(language: Language): Card[] {
  // Whole hours, so that a card's time stays the same for requests within one hour.
  const hour = Math.floor(Date.now() / 3_600_000);
  return campaigns.map(({ header, message, image, action, button, backgroundColor, ...campaign }, i) => {
    // The element ids are fixed by their part in the card and repeat from card to card.
    const elements: CardElement[] = [
      { id: 1, kind: "text", content: `<b>${header[language]}</b>`, actions: [] },
      { id: 2, kind: "text", content: `<p>${message[language]}</p>`, actions: [] },
      { id: 3, kind: "image", content: image, actions: [] },
    ];
    if (button) elements.push({ id: 4, kind: "button", content: button[language], actions: [action] });
    // The id is the place in the list, so the first is card-1 in both languages; cardRoutes
    // remembers cards by it. The time is in seconds: at hour 480,000 a card 3 hours old gets
    // 479,997 * 3600 = 1,727,989,200.
    return {
      id: `card-${i + 1}`,
      category: campaign.category,
      template: campaign.template,
      containers: [{ backgroundColor, elements, actions: [action] }],
      isClicked: campaign.isClicked ?? false,
      isPinned: campaign.isPinned ?? false,
      updatedAt: (hour - campaign.hoursAgo) * 3600,
    };
  });
}
