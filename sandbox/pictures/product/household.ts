/*
 * Draws goods for washing, cleaning and body care as SVG markup, with one function per product
 * name in a table. An entry either fills in one of the ready package shapes from the packages
 * module, giving it a title, colours and sometimes a small picture, or composes its own shapes on
 * the canvas centred on x = 200. The small pictures at the top are constant strings drawn around
 * 0, 0, so the package that takes them decides where they go. Titles and colours are picked anew
 * through the Look on each call, and nothing else changes from one call to the next.
 */
import { at, box, circle, d, ellipse, floorShadow, line, path, solid, write } from "../drawing";
import { bag, bottle, bundle, carton, type Look, print, tube, turned } from "./packages";

/** For washing, cleaning, the body and the little ones. */

const shirt =
  path("M-40-34l24-10q16 14 32 0l24 10 18 28-20 12-8-10v50h-60v-50l-8 10-20-12z", "#fff") +
  path("M-40-34l24-10q16 14 32 0l24 10 18 28-20 12-8-10v50h-60v-50l-8 10-20-12z", "url(#flat)");
/**
 * A face 68 across with its middle at 0, -8. The hair comes after the skin and overlaps the
 * forehead. It reaches the nappy pack without any scaling, so the size drawn here is the size in
 * the picture.
 */
const baby =
  circle(0, -8, 34, "#ffdcc2") +
  path("M-30-22q30-36 60 0-14-8-26-10 0 8-8 8t-26 2z", "#6b4a2b") +
  circle(-12, -6, 4, "#4b3b45") +
  circle(12, -6, 4, "#4b3b45") +
  line("M-9 8q9 9 18 0", "#4b3b45", 3) +
  circle(-20, 4, 5, "#ffb3a8") +
  circle(20, 4, 5, "#ffb3a8");
/**
 * The upper disc is drawn first and the side second. The side's top edge dips by 12 in the middle,
 * nearly the 13 of the disc's lower half, so the disc stays visible above it. The core is added
 * last.
 */
const roll =
  ellipse(0, -26, 30, 13, "#fff") +
  solid("M-30-26v52q30 22 60 0v-52q-30 24-60 0z", "#f7f8fa", "round") +
  ellipse(0, -26, 10, 4.5, "#c9a57c");

/**
 * A bottle with a pump head, shared by shampoo, shower gel and hand wash. The stalk is painted
 * first, and the head and the collar then cover its two ends. The collar reaches down to y = 128
 * and the bottle starts at 126, so there is no gap between them.
 */
function pump(look: Look, title: string, fill: string) {
  // Half the width of the bottle, between 46.8 and 58.2. The outline, the print and its space all
  // take it from here, so they vary together.
  const half = 52 * look.choice.between(0.9, 1.12);
  // White bottles get deep ink and others white. The test compares the text of the colour, so a
  // white written in another way, such as with six digits, would get white ink on white.
  const ink = fill === "#fff" ? look.deep : "#fff";
  // The label space is 170 high around y = 250, from 165 to 335, which keeps it under the shoulder
  // at 168, give or take, and above the rounded foot that starts at 336.
  return (
    floorShadow(170) +
    line("M200 108V74", "#d5dae0", 9) +
    solid("M150 62q0-10 12-10h50q10 0 10 10v14h-58q-4 0-6 6h-8z", look.deep) +
    solid("M174 104h52v24h-52z", look.deep) +
    solid(
      turned(
        [
          [28, 126],
          [half, 168],
          [half, 352],
        ],
        16,
      ),
      fill,
      "round",
      print(look, title, 200, 250, half * 2, 170, ink),
    )
  );
}

/**
 * The functions run when a picture is wanted, not when the table is built, so each call makes its
 * own picks from the look it is given.
 */
