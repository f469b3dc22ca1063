/*
 * Draws groceries as SVG markup, one function for each kind of product. drawProductBody finds the
 * kind in a slug and calls its function with a Look, which supplies the brand, colours, title and
 * random choices. A function either passes these to a package helper along with a small picture,
 * or joins its own shapes. Joined strings paint in order, so later pieces cover earlier ones.
 * photograph then scales the result about x 200 and y 352, so a drawing's foot belongs at y 352.
 * The shared pictures at the top are built around their own origin, so that they can be placed and
 * scaled anywhere.
 */
import { at, circle, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { bag, bottle, can, carton, jar, type Look, packet, turned } from "./packages";
import { chili, tomato } from "./vegetables";

/**
 * The front wall comes last because it has to cover the near rim. Its upper edge runs from -72 to
 * 72, the same width as the white ellipse, and dips to y 10 in the middle. The soup reaches down
 * to y 9, so a deeper soup ellipse would be cut off by the wall.
 */
const bowl = (soup: string) =>
  ellipse(0, -8, 72, 22, "#fff") +
  ellipse(0, -8, 62, 17, soup) +
  line("M-48-10q12-10 24 0t24 0 24 0M-40-2q12-10 24 0t24 0 24 0M-30-16q12-8 24 0t24 0", "#ffe39a", 5) +
  ellipse(26, -12, 14, 8, "#fff") +
  circle(26, -12, 5, "#f7a11b") +
  path("M-34-18l20-6 4 8-20 6z", "#c4532f") +
  path("M-72-8q72 36 144 0-6 48-46 56h-52q-40-8-46-56z", "#d8232a") +
  line("M-52 16q52 18 104 0", "#ffd34d", 4);

/**
 * Each grain is painted twice, first white and then with the "flat" paint as shading, which must
 * be defined in the finished SVG. The turn i * 37 runs from 0 to 333, and no two grains end up
 * parallel, even though an ellipse looks the same after a half turn.
 */
const grains = [
  [-50, 6],
  [-34, -8],
  [-18, 6],
  [0, -10],
  [16, 6],
  [34, -8],
  [50, 6],
  [-40, 20],
  [-8, 20],
  [26, 20],
]
  .map(([x, y], i) =>
    at(x, y, ellipse(0, 0, 10, 4.5, "#fff") + ellipse(0, 0, 10, 4.5, "url(#flat)"), 1, i * 37),
  )
  .join("");
/**
 * The four points follow the curve of the stem, with a pair of kernels at each. rotate without a
 * centre turns around the pair's origin, not the kernel's middle, so it also moves the kernel: the
 * left one goes from (-11, -6) to about (-4.6, -11.7).
 */
const riceEar =
  line("M0 50Q-4-10 30-46", "#c99a2e", 4) +
  [
    [2, 10],
    [6, -8],
    [14, -24],
    [26, -40],
  ]
    .map(([x, y]) =>
      at(
        x,
        y,
        ellipse(-11, -6, 11, 5, "#e9b93a", 'transform="rotate(40)"') +
          ellipse(12, -2, 11, 5, "#e9b93a", 'transform="rotate(-30)"'),
      ),
    )
    .join("");
/**
 * Spans x -54 to 62 around its origin. The tin places it at x 278 with scale 0.55, so it covers
 * about 248 to 312 and stays within the label, which ends at 320.
 */
const fishMark =
  solid("M-54 0C-34-26 18-28 44-4L62-20v40L44 4C18 28-34 26-54 0z", "#7fb0c4", "flat") +
  circle(-34, -4, 4, "#fff") +
  line("M-18-14q8 14 0 28", "#fff", 3);
/**
 * Three rows at y 0, 14 and -14, each 112 wide and centred on 0. The t segments mirror the
 * previous control point, which makes the humps alternate up and down.
 */
const noodles = line(
  "M-56 0q14-18 28 0t28 0 28 0 28 0M-56 14q14-18 28 0t28 0 28 0 28 0M-56-14q14-18 28 0t28 0 28 0 28 0",
  "#f2c14e",
  7,
);

/**
 * The keys are the words looked for in a slug, and they join productDrawings by themselves. Some
 * contain others: "rice-noodles" holds both "rice" and "noodles", which is why the lookup goes
 * through longestIn. A low drawing also needs its size in the low table of products.ts, under the
 * same key; otherwise it is framed as 330 x 290.
 */
export const pantry: Record<string, (look: Look) => string> = {
  // look.name compares the titles in their slug spelling, so "gao-lut-2kg" in a slug gives "Gạo
  // lứt 2kg"; without a match one is picked. The ear is joined after the grains to lie on top of
  // them.
  rice: look =>
    bag(look, {
      title: look.name(["Gạo thơm 5kg", "Gạo tẻ 5kg", "Gạo nếp 2kg", "Gạo lứt 2kg"]),
      picture: look.choice.pick([riceEar, grains + riceEar]),
      fill: look.choice.pick(["#fffaf0", look.pale]),
    }),
  // The height varies from about 199.5 to 231, while the low table frames every packet of this
  // kind as 238 x 226.
  noodles: look =>
    packet(look, {
      title: look.name(["Mì tôm chua cay", "Mì bò hầm", "Phở gà", "Hủ tiếu", "Mì xào khô"]),
      width: 240,
      height: 210 * look.choice.between(0.95, 1.1),
      picture: bowl(look.choice.pick(["#f28a2e", "#e2572b", "#e9c46a"])),
    }),
  "noodle-cup": look =>
    floorShadow(210) +
    solid(
      "M112 132h176l-24 210q-2 10-12 10H148q-10 0-12-10z",
      look.main,
      "round",
      path("M122 230q78 40 156 0l-14 112q-2 10-12 10H148q-10 0-12-10z", look.pale) +
        write(look.brand, 200, 186, 34, { width: 130 }) +
        write("Mì ly", 200, 214, 20, { fill: look.accent }) +
        at(200, 290, bowl("#f28a2e"), 0.62),
    ) +
    ellipse(200, 132, 94, 15, "#fff") +
    ellipse(200, 130, 86, 11, look.pale) +
    path("M286 126l22 6-18 8z", look.main),
  "rice-noodles": look =>
    packet(look, {
      title: look.name(["Bún khô", "Miến dong", "Bánh phở", "Nui"]),
      width: 190,
      fill: look.main,
      picture: noodles,
    }),
  "fish-sauce": look =>
    bottle(look, {
      title: look.name(["Nước mắm cá cơm", "Nước mắm nhĩ", "Nước mắm 40 độ đạm"]),
      fill: look.choice.pick(["#9c3f12", "#b35a1a", "#7d2d10"]),
      cap: look.accent,
      neck: 17,
      width: 92,
      height: 308,
      paper: look.choice.pick(["#d8232a", "#f2b20c", "#1e7fd0"]),
    }),
  "soy-sauce": look =>
    bottle(look, {
      title: look.name(["Nước tương", "Xì dầu", "Dầu hào"]),
      fill: "#2c1610",
      cap: look.main,
      neck: 18,
      width: 88,
      height: 286,
      paper: look.pale,
      ink: look.deep,
    }),
  "chili-sauce": look => {
    // Two of the three entries are true, which weights the choice towards chili. This one flag
    // keeps the cap, bottle colour, label and vegetable in agreement, so they must not be picked
    // separately.
    const hot = look.choice.pick([true, true, false]);
    return (
      floorShadow(150) +
      solid("M190 48h20l6 38h-32z", hot ? "#3f8a2e" : "#fff") +
      solid(
        turned([
          [24, 86],
          [30, 104],
          [48, 150],
          [46, 352],
        ]),
        hot ? "#d6281f" : "#b81c1c",
        "round",
        path("M150 190h100v110H150z", look.pale) +
          write(look.brand, 200, 216, 22, { width: 84, fill: look.deep }) +
          write(hot ? "Tương ớt" : "Tương cà", 200, 236, 15, { width: 84, fill: look.deep }) +
          at(200, 268, hot ? chili() : tomato(), 0.5),
      )
    );
  },
  "cooking-oil": look =>
    floorShadow(190) +
    solid(
      turned([
        [20, 78],
        [21, 100],
        [62, 150],
        [62, 352],
      ]),
      "#f4c430",
      "round",
      path("M138 210h124v108H138z", look.main) +
        write(look.brand, 200, 254, 30, { width: 108 }) +
        write(look.name(["Dầu đậu nành", "Dầu hướng dương", "Dầu mè"]), 200, 284, 17, { width: 108 }),
    ) +
    solid("M174 58q0-8 8-8h36q8 0 8 8v26h-52z", look.main) +
    line("M252 168q26 20 8 52", "#d99f14", 10, 'opacity=".7"'),
  // The size here goes with the entry [182, 240] in the low table; change both together, or the
  // framing no longer fits.
  sugar: look =>
    bag(look, {
      title: look.name(["Đường tinh luyện", "Đường vàng", "Bột mì", "Bột chiên giòn"]),
      width: 180,
      height: 240,
      fill: "#fff",
      picture: grains,
    }),
  // The heap's outline is written twice, white below and shading above, so an edit to one path has
  // to be made in the other as well.
  salt: look =>
    packet(look, {
      title: look.name(["Muối biển", "Muối tiêu", "Muối hồng"]),
      width: 170,
      height: 220,
      picture:
        path("M-50 30L-10-20 6-4 20-18 54 30z", "#fff") +
        path("M-50 30L-10-20 6-4 20-18 54 30z", "url(#flat)"),
    }),
  seasoning: look =>
    packet(look, {
      title: look.name(["Hạt nêm thịt thăn", "Bột ngọt", "Hạt nêm nấm", "Bột canh"]),
      width: 200,
      height: 270,
      picture: bowl("#e9c46a"),
    }),
  "canned-fish": look =>
    floorShadow(290) +
    solid(
      "M80 232q0-20 120-20t120 20v90q0 30-120 30T80 322z",
      "#c8ccd2",
      "round",
      path("M80 246q120 30 240 0v68q-120 32-240 0z", look.main) +
        write(look.brand, 170, 290, 28, { width: 130 }) +
        write(look.name(["Cá nục sốt cà", "Cá ngừ ngâm dầu", "Thịt hộp"]), 170, 314, 15, {
          width: 130,
        }) +
        at(278, 294, fishMark, 0.55),
    ) +
    ellipse(200, 232, 120, 20, "#e3e6ea") +
    ellipse(200, 231, 106, 15, "#bcc2c9") +
    ellipse(200, 230, 22, 6, "#e9ecef"),
  "canned-food": look =>
    can(look, {
      title: look.name(["Bắp ngọt", "Đậu đỏ", "Nấm hộp", "Vải ngâm"]),
      width: 146,
      height: 190,
    }),
  // The low table gives 196 x 242, so the scale is 290 / 242, about 1.2, before its random factor.
  // At a factor of 1 the jar becomes 290 high and its floor lies at 205 + 145 = 350.
  jam: look =>
    jar(look, {
      title: look.name(["Mứt dâu", "Mứt cam", "Mật ong", "Bơ đậu phộng"]),
      content: look.choice.pick(["#c2262f", "#f0931e", "#d9941a", "#b0713a"]),
    }),
  "baby-formula": look =>
    floorShadow(200) +
    solid(
      turned([
        [76, 116],
        [76, 352],
      ]),
      look.choice.pick(["#d9b45a", "#cfd4da", "#fff"]),
      "round",
      path("M124 150q76 22 152 0v150q-76 22-152 0z", look.main) +
        write(look.brand, 200, 206, 36, { width: 128 }) +
        write("Sữa bột cho bé", 200, 232, 17, { width: 128 }) +
        circle(200, 274, 25, "#ffdcc2") +
        circle(191, 272, 3, "#4b3b45") +
        circle(209, 272, 3, "#4b3b45") +
        line("M193 282q7 6 14 0M200 250q-4 6 3 8", "#4b3b45", 2.4),
    ) +
    solid("M120 96q0-12 12-12h136q12 0 12 12v22H120z", look.deep),
  // The rings have no fill: radius 9 with a stroke of 6 leaves a hole of radius 6 inside an outer
  // radius of 12. The bowl's front is joined after them to cover the near rim and the lower edge
  // of the front rings.
  cereal: look =>
    carton(look, {
      title: look.name(["Ngũ cốc", "Yến mạch", "Ngũ cốc mật ong"]),
      width: 172,
      height: 250,
      picture:
        ellipse(0, 6, 64, 20, "#fff") +
        [
          [-36, 0],
          [-14, -6],
          [10, -4],
          [34, 0],
          [-24, 10],
          [2, 8],
          [24, 10],
        ]
          .map(([x, y]) => circle(x, y, 9, "none", 'stroke="#e09a2c" stroke-width="6"'))
          .join("") +
        path("M-64 8q64 30 128 0-6 40-40 46h-48q-34-6-40-46z", "#fff"),
    }),
};
