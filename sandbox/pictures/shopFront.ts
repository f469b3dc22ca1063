/*
 * Paints a shop scene of 800 x 450 from back to front: street, plants, building, windows and door,
 * sign, then pavement, scooters and shoppers. The brand's colours and name come in through the
 * sign; weather, houses, roof, goods and passers-by come from one shared Choice. Strings added
 * later cover earlier ones, so the order of the sum is the depth of the scene. The ground line at
 * y = 366 ties the parts together: plants and walls end there and the pavement begins there.
 */
import type { Choice } from "./choose";
import { at, box, circle, d, line, path } from "./drawing";

interface Sign {
  /**
   * Fills the name plate, the band above the windows, every other awning stripe and the shoppers'
   * bags.
   */
  colour: string;
  /**
   * Used for the door, roof edges and shelves, and for the plain strip that can replace the
   * awning.
   */
  dark: string;
  /** The name over the door, about 250 x 90 around 0, 0. */
  name: string;
}

/**
 * Picked as a whole, so sky, haze and sun match each other.
 */
const weathers = [
  { sky: "#bfe3f7", haze: "#eaf6fd", sun: "#fff3b8" },
  { sky: "#ffd9b8", haze: "#fff0e0", sun: "#fff" },
  { sky: "#a9d4f5", haze: "#dff1fc", sun: "#fff" },
  { sky: "#c9d6f2", haze: "#fbe3dc", sun: "#ffd9a0" },
];

function street(choice: Choice) {
  const { sky, haze, sun } = choice.pick(weathers);
  // A house is 216 high and starts between 150 and 270, so it ends at 366 or lower. The pavement
  // is painted later and hides whatever reaches below 366.
  const house = (x: number) => {
    const top = choice.between(150, 270);
    // Three columns of two windows, each a stroke of 16 that the line width of 10 turns into a
    // rectangle.
    const windows = [20, 42, 64]
      .map(step => d`M${x + step} ${top + 22}v16M${x + step} ${top + 56}v16`)
      .join("");
    return (
      box(x, top, 84, 216, 4, choice.pick(["#d8e3ea", "#e9ddd3", "#dfe6d8", "#e6dce6"])) +
      line(windows, "#fff", 10)
    );
  };
  return (
    box(0, 0, 800, 450, 0, sky) +
    path("M0 230Q400 150 800 230V450H0z", haze) +
    circle(choice.between(60, 740), 64, 32, sun) +
    path(
      "M80 90q6-22 30-20 12-22 36-10 26-4 26 30zM600 74q6-18 26-16 10-18 30-8 22-2 22 24z",
      "#fff",
      'opacity=".85"',
    ) +
    [20, 106, 630, 716].map(house).join("")
  );
}

/**
 * The foot of the trunk is at the origin, so scaling by size leaves the tree standing on the
 * ground line.
 */
const tree = (x: number, size: number) =>
  at(
    x,
    366,
    box(-5, -50, 10, 50, 3, "#8a6a4a") +
      circle(0, -74, 34, "#5fa648") +
      circle(-20, -56, 24, "#6fb556") +
      circle(20, -58, 25, "#519a3d"),
    size,
  );

/**
 * The fronds turn around the top of the trunk. The remainder by 80 is zero for -80, 0 and 80,
 * which get the light green; -40 and 40 get the dark one.
 */
const palm = (x: number, size: number) =>
  at(
    x,
    366,
    line("M0 0Q-8-60 2-112", "#a58461", 9) +
      [-80, -40, 0, 40, 80]
        .map(turn =>
          at(
            2,
            -114,
            path("M0 4C-10-16-8-44 0-60 8-44 10-16 0 4z", turn % 80 ? "#4f9a3f" : "#6bb256"),
            1,
            turn,
          ),
        )
        .join(""),
    size,
  );

const shopper = (x: number, shirt: string, bag: string) =>
  at(
    x,
    388,
    circle(0, -52, 9, "#f2c09a") +
      path("M-9-54q0-12 9-12t9 12q-9-6-18 0z", "#3a2c2a") +
      path("M-12-40q12-6 24 0v24h-24z", shirt) +
      line("M-6-16V0M6-16V0", "#3a4356", 8) +
      box(13, -22, 14, 17, 3, bag),
  );

const scooter = (x: number, paint: string) =>
  at(
    x,
    392,
    circle(-22, 0, 9, "none", 'stroke="#333" stroke-width="6"') +
      circle(24, 0, 9, "none", 'stroke="#333" stroke-width="6"') +
      path("M-34-10q2-16 18-16h14v10h12l8-22h8l8 24-14 8h-36z", paint) +
      box(-24, -32, 24, 7, 3, "#333"),
  );

