import type { Language } from "../core/Devices";
import { chooseBy, longestIn } from "./choose";
import { at, box, inLines, path, picture, write } from "./drawing";
import { icons } from "./icons";
import { confetti, ground, spark, stand } from "./scenery";
import { type Colours, colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

type Texts = Record<Language, string>;

interface Campaign {
  title: Texts;
  offer: Texts;
  products: string[];
  /** Which of the colour sets. */
  colours: number;
}

const campaigns: Record<string, Campaign> = {
  fresh: {
    title: { vi: "Tươi ngon mỗi ngày", en: "Fresh every day" },
    offer: { vi: "Rau quả giảm đến 30%", en: "Up to 30% off greens" },
    products: ["greens", "orange-1", "tomato"],
    colours: 3,
  },
  breakfast: {
    title: { vi: "Bữa sáng đủ chất", en: "A good breakfast" },
    offer: { vi: "Chỉ từ 15,000đ", en: "From 15,000đ" },
    products: ["milk-1", "cereal-2", "bread"],
    colours: 1,
  },
  cleaning: {
    title: { vi: "Nhà sạch, nhà mát", en: "A clean, cool home" },
    offer: { vi: "Mua 2 giảm 20%", en: "Buy 2, save 20%" },
    products: ["floor-cleaner", "laundry-detergent-3", "dish-soap"],
    colours: 6,
  },
  "flash-sale": {
    title: { vi: "Giờ vàng giá sốc", en: "Flash sale prices" },
    offer: { vi: "Giảm đến 50%", en: "Up to 50% off" },
    products: ["chips-1", "soda-2", "biscuits"],
    colours: 0,
  },
  "member-price": {
    title: { vi: "Giá thành viên", en: "Member prices" },
    offer: { vi: "Rẻ hơn khi có thẻ", en: "Your card saves you more" },
    products: ["rice-1", "cooking-oil", "fish-sauce"],
    colours: 7,
  },
  baby: {
    title: { vi: "Bé khỏe, mẹ vui", en: "Happy baby, happy mum" },
    offer: { vi: "Tã sữa giảm 25%", en: "25% off milk and nappies" },
    products: ["baby-formula", "diapers-3", "wet-wipes"],
    colours: 10,
  },
  drinks: {
    title: { vi: "Giải nhiệt mùa hè", en: "Cool summer drinks" },
    offer: { vi: "Mua 6 tặng 1", en: "Buy 6, get 1 free" },
    products: ["juice-1", "tea", "soda-7"],
    colours: 5,
  },
  beauty: {
    title: { vi: "Đẹp từ chăm sóc", en: "Care makes beautiful" },
    offer: { vi: "Giảm thêm 15%", en: "Another 15% off" },
    products: ["shampoo-2", "face-cream", "shower-gel"],
    colours: 9,
  },
  kitchen: {
    title: { vi: "Bếp mới, món ngon", en: "New kitchen, good food" },
    offer: { vi: "Đồ bếp từ 99,000đ", en: "Kitchenware from 99,000đ" },
    products: ["pot", "rice-cooker", "kettle"],
    colours: 11,
  },
  seafood: {
    title: { vi: "Hải sản cuối tuần", en: "Weekend seafood" },
    offer: { vi: "Đồng giá 89,000đ", en: "All for 89,000đ" },
    products: ["shrimp", "fish", "lime"],
    colours: 6,
  },
  noodles: {
    title: { vi: "Ăn liền, ngon liền", en: "Ready in minutes" },
    offer: { vi: "Thùng mì giảm 10%", en: "10% off noodles by the box" },
    products: ["noodles-2", "noodle-cup", "sausage"],
    colours: 2,
  },
  tet: {
    title: { vi: "Tết sum vầy", en: "Together for Tết" },
    offer: { vi: "Quà Tết từ 199,000đ", en: "Tết gifts from 199,000đ" },
    products: ["candy", "wine", "biscuits-4"],
    colours: 0,
  },
  delivery: {
    title: { vi: "Giao nhanh 1 giờ", en: "Delivered in 1 hour" },
    offer: { vi: "Miễn phí từ 200,000đ", en: "Free from 200,000đ" },
    products: ["water-pack", "beef", "eggs"],
    colours: 4,
  },
};

/** Banners that ask for something, with a sign in place of products. */
const calls: Record<string, { title: Texts; offer: Texts; icon: string; colours: number }> = {
  invite: {
    title: { vi: "Rủ bạn cùng chơi", en: "Play with friends" },
    offer: { vi: "Mỗi bạn mới, một lượt quà", en: "A turn for every new friend" },
    icon: "invite",
    colours: 8,
  },
  "update-profile": {
    title: { vi: "Cập nhật hồ sơ", en: "Complete your profile" },
    offer: { vi: "Nhận ngay 5,000 điểm", en: "Get 5,000 points now" },
    icon: "points",
    colours: 0,
  },
  business: {
    title: { vi: "Tài khoản doanh nghiệp", en: "Business accounts" },
    offer: { vi: "Giá sỉ, hóa đơn nhanh", en: "Wholesale, quick invoices" },
    icon: "store",
    colours: 7,
  },
  "create-card": {
    title: { vi: "Mở thẻ tích điểm", en: "Open a points card" },
    offer: { vi: "Miễn phí, chỉ 1 phút", en: "Free, in 1 minute" },
    icon: "member",
    colours: 1,
  },
  "link-card": {
    title: { vi: "Liên kết thẻ Lumo", en: "Link your Lumo card" },
    offer: { vi: "Điểm cũ về ví mới", en: "Bring your points along" },
    icon: "phone",
    colours: 4,
  },
};

export const words = (title: string, offer: string, { accent, deep }: Colours) => {
  const lines = inLines(title);
  const width = Math.min(offer.length * 23 + 70, 530);
  const top = lines.length > 1 ? 342 : 290;
  return (
    lines
      .map((words, index) =>
        write(words, 68, 218 + index * 88, 84, { anchor: "start", width: 560, weight: 800 }),
      )
      .join("") +
    box(68, top, width, 76, 38, accent) +
    write(offer, 68 + width / 2, top + 51, 38, {
      fill: deep,
      width: width - 50,
      weight: 800,
    })
  );
};

/** The campaign that a slug names. An unknown one gets some campaign in colours of its own. */
export function campaignOf(slug: string) {
  const choice = chooseBy(slug);
  const known = campaigns[longestIn(slug, Object.keys(campaigns))];
  const campaign = known ?? choice.pick(Object.values(campaigns));
  return { ...campaign, choice, colours: known ? colourSets[known.colours] : choice.pick(colourSets) };
}

/** A campaign's banner, 1200 x 500. */
export function drawBanner(slug: string, language: Language) {
  const { choice, ...campaign } = campaignOf(slug);
  const call = calls[longestIn(slug, Object.keys(calls))];
  const colours = call ? colourSets[call.colours] : campaign.colours;
  const { title, offer } = call ?? campaign;

  return picture(
    1200,
    500,
    ground(choice, colours, 1200, 500) +
      zuWordmark(70, 54, 124) +
      words(title[language], offer[language], colours) +
      (call
        ? at(
            900,
            250,
            path("M0-190a190 190 0 1 1 0 380 190 190 0 1 1 0-380z", "#fff", 'opacity=".16"') +
              at(0, 0, icons[call.icon](colours.accent), 3.4),
          ) + at(640, 0, confetti(choice, 560, 460, ["#fff", colours.accent, colours.pale], 16))
        : stand(campaign.products, 900, 410, 306, colours)) +
      spark(640, 84, 24, "#fff") +
      spark(1140, 84, 32, colours.accent) +
      spark(622, 452, 16, colours.accent),
  );
}
