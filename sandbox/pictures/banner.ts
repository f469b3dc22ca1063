import { chooseBy, longestIn } from "./choose";
import { at, box, inLines, path, picture, write } from "./drawing";
import { icons } from "./icons";
import { confetti, ground, spark, stand } from "./scenery";
import { type Colours, colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

interface Campaign {
  title: string;
  offer: string;
  products: string[];
  /** Which of the colour sets; any when left out. */
  colours?: number;
}

const campaigns: Record<string, Campaign> = {
  fresh: {
    title: "Tươi ngon mỗi ngày",
    offer: "Rau quả giảm đến 30%",
    products: ["greens", "orange-1", "tomato"],
    colours: 3,
  },
  breakfast: {
    title: "Bữa sáng đủ chất",
    offer: "Chỉ từ 15,000đ",
    products: ["milk-1", "cereal-2", "bread"],
    colours: 1,
  },
  cleaning: {
    title: "Nhà sạch, nhà mát",
    offer: "Mua 2 giảm 20%",
    products: ["floor-cleaner", "laundry-detergent-3", "dish-soap"],
    colours: 6,
  },
  "flash-sale": {
    title: "Giờ vàng giá sốc",
    offer: "Giảm đến 50%",
    products: ["chips-1", "soda-2", "biscuits"],
    colours: 0,
  },
  "member-price": {
    title: "Giá thành viên",
    offer: "Rẻ hơn khi có thẻ",
    products: ["rice-1", "cooking-oil", "fish-sauce"],
    colours: 7,
  },
  baby: {
    title: "Bé khỏe, mẹ vui",
    offer: "Tã sữa giảm 25%",
    products: ["baby-formula", "diapers-3", "wet-wipes"],
    colours: 10,
  },
  drinks: {
    title: "Giải nhiệt mùa hè",
    offer: "Mua 6 tặng 1",
    products: ["juice-1", "tea", "soda-7"],
    colours: 5,
  },
  beauty: {
    title: "Đẹp từ chăm sóc",
    offer: "Giảm thêm 15%",
    products: ["shampoo-2", "face-cream", "shower-gel"],
    colours: 9,
  },
  kitchen: {
    title: "Bếp mới, món ngon",
    offer: "Đồ bếp từ 99,000đ",
    products: ["pot", "rice-cooker", "kettle"],
    colours: 11,
  },
  seafood: {
    title: "Hải sản cuối tuần",
    offer: "Đồng giá 89,000đ",
    products: ["shrimp", "fish", "lime"],
    colours: 6,
  },
  noodles: {
    title: "Ăn liền, ngon liền",
    offer: "Thùng mì giảm 10%",
    products: ["noodles-2", "noodle-cup", "sausage"],
    colours: 2,
  },
  tet: {
    title: "Tết sum vầy",
    offer: "Quà Tết từ 199,000đ",
    products: ["candy", "wine", "biscuits-4"],
    colours: 0,
  },
  delivery: {
    title: "Giao nhanh 1 giờ",
    offer: "Miễn phí từ 200,000đ",
    products: ["water-pack", "beef", "eggs"],
    colours: 4,
  },
};

/** Banners that ask for something, with a sign in place of products. */
const calls: Record<string, { title: string; offer: string; icon: string; colours: number }> = {
  invite: { title: "Rủ bạn cùng chơi", offer: "Mỗi bạn mới, một lượt quà", icon: "invite", colours: 8 },
  "update-profile": { title: "Cập nhật hồ sơ", offer: "Nhận ngay 5,000 điểm", icon: "points", colours: 0 },
  business: { title: "Tài khoản doanh nghiệp", offer: "Giá sỉ, hóa đơn nhanh", icon: "store", colours: 7 },
  "create-card": { title: "Mở thẻ tích điểm", offer: "Miễn phí, chỉ 1 phút", icon: "member", colours: 1 },
  "link-card": { title: "Liên kết thẻ Lumo", offer: "Điểm cũ về ví mới", icon: "phone", colours: 4 },
};

const words = (title: string, offer: string, { accent, deep }: Colours) => {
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

/** A campaign's banner, 1200 x 500. An unknown slug shows some campaign in colours of its own. */
export function drawBanner(slug: string) {
  const choice = chooseBy(slug);
  const call = calls[longestIn(slug, Object.keys(calls))];
  const name = longestIn(slug, Object.keys(campaigns));
  const campaign = campaigns[name] ?? choice.pick(Object.values(campaigns));
  const known = call?.colours ?? (name && campaign.colours);
  const colours = typeof known === "number" ? colourSets[known] : choice.pick(colourSets);
  const { title, offer } = call ?? campaign;

  return picture(
    1200,
    500,
    ground(choice, colours, 1200, 500) +
      zuWordmark(70, 54, 124) +
      words(title, offer, colours) +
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
