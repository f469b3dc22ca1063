/*
 * Draws snacks, sweets, baked goods and chilled food as SVG markup strings. As with the pantry,
 * drawProductBody calls the function for the kind with a Look, and photograph scales what it
 * returns, taking y 352 as the floor. Simple packages go through packet or carton with a picture;
 * the others are composed here from shapes, where the order of joining is the order of painting.
 * Pieces used more than once are drawn around an origin of their own and set in place with at,
 * whose last two arguments are scale and turn.
 */
import { at, box, circle, d, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { apple, kiwi, orange, strawberry } from "./fruit";
import { carton, type Look, packet } from "./packages";

/** Snacks, sweets, bread, and what stands in the cooled shelf. */

const chips = [
  [-40, 4, -20],
  [0, -10, 16],
  [38, 6, -8],
  [-16, 22, 30],
  [24, 24, -30],
]
  .map(([x, y, turn]) =>
    at(
      x,
      y,
      solid("M-26 4C-22-18 20-20 27-2 20 18-18 22-26 4z", "#f4c04a", "flat") +
        line("M-14 4q12-8 26-4", "#d9982a", 2),
      1,
      turn,
    ),
  )
  .join("");
/**
 * The disc is made of two half arcs, since SVG draws nothing for a single arc that ends where it
 * starts. It is 60 wide and 56 high around its origin, and the chips have to stay inside that.
 */
const cookie =
  solid("M30 0a30 28 0 1 1-60 0 30 28 0 1 1 60 0z", "#d99a52", "ball") +
  [
    [-12, -8],
    [8, -12],
    [14, 6],
    [-6, 10],
    [-18, 4],
  ]
    .map(([x, y]) => circle(x, y, 4, "#5d3318"))
    .join("");
/**
 * The middle cookie comes last and overlaps the other two. Together they span x -64 to 64, which
 * the biscuit carton's scale of 0.8 reduces to about 102.
 */
const cookies = at(-34, 8, cookie) + at(34, 8, cookie) + at(0, -4, cookie);
/**
 * The third number of each entry is the nut's turn around its own middle. The scale of 1 is
 * written out only because the turn comes after it.
 */
const nuts = [
  [-44, 6, 20],
  [-14, -8, -30],
  [18, 4, 40],
  [46, -4, -10],
  [-26, 24, 70],
  [8, 26, 0],
]
  .map(([x, y, turn]) =>
    at(
      x,
      y,
      solid("M-20 0C-16-14 14-14 20 0 14 12-16 12-20 0z", "#b8743a", "flat") +
        line("M-14 0h26", "#8a4f20", 2),
      1,
      turn,
    ),
  )
  .join("");

/**
 * products.ts spreads these entries after the pantry's into one "food" record, so a key used in
 * both would silently replace the pantry's drawing.
 */
export const treats: Record<string, (look: Look) => string> = {
  chips: look =>
    packet(look, {
      title: look.name(["Khoai tây chiên", "Vị rong biển", "Vị phô mai", "Bánh phồng tôm"]),
      width: 226,
      height: 296,
      picture: chips,
    }),
  nuts: look =>
    packet(look, {
      title: look.name(["Hạt điều rang muối", "Đậu phộng da cá", "Hạnh nhân"]),
      width: 200,
      height: 260,
      picture: nuts,
    }),
  // The 276 in the low table is the width plus the depth, 220 + 56. The scale is therefore 330 /
  // 276, about 1.2 before its random factor, and the floor rises to about 321 to centre the low
  // box.
  biscuits: look =>
    carton(look, {
      title: look.name(["Bánh quy bơ", "Bánh xốp kem", "Bánh trứng"]),
      width: 220,
      height: 170,
      depth: 56,
      picture: at(0, 4, cookies, 0.8),
    }),
  // The bar is built around (0, 0) and placed as a whole, so the text tilts with the wrapper. The
  // foil's twelve teeth of 12 units add up to the wrapper's width of 144. Foil is joined after the
  // wrapper to hide its lower edge at y 76, and the bare chocolate follows from y 78.
  chocolate: look =>
    floorShadow(220) +
    at(
      200,
      210,
      solid(
        "M-66-120H66q6 0 6 6v190H-72v-190q0-6 6-6z",
        look.choice.pick(["#5d2f1a", "#7a1f2b", "#2c3a6b"]),
        "flat",
        write(look.brand, 0, -60, 34, {
          width: 120,
          fill: look.accent,
        }) + write("Sô cô la", 0, -32, 20, { width: 110 }),
      ) +
        path("M-72 70l12-8 12 8 12-8 12 8 12-8 12 8 12-8 12 8 12-8 12 8 12-8 12 8v58H-72z", "#d5d9de") +
        solid("M-60 78H60v58q0 4-4 4H-56q-4 0-4-4z", "#5a2e17", "flat") +
        line("M-20 80v58M20 80v58M-58 108H58", "#3a1a0b", 4),
      1,
      -6,
    ),
  candy: look => {
    // The wrapper's ends start at x -22 and 22, just inside the body's radius of 24, so the body
    // painted over them hides the joins.
    const sweet = (colour: string) =>
      path("M-22 0l-24-14 4 14-4 14zM22 0l24-14-4 14 4 14z", colour) +
      solid("M24 0a24 19 0 1 1-48 0 24 19 0 1 1 48 0z", colour, "ball") +
      line("M-10-14q8 14 0 28M6-16q8 16 0 32", "#fff", 4, 'opacity=".7"');
    return packet(look, {
      title: look.name(["Kẹo trái cây", "Kẹo dừa", "Kẹo sữa", "Kẹo bạc hà"]),
      width: 210,
      height: 250,
      picture:
        at(-30, -4, sweet("#e0527e"), 0.9, -14) +
        at(34, 4, sweet("#4c9f38"), 0.9, 12) +
        at(-6, 30, sweet("#f2b20c"), 0.9, 4),
    });
  },
  bread: look => {
    // Chooses between a wrapped sandwich loaf and two unwrapped loaves. Neither branch calls
    // look.name, so a variety in the slug has no effect here.
    const loaf = look.choice.pick([true, false]);
    // The two loaves lie at y 206 and 264. Their turns of -16 and 6 each vary by up to 5, so they
    // never become parallel: the first stays between -21 and -11, the second between 1 and 11.
    if (!loaf)
      return (
        floorShadow(330, 200, 312) +
        [-16, 6]
          .map((turn, i) =>
            at(
              200,
              206 + i * 58,
              solid("M-140 0C-120-44 120-44 140 0 120 34-120 34-140 0z", "#d9923f", "ball") +
                line("M-86-16l26 22M-40-24l26 28M8-24l26 28M56-18l24 22", "#f7dba6", 9),
              1,
              turn + look.choice.between(-5, 5),
            ),
          )
          .join("")
      );
    // The band is joined last to lie over crust and crumb. It runs from x 76 to 324, 8 beyond the
    // loaf's straight sides at 84 and 316.
    return (
      floorShadow(280) +
      solid("M84 166C60 96 140 84 200 84s140 12 116 82v170q0 16-16 16H100q-16 0-16-16z", "#c98241", "flat") +
      path("M100 172c-18-58 46-70 100-70s118 12 100 70v152q0 12-12 12H112q-12 0-12-12z", "#f6d9a6") +
      solid(
        "M76 212h248v92H76z",
        look.main,
        "flat",
        write(look.brand, 200, 256, 42, { width: 210 }) +
          write("Bánh mì sandwich", 200, 284, 20, { fill: look.accent }),
      )
    );
  },
  cake: look => {
    // Picked once and kept, because the filling, the dripping edge and the top must have the same
    // colour.
    const cream = look.choice.pick(["#fff4ec", "#fbd3dc", "#6b3a20", "#dff0c2"]);
    const topping = look.choice.pick([strawberry(), orange(), kiwi(), apple("#c8202f")]);
    // The dripping edge covers the top of the side, and its scallops add up to the cake's width of
    // 240. Fruit is lifted by 14 from its listed point, so 184 becomes 170. The two points at y
    // 198 are the nearest to the viewer and come last, to overlap those behind.
    return (
      floorShadow(330, 200, 330) +
      ellipse(200, 318, 156, 22, "#dfe3e8") +
      ellipse(200, 312, 148, 18, "#f6f8fa") +
      solid(
        "M80 196q120 34 240 0v104q-120 34-240 0z",
        "#e9b36a",
        "round",
        path("M80 236q120 34 240 0v18q-120 34-240 0z", cream),
      ) +
      path("M80 190v22q10 22 22 2t24 12 24 8 26 6 24 2 26-4 24-10 24-8 24-2 22-12v-16z", cream) +
      ellipse(200, 190, 120, 26, cream) +
      [
        [130, 184],
        [200, 170],
        [270, 184],
        [166, 198],
        [236, 198],
      ]
        .map(([x, y]) => at(x, y - 14, topping, 0.42))
        .join("")
    );
  },
  yogurt: look => {
    // Draws a cup around x 0 but at its final height, so at moves it sideways only. The foot is at
    // 340 + 12 = 352.
    const cup = (x: number) =>
      at(
        x,
        0,
        solid(
          "M-58 196H58L46 340q-1 12-12 12h-68q-11 0-12-12z",
          "#fff",
          "round",
          path("M-54 240q54 26 108 0l-7 84q-48 20-94 0z", look.main) +
            write(look.brand, 0, 286, 24, { width: 84 }) +
            write("Sữa chua", 0, 308, 15, { width: 84 }),
        ) +
          ellipse(0, 196, 60, 11, "#cfd4da") +
          ellipse(0, 194, 56, 8, look.pale) +
          path("M50 190l18 8-14 8z", look.main),
      );
    // Each lid is 120 wide, so centres at 136 and 264 leave a gap of 8 between them. With the
    // second cup's tab the pair spans 76 to 332, the 256 given in the low table.
    return floorShadow(300) + cup(136) + cup(264);
  },
  cheese: look =>
    floorShadow(300) +
    path("M70 250L250 160l90 60v36L70 268z", "#ffd65c") +
    solid(
      "M70 250l270-30v100q0 6-6 7L78 350q-8 0-8-8z",
      "#f6b92c",
      "flat",
      circle(130, 292, 15, "#d99412") +
        circle(220, 270, 11, "#d99412") +
        circle(286, 298, 17, "#d99412") +
        circle(190, 318, 9, "#d99412"),
    ) +
    at(200, 220, box(-52, -20, 104, 36, 6, look.main) + write(look.brand, 0, 4, 20, { width: 92 }), 1, -10),
  // The three faces share their corners: the top and side meet the front along y 250 and x 304.
  // Moving one face means changing the paths of the others too.
  butter: look =>
    floorShadow(300) +
    path("M70 250l40-36h230l-36 36z", look.pale) +
    path("M304 250l36-36v74l-36 44z", look.deep) +
    solid(
      "M70 250h234v82H70z",
      look.main,
      "flat",
      write(look.brand, 187, 294, 38, { width: 190 }) +
        write(look.name(["Bơ lạt", "Bơ mặn"]), 187, 320, 19, { fill: look.accent }),
    ),
  "ice-cream": look => {
    const scoop = look.choice.pick(["#f7d9b0", "#f2a7b8", "#8a5332", "#b8d98a"]);
    // The shading goes over all three scoops at once, before the tub, so that it does not darken
    // the tub. Tub and lid then hide the bottoms of the scoops, which reach down to y 202.
    return (
      floorShadow(230) +
      circle(160, 150, 52, scoop) +
      circle(240, 150, 52, scoop) +
      circle(200, 112, 54, scoop) +
      path("M106 98h188v110H106z", "url(#ball)", 'opacity=".5"') +
      solid(
        "M100 184h200l-22 156q-2 12-12 12H134q-10 0-12-12z",
        look.main,
        "round",
        path("M108 240q92 40 184 0l-14 100q-2 12-12 12H134q-10 0-12-12z", look.pale) +
          write(look.brand, 200, 228, 30, { width: 150 }) +
          write("Kem", 200, 306, 34, { fill: look.deep }),
      ) +
      solid(d`M92 172q0-6 6-6h204q6 0 6 6v14q0 6-6 6H98q-6 0-6-6z`, look.deep)
    );
  },
  sausage: look => {
    // x is the left edge of a sausage 36 wide. Starting at 98 in steps of 42 leaves gaps of 6, and
    // the last ends at 302, so the five sit 14 from either side of the window, which spans 84 to
    // 316.
    const one = (x: number) => solid(d`M${x} 190q0-22 18-22t18 22v86q0 22-18 22t-18-22z`, "#d9603f", "round");
    return (
      floorShadow(290) +
      solid(
        "M66 110q134-14 268 0v226q-134 16-268 0z",
        look.main,
        "flat",
        path("M84 156h232v156H84z", "#fff", 'opacity=".85"') +
          [98, 140, 182, 224, 266].map(one).join("") +
          write(look.brand, 200, 144, 34, { width: 220 }) +
          write(look.name(["Xúc xích", "Chả lụa", "Lạp xưởng"]), 200, 334, 18, { width: 220 }),
      )
    );
  },
  "frozen-food": look => {
    const dumpling =
      solid("M-34 14C-34-16 34-16 34 14 20 24-20 24-34 14z", "#f6e6c8", "ball") +
      line("M-22-2q4 8 0 14M-8-8q3 10 0 18M8-8q-3 10 0 18M22-2q-4 8 0 14", "#cfb283", 2.6);
    // The third dumpling is joined last and lower down, covering the gap of 12 between the other
    // two. The fill comes from a fixed set of blues and greens instead of the look's main colour.
    return packet(look, {
      title: look.name(["Há cảo đông lạnh", "Chả giò", "Cá viên", "Bánh bao"]),
      width: 236,
      height: 250,
      fill: look.choice.pick(["#1e7fd0", "#12939b", "#2c4fb3"]),
      picture: at(-40, 0, dumpling) + at(40, 0, dumpling) + at(0, 24, dumpling),
    });
  },
};