/**
 * Each variant paints a wall from x = 130 to 670 that ends at 366, because the windows, door and
 * sign are placed on it at fixed coordinates. A new variant has to cover the same area.
 */
const roofs: ((wall: string, { dark }: Sign) => string)[] = [
  (wall, { dark }) => box(130, 160, 540, 206, 6, wall) + box(122, 156, 556, 14, 4, dark),
  (wall, { dark }) =>
    path("M130 366V170Q400 50 670 170V366z", wall) + line("M130 170Q400 50 670 170", dark, 13),
  (wall, { dark }) =>
    box(130, 168, 540, 198, 6, wall) +
    box(190, 92, 420, 120, 6, wall) +
    box(122, 164, 100, 12, 4, dark) +
    box(578, 164, 100, 12, 4, dark) +
    box(184, 88, 432, 13, 4, dark),
  (wall, { colour, dark }) =>
    box(130, 160, 540, 206, 6, wall) +
    box(122, 156, 556, 12, 4, dark) +
    box(590, 70, 64, 296, 6, colour) +
    box(590, 70, 64, 296, 6, "url(#flat)") +
    line("M604 100h36M604 120h36M604 140h36", "#fff", 7, 'opacity=".8"'),
];

/** A shop in its street, 800 x 450. */
export function shopFront(choice: Choice, sign: Sign) {
  const { colour, dark, name } = sign;
  // The brand colour joins the four fixed ones, so some goods may match the sign.
  const goods = ["#f2b20c", "#e0527e", "#4c9f38", "#1e7fd0", colour];
  // The goods are 18 high from y = 300 and so stand exactly on the shelf at 318. Each pane picks
  // three colours.
  const pane = (x: number) =>
    box(x, 250, 88, 108, 4, "#d3ebf4") +
    path(d`M${x + 8} 350l50-92h20l-50 92z`, "#fff", 'opacity=".55"') +
    box(x + 10, 318, 68, 6, 0, dark, 'opacity=".35"') +
    [14, 32, 50].map(step => box(x + step, 300, 13, 18, 2, choice.pick(goods))).join("");
  // Twenty stripes of 28 cover x = 120 to 680, starting with the brand colour and alternating with
  // white. Otherwise a dark strip takes their place.
  const awning = choice.pick([true, false])
    ? Array.from({ length: 20 }, (_, i) =>
        path(d`M${120 + i * 28} 242h28v12a14 14 0 0 1-28 0z`, i % 2 ? "#fff" : colour),
      ).join("")
    : box(118, 236, 564, 8, 0, dark);
  // One pick for both sides, so the shop has two trees or two palms.
  const plant = choice.pick([tree, palm]);

  // The name is drawn around its own origin and moved to (400, 170), the centre of the plate. The
  // ranges of the two shoppers keep them apart: the first reaches 547 at most, with the bag, and
  // the second starts at 548 or later.
  return (
    street(choice) +
    plant(66, 1.1) +
    plant(738, 1.2) +
    choice.pick(roofs)(choice.pick(["#fbf8f5", "#f4e8dc", "#e9eff3", "#fff"]), sign) +
    [148, 244, 468, 564].map(pane).join("") +
    box(344, 250, 112, 116, 4, dark) +
    box(352, 258, 46, 108, 2, "#e4f4fa") +
    box(402, 258, 46, 108, 2, "#e4f4fa") +
    line("M392 306v16M408 306v16", dark, 4) +
    box(118, 208, 564, 36, 6, colour) +
    awning +
    box(236, 112, 328, 116, 16, colour) +
    box(236, 112, 328, 116, 16, "url(#flat)") +
    at(400, 170, name) +
    box(0, 366, 800, 84, 0, "#cfd3d8") +
    box(0, 366, 800, 10, 0, "#e6e8eb") +
    line("M20 424h70M160 424h70M300 424h70M440 424h70M580 424h70M720 424h60", "#fff", 6) +
    scooter(choice.between(160, 190), choice.pick(["#d8232a", "#1e7fd0", "#39424e"])) +
    scooter(choice.between(240, 270), choice.pick(["#0f8a5f", "#f2b20c", "#8d97a1"])) +
    shopper(choice.between(470, 520), choice.pick(["#f2b20c", "#1e7fd0", "#fff"]), colour) +
    shopper(choice.between(560, 640), choice.pick(["#e0527e", "#4c9f38", "#fff"]), colour)
  );
}
