/*
 * Draws kitchen ware, small machines and textiles as SVG markup, one function per product name in
 * a single table. Each function takes a Look, which supplies the brand, a set of matching colours
 * and the choice that varies the result, and returns a string of shapes on a canvas whose middle
 * is x = 200 and whose floor lies around y = 340 to 352. A drawing starts with its floor shadow
 * and then goes from back to front, since later shapes cover earlier ones. Nothing is kept between
 * calls except a few constant strings and colours.
 */
import { at, box, circle, d, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { type Look, turned } from "./packages";

/** Kitchen, household machines and textiles. */

const metal = "#d3d8de";
/**
 * Each call makes a new pick, so a drawing that needs the same casing colour twice must keep the
 * result, as the rice cooker does. The off-white fills two of the five places in the list.
 */
const shell = (look: Look) => look.choice.pick(["#f7f8fa", "#f7f8fa", look.main, "#3a4049", look.pale]);
const steam = line(
  "M-20 0q-8-12 0-22t0-22M4-4q-8-12 0-22t0-22M28 0q-8-12 0-22t0-22",
  "#c9d2da",
  5,
  'opacity=".8"',
);

/**
 * Keys are product names; one that is not listed has no drawing.
 */
export const home: Record<string, (look: Look) => string> = {
  fan: look => {
    // The blade is drawn once in its colour and once more with a shading found by its id, flat,
    // which has to be defined in the SVG that takes in this markup. The two outlines must stay the
    // same.
    const blade =
      path("M0-8C-18-40-8-82 26-88 48-78 40-30 8-4z", look.main) +
      path("M0-8C-18-40-8-82 26-88 48-78 40-30 8-4z", "url(#flat)");
    // Twelve spokes from the centre, 30 degrees apart and 104 long, so they end just inside the
    // rings of radius 106. For i = 1 the end is 104 * cos 30° and 104 * sin 30°, rounded to 90 and
    // 52.
    const wires = Array.from(
      { length: 12 },
      (_, i) =>
        `M0 0L${Math.round(104 * Math.cos((i * Math.PI) / 6))} ${Math.round(104 * Math.sin((i * Math.PI) / 6))}`,
    ).join("");
    // The stand comes first so that the head, which reaches down to 146 + 108 = 254, covers the
    // top of the post at 236. Within the head the guard lies over the blades, and the hub, 44
    // across, goes on last to hide the spot where blades and spokes meet and to carry the brand.
    return (
      floorShadow(200) +
      solid("M188 236h24v96h-24z", "#e3e7eb") +
      solid("M124 340q6-20 76-20t76 20q2 12-8 12H132q-10 0-8-12z", look.deep) +
      box(176, 262, 48, 40, 8, "#f7f8fa") +
      circle(189, 282, 5, look.main) +
      circle(204, 282, 5, "#b9c0c8") +
      at(
        200,
        146,
        circle(0, 0, 108, look.pale, 'opacity=".6"') +
          [0, 120, 240].map(turn => at(0, 0, blade, 1, turn)).join("") +
          line(wires, "#9aa4ae", 1.6) +
          circle(0, 0, 106, "none", 'stroke="#e3e7eb" stroke-width="7"') +
          circle(0, 0, 106, "none", 'stroke="#9aa4ae" stroke-width="2"') +
          circle(0, 0, 70, "none", 'stroke="#9aa4ae" stroke-width="1.6"') +
          circle(0, 0, 22, look.deep) +
          write(look.brand, 0, 4, 9, { width: 40 }),
      )
    );
  },
  "rice-cooker": look => {
    // Picked once and used for both body and lid, so that they match.
    const body = shell(look);
    // The brand is printed straight on the casing, so its ink depends on the pick: deep on the
    // off-white or pale casing, white on the others. A new light colour in shell needs adding to
    // that test, or the brand is printed white on it.
    return (
      floorShadow(310) +
      solid(
        "M74 190q126-26 252 0 12 60-8 128-6 34-50 34H132q-44 0-50-34-20-68-8-128z",
        body,
        "round",
        box(146, 258, 108, 62, 12, "#2b3138") +
          write("88:88", 200, 286, 22, { fill: "#7fe3c0" }) +
          circle(174, 304, 6, look.accent) +
          circle(200, 304, 6, "#fff") +
          circle(226, 304, 6, "#fff") +
          write(look.brand, 200, 240, 24, {
            fill: body === "#f7f8fa" || body === look.pale ? look.deep : "#fff",
            width: 140,
          }),
      ) +
      solid("M72 192q-2-74 128-74t128 74q-128 30-256 0z", body, "ball") +
      line("M76 194q124 28 248 0", metal, 7) +
      box(168, 108, 64, 14, 7, look.deep) +
      at(196, 98, steam, 0.9)
    );
  },
  // The lid ends at y = 132 and the base begins at 334, while the body runs from 130 to 336. Both
  // are drawn after the body, and the overlap of 2 keeps gaps from showing at the seams.
  kettle: look =>
    floorShadow(240) +
    line("M286 168q60 6 44 84-8 36-34 44", look.deep, 20) +
    path("M122 170l-36-14 20 52z", metal) +
    solid(
      "M132 130h136l28 190q2 16-14 16H118q-16 0-14-16z",
      look.choice.pick([metal, look.main, "#f7f8fa"]),
      "round",
      write(look.brand, 200, 262, 26, { fill: "#39424e", width: 130 }),
    ) +
    solid("M128 132q2-32 72-32t72 32z", look.deep) +
    circle(200, 96, 11, look.deep) +
    solid("M96 334h208q6 18-8 18H104q-14 0-8-18z", "#39424e"),
  // The handle goes first so that the pan hides its inner end. The dark ellipse, 12 lower than the
  // coloured one of the same size, shows as the side of the pan. The brand is turned by -19
  // degrees to follow the handle, which rises 40 over 112.
  pan: look =>
    floorShadow(260, 166, 306) +
    solid("M262 236l112-40q12-2 12 9t-10 14L270 262z", "#2b3138", "flat") +
    ellipse(160, 250, 128, 62, "#23282e") +
    ellipse(160, 238, 128, 62, look.main) +
    ellipse(160, 238, 116, 53, "#33393f") +
    ellipse(160, 242, 98, 42, "#454c54") +
    path("M80 226q40-34 100-30-50 10-76 42z", "#fff", 'opacity=".16"') +
    at(352, 206, write(look.brand, -38, 22, 10, { width: 50 }), 1, -19),
  // The body covers the inner ends of the handles. The lid's outline is used twice, for glass and
  // for shading, and its lower edge returns as the metal rim, so the three curves have to change
  // together.
  pot: look =>
    floorShadow(310) +
    line("M76 226q-34 0-34 20t34 18M324 226q34 0 34 20t-34 18", look.deep, 12) +
    solid(
      "M72 196q128 26 256 0v116q0 40-46 40H118q-46 0-46-40z",
      look.choice.pick([metal, look.main]),
      "round",
      write(look.brand, 200, 296, 28, { fill: "#fff", width: 170 }),
    ) +
    path("M66 194q134 34 268 0-6-66-134-70-128 4-134 70z", "#e8f0f4", 'opacity=".92"') +
    path("M66 194q134 34 268 0-6-66-134-70-128 4-134 70z", "url(#ball)") +
    line("M66 194q134 34 268 0", metal, 7) +
    solid("M184 126v-12q-8-14 16-14t16 14v12z", look.deep),
  // The drink ends on the jar's own bottom edge, from x = 154 to 246 at y = 234, where the base
  // begins. The shading over the jar comes after the drink and so falls on both.
  blender: look =>
    floorShadow(190) +
    path("M138 84h124l-16 150h-92z", "#dcebf2") +
    path("M144 150q56 16 112 0l-10 84h-92z", look.choice.pick(["#f7a11b", "#e0527e", "#8dbb35"])) +
    path("M138 84h124l-16 150h-92z", "url(#round)") +
    line("M262 104q36 4 28 50-4 30-34 34", "#c5d4dc", 11) +
    solid("M132 66h136v20H132z", look.deep) +
    box(180, 52, 40, 16, 6, look.deep) +
    solid(
      "M148 234h104l26 104q2 14-12 14H134q-14 0-12-14z",
      shell(look),
      "round",
      circle(200, 300, 19, metal) +
        line("M200 300v-14", "#39424e", 5) +
        write(look.brand, 200, 266, 17, { fill: "#7b8791", width: 90 }),
    ),
  iron: look =>
    floorShadow(320, 200, 330) +
    solid(
      "M56 306c0-74 82-118 182-118h66q30 0 34 36l8 82z",
      look.main,
      "flat",
      write(look.brand, 236, 272, 26, { width: 130 }),
    ) +
    line("M154 200C180 124 300 108 316 190", look.deep, 24) +
    path("M46 304h304v14q0 8-8 8H58q-12 0-12-12z", metal) +
    circle(136, 256, 17, "#fff") +
    line("M136 256l8-8", "#39424e", 4),
  // The brand is turned a quarter to read upwards, so its width of 150 is measured along the
  // flask, which is 200 high below the shoulder but only 88 wide.
  thermos: look =>
    floorShadow(130) +
    solid(
      turned([
        [38, 134],
        [44, 152],
        [44, 352],
      ]),
      look.choice.pick([look.main, metal, look.deep, "#f0e2d3"]),
      "round",
      at(209, 252, write(look.brand, 0, 0, 26, { width: 150 }), 1, -90),
    ) +
    solid("M164 64q0-10 10-10h52q10 0 10 10v66h-72z", "#39424e") +
    path("M156 130h88v10h-88z", metal),
  // The beam is painted before the shade, which hides its upper end, and the foot comes last to
  // cover the lower end of the arm.
  lamp: look =>
    floorShadow(200, 220) +
    line("M232 330L160 200 236 112", "#8d97a1", 10) +
    circle(160, 200, 11, look.deep) +
    path("M214 178l96-66 60 130q-110 20-156-64z", "#ffe9a6", 'opacity=".55"') +
    solid("M202 108q36-62 88-40l26 46-96 60q-34-18-18-66z", look.main, "flat") +
    solid("M160 342q6-22 68-22t68 22q0 10-10 10H170q-10 0-10-10z", look.deep),
  // The towels are stacked from the bottom up, 66 apart, with their top edges at y = 304, 238 and
  // 172. The brand tag is placed for the topmost one, so it has to move if the number or the step
  // changes.
  towel: look =>
    floorShadow(300) +
    [0, 1, 2]
      .map(i => {
        // Indexed by the same i as the height: main lies at the bottom, pale in the middle and
        // deep on top.
        const colour = [look.main, look.pale, look.deep][i];
        return (
          solid(d`M66 ${304 - i * 66}h236q32 0 32 24t-32 24H66q-12 0-12-24t12-24z`, colour, "flat") +
          line(d`M70 ${328 - i * 66}h234`, "#0002", 3) +
          path(d`M92 ${304 - i * 66}h22v48H92z`, "#fff", 'opacity=".4"')
        );
      })
      .join("") +
    at(
      306,
      190,
      box(-24, -14, 48, 34, 3, "#fff") + write(look.brand, 0, 6, 11, { fill: look.deep, width: 42 }),
    ),
  pillow: look =>
    floorShadow(330, 200, 318) +
    solid(
      "M52 164C40 132 66 124 94 134q106 18 212 0c28-10 54-2 42 30q-16 58 0 110c12 32-14 42-42 32q-106-18-212 0c-28 10-54 0-42-32q16-52 0-110z",
      look.choice.pick(["#fff", look.pale, look.main]),
      "ball",
    ) +
    line("M70 152q14 12 30 12M330 152q-14 12-30 12M70 288q14-12 30-12M330 288q-14-12-30-12", "#0002", 3) +
    at(310, 288, box(-20, -9, 40, 18, 3, look.main) + write(look.brand, 0, 4, 9, { width: 36 })),
  // Bowl 0 is the top one, at y = 226, and each further one sits 32 lower. The list is reversed
  // before joining so that the lowest is painted first and those above cover it. The two ellipses
  // at the end are the opening of the top bowl and match its rim from x = 88 to 312.
  bowls: look =>
    floorShadow(280) +
    [0, 1, 2]
      .map(i =>
        solid(
          d`M88 ${226 + i * 32}q112 30 224 0-12 74-66 84h-92q-54-10-66-84z`,
          i % 2 ? look.pale : "#fff",
          "round",
          line(d`M96 ${246 + i * 32}q104 28 208 0`, look.main, 6),
        ),
      )
      .reverse()
      .join("") +
    ellipse(200, 226, 112, 24, "#eef1f4") +
    ellipse(200, 229, 100, 18, "#dfe4e9"),
  bulb: look =>
    floorShadow(150) +
    solid(
      "M200 70c56 0 88 40 88 86 0 42-34 60-40 106h-96c-6-46-40-64-40-106 0-46 32-86 88-86z",
      "#fffbe6",
      "ball",
    ) +
    path("M152 262h96l-6 20h-84z", look.main) +
    solid("M164 282h72v50l-14 20h-44l-14-20z", metal) +
    line("M164 298h72M164 314h72M166 330h68", "#9aa4ae", 4) +
    write(look.brand, 200, 236, 18, { fill: look.deep, width: 80 }),
  // Three cells 52 wide with centres 64 apart, which leaves 12 between them. The brand runs
  // upwards, 110 long around y = 284, so it stays below the accent band, which ends at 210.
  battery: look =>
    floorShadow(220) +
    [136, 200, 264]
      .map(
        x =>
          solid(
            d`M${x - 26} 140h52v200q0 12-12 12h-28q-12 0-12-12z`,
            look.deep,
            "round",
            path(d`M${x - 26} 140h52v70h-52z`, look.accent),
          ) +
          box(x - 10, 128, 20, 14, 3, metal) +
          at(x + 8, 284, write(look.brand, 0, 0, 24, { width: 110 }), 1, -90),
      )
      .join(""),
  // The white plate lies over the ribs so that the brand can be read, and the wheels come after
  // the body because they overlap its lower edge at y = 340.
  suitcase: look =>
    floorShadow(240) +
    line("M166 90V44h68v46", "#7b8791", 9) +
    solid(
      "M112 88h176q22 0 22 22v208q0 22-22 22H112q-22 0-22-22V110q0-22 22-22z",
      look.main,
      "flat",
      line("M130 112v204M165 112v204M200 112v204M235 112v204M270 112v204", look.deep, 6, 'opacity=".5"'),
    ) +
    box(172, 196, 56, 20, 5, "#fff") +
    write(look.brand, 200, 211, 12, { fill: look.deep, width: 50 }) +
    circle(122, 346, 9, "#39424e") +
    circle(278, 346, 9, "#39424e"),
  // Painted from back to front: ears, lower body, belly, head, face. The head hides the inner
  // parts of the ears and the top of the belly, and the bow goes on last, across the chin.
  toy: look =>
    floorShadow(260) +
    circle(138, 106, 30, look.main) +
    circle(262, 106, 30, look.main) +
    circle(138, 106, 16, look.pale) +
    circle(262, 106, 16, look.pale) +
    solid("M112 262q-30 12-28 48 6 34 46 34h140q40 0 46-34 2-36-28-48z", look.main, "ball") +
    solid(
      "M284 250a84 84 0 1 1-168 0 84 84 0 1 1 168 0z",
      look.main,
      "ball",
      ellipse(200, 272, 48, 50, look.pale),
    ) +
    solid("M288 146a88 74 0 1 1-176 0 88 74 0 1 1 176 0z", look.main, "ball") +
    ellipse(200, 172, 36, 27, look.pale) +
    circle(166, 138, 9, "#2b2320") +
    circle(234, 138, 9, "#2b2320") +
    ellipse(200, 160, 11, 8, "#2b2320") +
    line("M200 168v8q-10 10-18 2M200 176q10 10 18 2", "#2b2320", 4) +
    path("M172 212l28 12 28-12v30l-28-12-28 12z", look.accent),
};
