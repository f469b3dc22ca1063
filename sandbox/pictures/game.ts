/*
 * Composes wide banners: words on the left, a large toy on the right. The slug selects an entry of
 * one table, which holds the texts, an index into the colour sets and a function that draws the
 * toy. Toys are made around 0, 0 and know nothing of the banner, which moves and scales them. The
 * words are measured while they are written, so the letters must be loaded before a banner is
 * drawn.
 */
import type { Language } from "../core/Devices";
import { chooseBy, longestIn } from "./choose";
import { at, circle, inLines, line, path, picture, write } from "./drawing";
import { icons } from "./icons";
import { confetti, ground } from "./scenery";
import { type Colours, colourSets } from "./vendorBrands";
import { zuWordmark } from "./wordmark";

/**
 * The wedge reaches 63 to each side at a height of 152, which is 22.5 degrees either way, so eight
 * turns of 45 close the circle. Colours and signs both repeat every four wedges; the sign on the
 * main colour is white because one in the main colour would vanish there. The pointer comes last,
 * to lie over the rim.
 */
const wheel = ({ main, accent, pale }: Colours) =>
  circle(0, 0, 178, "#fff") +
  Array.from({ length: 8 }, (_, i) =>
    at(
      0,
      0,
      path("M0 0L-63-152A165 165 0 0 1 63-152z", [main, "#fff", accent, pale][i % 4]) +
        at(
          0,
          -112,
          icons[["gift", "voucher", "points", "flash-sale"][i % 4]](i % 4 === 0 ? "#fff" : main),
          0.5,
        ),
      1,
      i * 45,
    ),
  ).join("") +
  circle(0, 0, 165, "none", 'stroke="#ffd34d" stroke-width="14"') +
  circle(0, 0, 32, "#fff") +
  circle(0, 0, 22, main) +
  path("M-20-196h40L0-148z", "#2b2320");

/**
 * Each crown is drawn twice, first in green and then with the "ball" gradient, which works only
 * inside a picture that defines it.
 */
const giftTree = ({ accent }: Colours) =>
  path("M-16 60h32l10 120h-52z", "#8a5a34") +
  [
    [-80, 10, 70],
    [80, 10, 70],
    [0, -70, 92],
    [-40, 40, 60],
    [50, 40, 60],
  ]
    .map(([x, y, r]) => circle(x, y, r, "#4c9f38") + circle(x, y, r, "url(#ball)"))
    .join("") +
  [
    [-90, 20],
    [-30, -80],
    [40, -30],
    [92, 30],
    [-10, 40],
  ]
    .map(([x, y], i) => at(x, y, icons.gift(i % 2 ? "#fff" : accent), 0.6))
    .join("");

/**
 * Rows mix numbers and strings, hence the `+x` and the template around the colour. The fourth
 * piece is white, set off from the grid and turned by 12 degrees, as if not yet in place.
 */
const puzzle = ({ main, accent, pale }: Colours) =>
  [
    [-90, -90, main],
    [10, -90, accent],
    [-90, 10, pale],
    [30, 34, "#fff"],
  ]
    .map(([x, y, colour], i) =>
      at(
        +x,
        +y,
        path("M0 0h34q-8-22 11-22t11 22h34v34q22-8 22 11t-22 11v34H0V56q22 8 22-11T0 34z", `${colour}`) +
          path("M0 0h34q-8-22 11-22t11 22h34v34q22-8 22 11t-22 11v34H0V56q22 8 22-11T0 34z", "url(#flat)"),
        1.2,
        i === 3 ? 12 : 0,
      ),
    )
    .join("");

const emptyBox = () =>
  path("M-110-20h220v130q0 14-14 14H-96q-14 0-14-14z", "#e8c9a6") +
  path("M-110-20l-46 44h120l40-44zM110-20l46 44H36L-4-20z", "#f3dbbd") +
  path("M-110-20l30-34H80l30 34z", "#b98f67") +
  line("M-40 62q8-10 16 0M24 62q8-10 16 0M-10 92q10-8 20 0", "#7b5638", 7);

type Texts = Record<Language, string>;

/**
 * `colours` is a position in `colourSets`, so reordering that list recolours the banners.
 */
const games: Record<
  string,
  { title: Texts; line: Texts; colours: number; toy: (colours: Colours) => string }
> = {
  wheel: {
    title: { vi: "Vòng quay may mắn", en: "Wheel of fortune" },
    line: { vi: "Quay là có quà", en: "Every turn wins" },
    colours: 8,
    toy: wheel,
  },
  shake: {
    title: { vi: "Lắc cây nhận quà", en: "Shake the gift tree" },
    line: { vi: "Mỗi ngày 3 lượt", en: "3 turns a day" },
    colours: 5,
    toy: giftTree,
  },
  puzzle: {
    title: { vi: "Ghép hình săn điểm", en: "Puzzle for points" },
    line: { vi: "Đến 10,000 điểm", en: "Up to 10,000 points" },
    colours: 6,
    toy: puzzle,
  },
  invite: {
    title: { vi: "Rủ bạn cùng chơi", en: "Play with friends" },
    line: { vi: "Thêm bạn, thêm quà", en: "More friends, more gifts" },
    colours: 0,
    toy: ({ accent }) => at(0, 0, icons.invite(accent), 3.4),
  },
  "out-of-gifts": {
    title: { vi: "Quà đã hết rồi", en: "All gifts are gone" },
    line: { vi: "Hẹn lượt sau nhé", en: "See you next time" },
    colours: 12,
    toy: emptyBox,
  },
};

/** The banner of a game, 1200 x 500. */
export function drawGame(slug: string, language: Language) {
  const choice = chooseBy(slug);
  // Only three games can stand in for an unknown slug; "invite" and "out-of-gifts" must be named.
  const game =
    games[longestIn(slug, Object.keys(games))] ?? choice.pick([games.wheel, games.shake, games.puzzle]);
  const colours = colourSets[game.colours];
  // Title lines stand at 222 and, if there is a second, 310, which leaves 386 free for the line
  // below. Text is held to 560 wide from 68, so it ends by 630, left of the toy.
  return picture(
    1200,
    500,
    ground(choice, colours, 1200, 500) +
      at(640, 0, confetti(choice, 560, 460, [colours.accent, colours.pale, "#fff"], 18)) +
      zuWordmark(70, 54, 124) +
      inLines(game.title[language])
        .map((words, index) => write(words, 68, 222 + index * 88, 82, { anchor: "start", width: 560 }))
        .join("") +
      write(game.line[language], 70, 386, 44, { anchor: "start", fill: colours.accent, width: 560 }) +
      at(900, 256, game.toy(colours), 1.12),
  );
}
