/*
 * Draws the wide banners and holds the texts, products and colours of the campaigns. draw() finds
 * the campaign by slug, lets an entry of calls override its texts and colours, and lays everything
 * out for a height of 500 before centring it. campaignOf() and words() also serve the home page's
 * strip and tiles, so a change to them shows there too. The choice that campaignOf() returns has a
 * state that moves with each pick, so the order of the calls that use it is part of how a picture
 * looks.
 */
import type { Language } from "../core/Devices";
import { chooseBy, longestIn } from "./choose";
import { at, box, inLines, path, picture, write } from "./drawing";
import { icons } from "./icons";
import { widthOf } from "./letters";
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

/**
 * A key is found when it stands between hyphens in the slug, and the longest one wins:
 * "tet-flash-sale" gets "flash-sale", not "tet". The colours are an index into colourSets, so
 * reordering that list recolours the banners. A new entry here can also change which campaign an
 * unknown slug gets, because the pick depends on the length of the list.
 */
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
  weekend: {
    title: { vi: "Đi chợ cuối tuần", en: "Weekend shopping" },
    offer: { vi: "Thịt, trứng giảm 15%", en: "15% off meat and eggs" },
    products: ["eggs", "beef", "greens"],
    colours: 4,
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
  // The makers' own, in the colours of their logos
  "co-lanh": {
    title: { vi: "Sữa lành mỗi sáng", en: "Good milk every day" },
    offer: { vi: "Mua 4 tặng 1", en: "Buy 4, get 1 free" },
    products: ["yogurt-co-lanh", "milk-sua-tuoi-co-lanh", "cheese-co-lanh"],
    colours: 5,
  },
  "bep-may": {
    title: { vi: "Bếp nhà thơm lừng", en: "Good home cooking" },
    offer: { vi: "Gia vị từ 14,500đ", en: "Sauces from 14,500đ" },
    products: ["soy-sauce-bep-may", "noodle-cup-bep-may", "chili-sauce-bep-may"],
    colours: 3,
  },
  "may-hong": {
    title: { vi: "Mềm mại như mây", en: "Soft as a cloud" },
    offer: { vi: "Giấy, khăn giảm 15%", en: "15% off paper goods" },
    products: ["tissues-may-hong", "toilet-paper-may-hong", "wet-wipes-may-hong"],
    colours: 9,
  },
  "song-trang": {
    title: { vi: "Thức dậy cùng cà phê", en: "Wake up to good coffee" },
    offer: { vi: "Mua 2 gói giảm 10%", en: "10% off two packs" },
    products: ["tea-song-trang", "coffee-song-trang", "juice-song-trang"],
    colours: 0,
  },
  "nha-soc": {
    title: { vi: "Nhấm nháp cả ngày", en: "Something to nibble" },
    offer: { vi: "Hạt, kẹo từ 36,000đ", en: "Nuts and sweets from 36,000đ" },
    products: ["candy-nha-soc", "nuts-nha-soc", "biscuits-nha-soc"],
    colours: 13,
  },
  lumisoa: {
    title: { vi: "Rạng rỡ nụ cười", en: "A smile that shines" },
    offer: { vi: "Chăm sóc từ 29,000đ", en: "Care from 29,000đ" },
    products: ["shower-gel-lumisoa", "toothpaste-lumisoa", "shampoo-lumisoa"],
    colours: 4,
  },
  "oi-gion": {
    title: { vi: "Giòn tan từng miếng", en: "Crisp to the last bite" },
    offer: { vi: "3 gói chỉ 55,000đ", en: "3 bags for 55,000đ" },
    products: ["biscuits-oi-gion", "chips-oi-gion", "frozen-food-oi-gion"],
    colours: 7,
  },
  tekomua: {
    title: { vi: "Nhà mát, bếp nhanh", en: "Cool home, quick kitchen" },
    offer: { vi: "Giảm đến 20%", en: "Up to 20% off" },
    products: ["kettle-tekomua", "fan-tekomua", "lamp-tekomua"],
    colours: 11,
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

/**
 * The title's lines have their baselines at 218 and 306, with the offer in a rounded box below.
 * There is room for two lines: a third would have its baseline at 394, inside the box.
 */
export const words = (title: string, offer: string, { accent, deep }: Colours) => {
  const lines = inLines(title);
  // The offer's width at size 40, plus 68 for the ends: a widthOf() of 10 gives 468. From 11.55 on
  // the box stays at 530, and the offer has to do with the 480 that are left inside.
  const width = Math.min(widthOf(offer) * 40 + 68, 530);
  // Below a second line the box moves down from 290 to 342, which leaves 36 between that line's
  // baseline and the box.
  const top = lines.length > 1 ? 342 : 290;
  return (
    lines
      .map((words, index) => write(words, 68, 218 + index * 88, 84, { anchor: "start", width: 560 }))
      .join("") +
    box(68, top, width, 76, 38, accent) +
    write(offer, 68 + width / 2, top + 52, 40, {
      fill: deep,
      width: width - 50,
    })
  );
};

/** The campaign that a slug names. An unknown one gets some campaign in colours of its own. */
export function campaignOf(slug: string) {
  const choice = chooseBy(slug);
  // Without a match longestIn() gives undefined, no campaign is found under that, and the fallback
  // below takes over.
  const known = campaigns[longestIn(slug, Object.keys(campaigns))];
  // A known campaign takes nothing from the choice here. An unknown slug uses up two picks, first
  // the campaign and then the colours; swapping them would give such slugs another look.
  const campaign = known ?? choice.pick(Object.values(campaigns));
  // The set of colours replaces the index that the spread brings along. The choice is handed on so
  // that the caller continues its sequence; a new chooseBy(slug) would start again with the same
  // numbers.
  return { ...campaign, choice, colours: known ? colourSets[known.colours] : choice.pick(colourSets) };
}

/** A campaign's banner, 1200 x 500. */
export const drawBanner = (slug: string, language: Language) => draw(slug, language, 500);

/** The same for the page of a campaign or a stall, which has a higher place for it. */
export const drawLanding = (slug: string, language: Language) => draw(slug, language, 562);

/**
 * The height only changes the ground and the shift of what lies on it. Both kinds of banner share
 * one layout.
 */
function draw(slug: string, language: Language, height: number) {
  const { choice, ...campaign } = campaignOf(slug);
  // A call goes before a campaign: "baby-invite" gets the words, colours and sign of "invite", and
  // no products. campaignOf() has to run for it all the same, as the choice comes from there.
  const call = calls[longestIn(slug, Object.keys(calls))];
  const colours = call ? colourSets[call.colours] : campaign.colours;
  const { title, offer } = call ?? campaign;
  // Built before the ground, so confetti() gets the choice first. Drawing the ground earlier could
  // change both for the same slug. What is joined later lies on top, so the sparks come last.
  const drawn =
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
    spark(1140, 84, 32, colours.accent);
  // Centres the layout of 500 in the picture: a banner moves by 0, a landing picture of 562 by 31.
  // The ground isn't moved, as it has to fill the whole height.
  return picture(1200, height, ground(choice, colours, 1200, height) + at(0, (height - 500) / 2, drawn));
}
