/*
 * Draws drinks as bodies centred on x = 200 and standing near y = 352. Single bottles, cans and
 * cartons are mostly left to the shared packages, which get a title, colours and sizes; packs of
 * several, the wine bottle and the coffee bag are built here. Brand, colours and choice all come
 * from the look. What is printed on a shape is passed to `solid`, so that it is cut off at the
 * edge and shaded along with it.
 */
import { at, box, circle, d, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { apple, grapes, lime, mango, orange } from "./fruit";
import { band, bottle, can, gable, type Look, print, turned } from "./packages";

const splash =
  path("M-70 30C-60-10-40-6-30 8-24-30 0-34 6 0 14-24 36-26 34 8 50-4 66 4 70 30z", "#fff") +
  circle(-44, -22, 6, "#fff") +
  circle(48, -18, 8, "#fff") +
  circle(18, -40, 5, "#fff");

/**
 * The fruits are drawn once, when the module loads, and then reused as strings.
 */
const juices: [title: string, colour: string, fruit: string][] = [
  ["Nước cam ép", "#f7a11b", orange()],
  ["Nước táo ép", "#e3b23a", apple()],
  ["Nước xoài ép", "#f3b01c", mango()],
  ["Nước nho ép", "#6f2f78", grapes()],
  ["Nước chanh", "#cfdc63", lime()],
];

/**
 * The bottle always stands on 352 and grows upwards; neck, shoulder and label are shares of its
 * height. At 310 high the top is at 42, the shoulder ends at 42 + 155 = 197, and the body goes
 * straight down from there. The cap is added after the glass and reaches 14 below the top, which
 * hides where the neck begins at 8.
 */
function glassBottle(look: Look, title: string, glass: string, height: number, width: number, cap: string) {
  const half = width / 2;
  const top = 352 - height;
  return (
    floorShadow(width * 1.5) +
    solid(
      turned([
        [15, top + 8],
        [16, top + height * 0.28],
        [half, top + height * 0.5],
        [half, 352],
      ]),
      glass,
      "round",
      band(half, top + height * 0.56, 352 - height * 0.12, look.pale, 5) +
        print(look, title, 200, top + height * 0.73, width, height * 0.34, look.deep) +
        path(d`M184 ${top + height * 0.12}h32v${height * 0.1}h-32z`, look.main),
    ) +
    solid(d`M183 ${top}q0-7 7-7h20q7 0 7 7v14h-34z`, cap)
  );
}

export const drinks: Record<string, (look: Look) => string> = {
  water: look =>
    bottle(look, {
      title: "Nước tinh khiết",
      fill: "#cfe9f7",
      cap: look.choice.pick(["#1e7fd0", "#12939b", "#fff"]),
      width: 96,
      height: 304,
      label: [0.44, 0.7],
      paper: look.choice.pick(["#1e7fd0", "#2c4fb3", "#12939b"]),
    }),
  "water-pack": look => {
    // The bottle is drawn around 200, so taking 200 off makes `x` its centre: 104 moves it by -96.
    const one = (x: number, y: number) =>
      at(
        x - 200,
        y,
        solid(
          turned(
            [
              [12, 120],
              [13, 142],
              [30, 190],
              [30, 340],
            ],
            6,
          ),
          "#cfe9f7",
          "round",
          band(30, 220, 290, look.main, 3),
        ) + box(186, 106, 28, 18, 4, look.deep),
      );
    // The back row stands 24 higher and closer together than the front one. The see-through film
    // covers both from about 214 down, which leaves the caps free and gives the brand a calm
    // ground.
    return (
      floorShadow(330) +
      [104, 168, 232, 296].map(x => one(x, -16)).join("") +
      [92, 164, 236, 308].map(x => one(x, 8)).join("") +
      path("M52 214q148 12 296 0l4 130q-150 14-304 0z", "#fff", 'opacity=".82"') +
      write(look.brand, 200, 286, 40, { fill: look.deep, width: 250 }) +
      write("Nước tinh khiết", 200, 316, 20, { fill: look.main })
    );
  },
  soda: look =>
    can(look, {
      title: look.name(["Nước ngọt có ga", "Vị cam", "Vị chanh", "Vị dâu"]),
      width: 138,
      height: 272,
    }),
  beer: look =>
    can(look, {
      title: look.name(["Bia lon", "Bia tươi", "Bia đen"]),
      width: 138,
      height: 280,
      fill: look.choice.pick(["#0f6b46", "#c99a2e", "#1f3f7a", "#a3242b"]),
    }),
  "beer-case": look => {
    // Five lids, 56 apart from 88 to 312, with every second one 2 higher.
    const tops = [0, 1, 2, 3, 4]
      .map(
        i =>
          ellipse(88 + i * 56, 178 - (i % 2) * 2, 24, 8, "#d4d8de") +
          ellipse(88 + i * 56, 178 - (i % 2) * 2, 18, 5, "#a9afb8"),
      )
      .join("");
    // The lids lie on the dark inside of the case, and the front is painted after them. The wave
    // on the front rises to about 267, so the brand at 262 stands on the main colour and the line
    // at 326 on the dark one.
    return (
      floorShadow(360) +
      path("M58 190l26-26h260l-2 26z", look.deep) +
      tops +
      solid(
        "M52 186h296q8 0 8 8v148q0 10-10 10H54q-10 0-10-10V194q0-8 8-8z",
        look.main,
        "flat",
        path("M44 300q156-60 312-10v52q0 10-10 10H54q-10 0-10-10z", look.deep) +
          write(look.brand, 200, 262, 52, { width: 270 }) +
          write("Thùng 24 lon bia", 200, 326, 24, { fill: look.accent }),
      )
    );
  },
  wine: look =>
    glassBottle(
      look,
      look.name(["Vang đỏ", "Vang trắng", "Rượu nếp"]),
      look.choice.pick(["#3a1c26", "#22382a", "#c9b65a"]),
      310,
      84,
      look.deep,
    ),
  juice: look => {
    // The name is chosen first and then looked up again, so that colour and fruit fit it: "Nước
    // nho ép" brings purple and grapes. A name that isn't in the table gets the first row's.
    const title = look.name(juices.map(([name]) => name));
    const [, colour, fruit] = juices.find(([name]) => name === title) ?? juices[0];
    // A carton is white and shows the fruit; a bottle shows the colour of the juice instead.
    const carton = look.choice.between(0, 1) > 0.5;
    if (carton) return gable(look, title, "#fff", fruit);
    return bottle(look, {
      title,
      fill: colour,
      cap: look.main,
      width: 108,
      height: 286,
      neck: 26,
      paper: "#fff",
      ink: look.deep,
    });
  },
  tea: look =>
    bottle(look, {
      title: look.name(["Trà xanh", "Trà đào", "Trà ô long", "Hồng trà"]),
      fill: look.choice.pick(["#a4742c", "#b9892f", "#8c4a1d"]),
      width: 94,
      height: 296,
      neck: 20,
      paper: look.choice.pick(["#4c9f38", "#f07c1d", "#0f8a5f", "#7d9c1f"]),
    }),
  "energy-drink": look =>
    can(look, {
      title: "Nước tăng lực",
      width: 112,
      height: 290,
      fill: look.choice.pick(["#b9132a", "#20336e", "#e0a800", "#23272d"]),
    }),
  milk: look =>
    gable(look, look.name(["Sữa tươi", "Sữa ít đường", "Sữa không đường", "Sữa hạt"]), "#fff", splash),
  "milk-pack": look => {
    // Chosen outside `one`, so that all four packs carry the same title.
    const title = look.name(["Sữa dâu", "Sữa socola", "Sữa có đường", "Sữa chua uống"]);
    // The front runs from -26 to 52, so its words are centred on 13, and 68 of its 78 are theirs.
    // The straw is drawn twice, wide in white and then narrow in the accent colour, which leaves a
    // white rim of 1.5 on each side.
    const one = (x: number, y: number) =>
      at(
        x,
        y,
        path("M52-168l18-8V0L52 10z", look.deep) +
          solid(
            "M-26-168h78V10h-78z",
            look.main,
            "flat",
            path("M-26-70q40-26 78 0V10h-78z", look.pale) +
              write(look.brand, 13, -118, 18, { width: 68 }) +
              write(title, 13, -98, 11, { width: 68 }) +
              at(13, -34, splash, 0.42),
          ) +
          path("M-26-168l18-8h78l-18 8z", "#fff") +
          line("M34-174l6-20 16 4", "#fff", 5) +
          line("M34-174l6-20 16 4", look.accent, 2),
      );
    // Packs are 76 apart but 96 wide with their side face. Painted from left to right, each covers
    // nearly all of the side of the one before, and the last shows its own.
    return floorShadow(340) + [66, 142, 218, 294].map((x, i) => one(x + 4, 338 + (i % 2) * 2)).join("");
  },
  coffee: look => {
    // Each row is a place and a turn; the bean and its seam turn together because they share a
    // group.
    const beans = [
      [-40, 4, 20],
      [0, -6, -30],
      [38, 8, 50],
      [-18, 24, 70],
      [22, 26, -10],
    ]
      .map(([x, y, turn]) =>
        at(x, y, ellipse(0, 0, 19, 13, "#5d3318") + line("M-16 0q8-6 16 0t16 0", "#2e1608", 2.6), 1, turn),
      )
      .join("");
    // The strip at the top is wider than the bag there, 108 to 292 against 114 to 286, and relies
    // on being cut at the edge.
    return (
      floorShadow(240) +
      solid(
        "M114 70h172l6 30q10 120 0 240-2 12-16 12H124q-14 0-16-12-10-120 0-240z",
        look.choice.pick(["#3b2416", "#23272d", "#7a1f1f", "#1f4a35"]),
        "round",
        path("M108 70h184v26H108z", look.accent) +
          write(look.brand, 200, 160, 38, { width: 150 }) +
          write(look.name(["Cà phê rang xay", "Cà phê hòa tan", "Cà phê hạt"]), 200, 190, 20, {
            width: 150,
            fill: "#f3d9b1",
          }) +
          ellipse(200, 268, 74, 40, "#f6ead8") +
          at(200, 258, beans, 1),
      )
    );
  },
};
