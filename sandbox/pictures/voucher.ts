/*
 * Draws vouchers whose content is read from the slug. Two fixed slugs lead to the welcome gift and
 * its button; any other slug is searched for a sum, a sign and a product, and what it lacks is
 * picked or left out. The language changes the words, while the layout stays the same.
 */
import type { Language } from "../core/Devices";
import { chooseBy, longestIn } from "./choose";
import { at, box, circle, d, line, path, picture, write } from "./drawing";
import { icons } from "./icons";
import { drawProductBody, productDrawings } from "./product/products";
import { spark } from "./scenery";
import { colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

/** What a voucher takes off, read from its slug: "50000d" is 50,000đ, "10pc" is 10 percent. */
function worthOf(slug: string) {
  // The sum has to be a whole part between hyphens or at an end: "fruit-50000d" gives 50000 and
  // "d", but "x10pc" doesn't match. Without a match the empty array leaves both undefined, and so
  // is the result.
  const [, amount, unit] = /(?:^|-)(\d+)(d|pc)(?:-|$)/.exec(slug) ?? [];
  // The fixed locale puts commas between thousands in both languages.
  return amount && (unit === "d" ? `${Number(amount).toLocaleString("en-US")}đ` : `${amount}%`);
}

const welcome = (isEnglish: boolean) =>
  picture(
    600,
    260,
    path(
      "M28 10H400a20 20 0 0 0 40 0h132q18 0 18 18v204q0 18-18 18H440a20 20 0 0 0-40 0H28q-18 0-18-18V28q0-18 18-18z",
      "#fff",
    ) +
      line("M420 46v168", "#fbc4c6", 4, 'stroke-dasharray="4 14"') +
      write(isEnglish ? "A welcome gift" : "Quà chào bạn mới", 206, 78, 32, { fill: "#4b3b45", width: 350 }) +
      write("50,000đ", 206, 158, 78, { fill: "#ed1c24", width: 360 }) +
      write(isEnglish ? "on your first order from 200,000đ" : "cho đơn đầu tiên từ 200,000đ", 206, 208, 22, {
        fill: "#787d84",
        width: 350,
      }) +
      at(506, 130, icons.gift("#ed1c24"), 1.35),
  );

/**
 * The darker box lies 8 lower than the yellow one and shows below it as the button's edge.
 */
const welcomeButton = (isEnglish: boolean) =>
  picture(
    600,
    130,
    box(10, 16, 580, 104, 52, "#c98a00") +
      box(10, 8, 580, 104, 52, "#ffd34d") +
      box(10, 8, 580, 104, 52, "url(#flat)") +
      write(isEnglish ? "Save your gift" : "Lưu quà ngay", 300, 76, 44, { fill: "#b01219" }),
  );

export function drawVoucher(slug: string, language: Language) {
  const isEnglish = language === "en";
  // The fixed slugs are compared whole and answered before anything is picked.
  if (slug === "welcome") return welcome(isEnglish);
  if (slug === "welcome-button") return welcomeButton(isEnglish);

  const choice = chooseBy(slug);
  const { main, deep, pale, accent } = choice.pick(colourSets);
  const worth = worthOf(slug);
  const sign = longestIn(slug, Object.keys(icons));
  // A pick is made only when the slug names no sign, so there is an icon in either case.
  const icon = icons[sign ?? choice.pick(["gift", "voucher", "delivery"])];
  const isProduct = Boolean(longestIn(slug, productDrawings));
  // Both forms are centred near (150, 150), so they can fill the ticket alone or, scaled by 0.46
  // and moved, stand centred at x = 150 above the sum.
  const content = isProduct
    ? at(78, 80, drawProductBody(slug), 0.36)
    : circle(150, 150, 54, pale) + at(150, 150, icon(main), 0.86);
  /** What it is for stands above the sum, and is smaller then. */
  const top =
    isProduct || sign
      ? at(81, 50, content, 0.46)
      : write(isEnglish ? "Save" : "Giảm", 150, 136, 30, { fill: deep });
  // The ticket reaches from y = 84 to 216, with a notch in each side between 132 and 168. The same
  // path is used twice, first 8 lower as a shadow.
  const ticket = d`M40 84h220a14 14 0 0 1 14 14v34a18 18 0 0 0 0 36v34a14 14 0 0 1-14 14H40a14 14 0 0 1-14-14v-34a18 18 0 0 0 0-36V98a14 14 0 0 1 14-14z`;
  return picture(
    300,
    300,
    box(0, 0, 300, 300, 0, main) +
      circle(262, 30, 90, deep, 'opacity=".4"') +
      circle(20, 280, 80, deep, 'opacity=".4"') +
      at(0, 0, path(ticket, deep, 'opacity=".4" transform="translate(0 8)"') + path(ticket, "#fff")) +
      (worth ? top + write(worth, 150, 194, 48, { fill: main, width: 178 }) : content) +
      zuWordmark(112, 30, 76) +
      spark(48, 56, 12, accent) +
      spark(254, 250, 14, accent) +
      box(110, 244, 80, 10, 5, accent),
  );
}