export const household: Record<string, (look: Look) => string> = {
  "laundry-detergent": look =>
    floorShadow(260) +
    solid(
      "M128 96h92l60 46q14 12 14 30v164q0 16-16 16H122q-16 0-16-16V120q0-24 22-24z",
      look.main,
      "round",
      path("M238 150l30 22v70q-6 14-18 14h-12z", "#fff") +
        path("M106 214h124v104H106z", look.pale) +
        write(look.brand, 168, 258, 32, { fill: look.deep, width: 112 }) +
        write("Nước giặt", 168, 286, 19, { fill: look.main, width: 112 }),
    ) +
    solid("M128 60q0-6 6-6h52q6 0 6 6v42h-64z", look.accent),
  "washing-powder": look =>
    bag(look, {
      title: look.name(["Bột giặt", "Bột giặt hương hoa", "Bột giặt tẩy trắng"]),
      fill: look.main,
      ink: "#fff",
      picture: shirt,
    }),
  "fabric-softener": look =>
    bottle(look, {
      title: look.name(["Nước xả vải", "Xả hương nắng", "Xả cho bé"]),
      fill: look.pale,
      cap: look.main,
      neck: 30,
      width: 132,
      height: 280,
      label: [0.46, 0.88],
    }),
  "dish-soap": look =>
    bottle(look, {
      title: look.name(["Nước rửa chén", "Rửa chén trà xanh", "Rửa chén chanh"]),
      fill: look.choice.pick(["#cfe36b", "#8fd3a4", "#f6c65b"]),
      cap: "#fff",
      neck: 17,
      width: 116,
      height: 282,
      label: [0.46, 0.86],
    }),
  "floor-cleaner": look =>
    bottle(look, {
      title: look.name(["Nước lau sàn", "Nước tẩy bồn cầu", "Lau kính"]),
      fill: look.choice.pick(["#7cc6e8", "#b59be0", "#7fd1b0"]),
      cap: look.deep,
      neck: 22,
      width: 124,
      height: 290,
    }),
  "toilet-paper": look =>
    bundle(
      look,
      "Giấy vệ sinh 10 cuộn",
      at(-64, 0, roll, 0.86) + at(0, 0, roll, 0.86) + at(64, 0, roll, 0.86),
    ),
  // The tissue's outline appears three times, as white paper, as shading and as a grey contour,
  // and has to be changed in all three. The contour is left open at the bottom, so no line crosses
  // where the paper enters the box. The lid starts at y = 196 and covers the last 4 units of the
  // paper, which ends at 200.
  tissues: look =>
    floorShadow(310) +
    path("M150 200q10-60 42-66-8 28 12 36 20-20 44-12-6 22 6 42z", "#fff") +
    path("M150 200q10-60 42-66-8 28 12 36 20-20 44-12-6 22 6 42z", "url(#flat)") +
    line("M150 200q10-60 42-66-8 28 12 36 20-20 44-12-6 22 6 42", "#d8dde3", 2) +
    path("M60 236l36-40h208l36 40z", look.pale) +
    ellipse(200, 214, 62, 9, look.deep, 'opacity=".35"') +
    solid(
      "M60 236h280v106q0 10-10 10H70q-10 0-10-10z",
      look.main,
      "flat",
      print(look, "Khăn giấy hộp", 200, 292, 280, 120),
    ),
  "wet-wipes": look =>
    floorShadow(310) +
    solid(
      "M54 214q146-26 292 0l-8 124q-138 22-276 0z",
      look.pale,
      "flat",
      path("M56 290q144-34 288 0l-6 48q-138 22-276 0z", look.main) + write("Khăn ướt", 200, 330, 24),
    ) +
    solid(
      "M130 216q0-10 10-10h120q10 0 10 10v44q0 10-10 10H140q-10 0-10-10z",
      "#fff",
      "flat",
      write(look.brand, 200, 246, 24, { fill: look.deep, width: 120 }),
    ),
  // Narrower and taller than the usual bundle, 240 by 260 instead of 260 by 210. That puts the top
  // at 352 - 260 = 92 and the picture at 92 + 0.74 * 260, rounded to 284; the face is lifted 6
  // above that.
  diapers: look =>
    bundle(
      look,
      look.name(["Tã quần size M", "Tã dán size S", "Tã quần size L", "Tã quần size XL"]),
      at(0, -6, baby),
      240,
      260,
    ),
  "sanitary-pads": look =>
    floorShadow(270) +
    solid(
      "M76 186q124-16 248 0l6 150q-130 18-260 0z",
      look.main,
      "flat",
      at(
        268,
        262,
        [0, 72, 144, 216, 288]
          .map(turn => ellipse(0, -22, 13, 20, "#fff", `transform="rotate(${turn})"`))
          .join("") + circle(0, 0, 10, look.accent),
      ) +
        write(look.brand, 150, 254, 36, { width: 128 }) +
        write("Băng vệ sinh", 150, 284, 18, { width: 128 }),
    ),
  // The deep and main bottles get white print and the white one deep print; pump works that out
  // from the colour it is handed.
  shampoo: look =>
    pump(
      look,
      look.name(["Dầu gội", "Dầu gội bưởi", "Dầu gội dược liệu", "Dầu xả"]),
      look.choice.pick([look.main, "#fff", look.deep]),
    ),
  "shower-gel": look =>
    pump(
      look,
      look.name(["Sữa tắm", "Sữa tắm hoa hồng", "Sữa tắm cho bé"]),
      look.choice.pick([look.main, "#fff"]),
    ),
  "hand-wash": look => pump(look, "Nước rửa tay", look.main),
  // The bar of soap is shown above its carton. It spans y = 124 to 192, while the carton's upper
  // edge is at 352 - 110 - 70 * 0.42 = 212.6, so a taller or deeper carton would run into it.
  soap: look =>
    carton(look, {
      title: look.name(["Xà bông", "Xà phòng thơm"]),
      width: 220,
      height: 110,
      depth: 70,
    }) +
    at(
      200,
      158,
      solid(
        "M-84 0q0-34 40-34h88q40 0 40 34t-40 34h-88q-40 0-40-34z",
        look.pale,
        "flat",
        write(look.brand, 0, 8, 24, { fill: look.main, width: 120 }),
      ) + at(70, -34, circle(0, 0, 10, "#dcecf6") + circle(16, -14, 6, "#dcecf6")),
    ),
  // Tube and carton are each drawn around their own origin and placed only at the end, so either
  // can be moved, scaled or turned without touching its shapes.
  toothpaste: look => {
    // A band along the lower part of the tube, as long as the body from x = -150 to 76. It goes
    // between the colour of the upper part and the brand, so the brand stays on top.
    const stripe = path("M-150 16q110-30 226-8v28h-226z", look.accent);
    const tubeBody =
      solid(
        "M-150-40l12-2Q20-40 76-28v56Q20 40-138 42l-12-2z",
        "#fff",
        "flat",
        path("M-150-40l12-2Q20-40 76-28v20Q-40-30-150-8z", look.main) +
          stripe +
          write(look.brand, -40, 9, 30, { fill: look.deep, width: 170 }),
      ) + solid("M76-25h34q5 0 5 5v40q0 5-5 5H76z", look.deep, "flat");
    // The top and the side share the corner that leans 18 to the right and 20 up from the front.
    // The front is 330 wide and 70 high; if it changes, both of those faces have to follow.
    const cartonBox =
      path("M-160-36l18-20h330l-18 20z", look.pale) +
      path("M170-36l18-20v66l-18 24z", look.deep) +
      solid(
        "M-160-36h330v70h-330z",
        look.main,
        "flat",
        write(look.brand, -40, 10, 38, { width: 190 }) +
          write(look.name(["Bạc hà", "Trà xanh", "Than tre"]), 110, 8, 18, { width: 90 }),
      );
    // The carton stands behind and the tube, tilted by 3 degrees, lies before it. Scaled, the
    // carton ends at about y = 196 + 34 * 1.02 = 231 and the tube begins near 235, so the tube
    // hides hardly anything of the brand.
    return floorShadow(360, 200, 322) + at(194, 196, cartonBox, 1.02) + at(214, 280, tubeBody, 1.08, -3);
  },
  // Each pair of position and colour is typed as a list of strings or numbers, which is why x goes
  // through a plus sign and colour through a template: they give the compiler a number and a
  // string. The card lies under the brushes, 34 apart, and the shading over the full size of the
  // pack comes last, like the film in front of them.
  toothbrush: look =>
    floorShadow(190) +
    box(118, 56, 164, 296, 14, look.main) +
    box(132, 108, 136, 230, 10, "#fff", 'opacity=".9"') +
    write(look.brand, 200, 92, 28, { width: 140 }) +
    [
      [166, look.main],
      [200, look.accent],
      [234, look.deep],
    ]
      .map(
        ([x, colour]) =>
          solid(
            d`M${+x - 6} 200q-4-60-4-76q0-6 6-6h8q6 0 6 6 0 16-4 76l2 110q0 12-8 12t-8-12z`,
            `${colour}`,
            "round",
          ) +
          box(+x - 11, 122, 9, 42, 2, "#dff0fa") +
          line(d`M${+x - 11} 132h9M${+x - 11} 142h9M${+x - 11} 152h9`, "#9fc4da", 2),
      )
      .join("") +
    path("M118 70q0-14 14-14h136q14 0 14 14v268q0 14-14 14H132q-14 0-14-14z", "url(#flat)"),
  "face-wash": look =>
    tube(look, {
      title: look.name(["Sữa rửa mặt", "Kem chống nắng", "Kem dưỡng tay", "Kem cạo râu"]),
    }),
  "face-cream": look =>
    floorShadow(230) +
    solid(
      "M104 236q96 26 192 0v92q0 24-30 24H134q-30 0-30-24z",
      look.pale,
      "round",
      write(look.brand, 200, 300, 30, { fill: look.deep, width: 160 }) +
        write("Kem dưỡng da", 200, 324, 16, { fill: look.main }),
    ) +
    solid(
      "M98 186q0-12 12-14 90-14 180 0 12 2 12 14v46q-102 28-204 0z",
      look.choice.pick([look.main, "#d9b45a", look.deep]),
    ) +
    ellipse(200, 182, 98, 12, "#fff", 'opacity=".25"'),
  "trash-bags": look =>
    floorShadow(270) +
    [
      [112, 0],
      [200, 1],
      [288, 2],
    ]
      .map(
        ([x, i]) =>
          solid(
            d`M${x - 40} 170q40 16 80 0v166q-40 20-80 0z`,
            [look.main, look.deep, "#39424e"][i],
            "round",
          ) +
          ellipse(x, 170, 40, 11, "#fff", 'opacity=".5"') +
          ellipse(x, 170, 14, 4, "#0006"),
      )
      .join("") +
    solid(
      "M66 224q134 16 268 0v70q-134 16-268 0z",
      "#fff",
      "flat",
      write(look.brand, 200, 262, 30, { fill: look.deep, width: 200 }) +
        write("Túi rác tự hủy", 200, 286, 17, { fill: look.main }),
    ),
  "pet-food": look =>
    bag(look, {
      title: look.name(["Thức ăn cho mèo", "Thức ăn cho chó"]),
      fill: look.main,
      ink: "#fff",
      picture:
        path("M-34 30C-52-4-40-30-36-48l20 14h32l20-14c4 18 16 44-2 78q-34 22-68 0z", "#f6c88f") +
        circle(-14, -6, 5, "#3a2a20") +
        circle(14, -6, 5, "#3a2a20") +
        path("M-6 6H6L0 13z", "#e0527e") +
        line("M-10 18q5 6 10 0 5 6 10 0M-44 6l20 4M44 6l-20 4", "#3a2a20", 3),
    }),
  "insect-spray": look =>
    floorShadow(130) +
    solid(
      turned(
        [
          [34, 126],
          [42, 150],
          [42, 352],
        ],
        6,
      ),
      look.main,
      "round",
      path("M158 230h84v90h-84z", look.pale) +
        write(look.brand, 200, 200, 24, { width: 80 }) +
        write(look.name(["Xịt muỗi", "Xịt phòng", "Xịt côn trùng"]), 200, 282, 16, {
          width: 76,
          fill: look.deep,
        }),
    ) +
    solid("M170 76q0-14 12-14h36q12 0 12 14v52h-60z", look.deep),
};
