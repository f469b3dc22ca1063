/*
 * Draws the general kinds of packaging, such as bottles, cans, jars, cartons and bags, as SVG
 * markup to be filled with a product's title and colours. The shapes stand on y = 352 around x =
 * 200, and their heights are measured upwards from there; the tray, seen from above, is the
 * exception. Round containers get their outline from turned and their label from band, and several
 * kinds leave the lettering to print, which adds a picked ornament. A Look goes through all of it
 * and supplies the brand, the colours and the variation, so no state is kept here.
 */
import type { Choice } from "../choose";
import { at, box, circle, d, ellipse, floorShadow, inLines, line, path, solid, write } from "../drawing";
import type { Colours } from "../vendorBrands";

/** What tells one product from another of its kind. */
export interface Look extends Colours {
  /**
   * The maker's name as it is printed on the pack.
   */
  brand: string;
  /**
   * The source of all variation in these drawings: colours, ornaments and small changes of width
   * or height are asked of it.
   */
  choice: Choice;
  /** The one of these names that the slug spells, else any. */
  name(names: string[]): string;
}

/**
 * The outline of something turned on a lathe, upright around x = 200: half widths at heights, from top to bottom,
 * joined by soft shoulders.
 */
export function turned(profile: [halfWidth: number, y: number][], foot = 10) {
  // The first point gives the opening. An empty profile throws here.
  const [[top, topY]] = profile;
  // The last half width sets the flat bottom; it should be larger than foot, or the two lower
  // corners would cross.
  const [width] = profile[profile.length - 1];
  // The path runs down the right side, along the bottom and up the left. So right grows at its
  // end, while left is put together backwards, each new piece going in front.
  let right = "";
  let left = "";
  for (let index = 1; index < profile.length; index++) {
    const [from, fromY] = profile[index - 1];
    const [to, toY] = profile[index];
    // Both control points sit halfway between the two heights, straight below one end and straight
    // above the other. The curve therefore leaves and arrives upright, and neighbouring pieces
    // join without a corner. From 38 at y = 134 to 44 at 152 the middle is 143, which gives a
    // curve through 238, 143 and 244, 143 to 244, 152.
    const middle = (fromY + toY) / 2;
    // Only the last piece stops short by foot, to leave room for the rounded corner: with a bottom
    // at 352 and a foot of 10 it ends at 342. The last piece has to be higher than foot.
    const end = index === profile.length - 1 ? toY - foot : toY;
    right += d`C${200 + from} ${middle} ${200 + to} ${middle} ${200 + to} ${end}`;
    // The left piece names only its upper end, fromY, because it starts wherever the pen is: at
    // the end of the corner for the lowest piece, and at the end of the piece below for the
    // others.
    left = d`C${200 - to} ${middle} ${200 - from} ${middle} ${200 - from} ${fromY}` + left;
  }
  return d`M${200 - top} ${topY}H${200 + top}${right}q0 ${foot} ${-foot} ${foot}H${200 - width + foot}q${-foot} 0 ${-foot} ${-foot}${left}z`;
}

/** A band around something turned, bent as if seen a little from above. */
export const band = (halfWidth: number, top: number, bottom: number, fill: string, bend = 7) =>
  path(
    d`M${200 - halfWidth} ${top}q${halfWidth} ${bend * 2} ${halfWidth * 2} 0V${bottom}q${-halfWidth} ${bend * 2} ${-halfWidth * 2} 0z`,
    fill,
  );

/**
 * One of these is picked for each print. They get the middle of the label and its size and work in
 * parts of it, so they fit labels of any size.
 */
const ornaments: ((look: Look, x: number, y: number, width: number, height: number) => string)[] = [
  ({ deep }, x, y, width, height) =>
    path(
      d`M${x - width / 2} ${y + height * 0.22}q${width / 2} ${-height * 0.26} ${width} 0V${y + height / 2}h${-width}z`,
      deep,
    ),
  ({ accent }, x, y, width, height) => circle(x + width * 0.3, y + height * 0.32, width * 0.16, accent),
  ({ accent }, x, y, width, height) => box(x - width / 2, y + height * 0.3, width, height * 0.08, 0, accent),
  ({ deep, accent }, x, y, width, height) =>
    path(
      d`M${x - width / 2} ${y + height / 2}V${y + height * 0.12}l${width} ${height * 0.2}v${height * 0.18}z`,
      deep,
    ) + line(d`M${x - width / 2} ${y + height * 0.1}l${width} ${height * 0.2}`, accent, 4),
  ({ pale }, x, y, width, height) =>
    [-0.3, 0, 0.3].map(step => circle(x + width * step, y + height * 0.36, width * 0.07, pale)).join(""),
];

/** The maker, the name of the product and an ornament, printed on a label with its middle at x, y. */
export function print(
  look: Look,
  title: string,
  x: number,
  y: number,
  width: number,
  height: number,
  ink = "#fff",
) {
  const size = Math.min(height * 0.24, 44);
  const lines = inLines(title);
  // The ornament is painted first so that it never covers the words. On a label 170 high around y
  // = 250, the brand stands at 222.8 and the title's lines at 256.8, 282.1 and so on.
  return (
    look.choice.pick(ornaments)(look, x, y, width, height) +
    write(look.brand, x, y - height * 0.16, size, { fill: ink, width: width * 0.86 }) +
    lines
      .map((words, index) =>
        write(words, x, y + height * 0.04 + index * size * 0.62, size * 0.6, {
          fill: ink,
          width: width * 0.84,
        }),
      )
      .join("")
  );
}

interface Bottle {
  title: string;
  /** The colour of the bottle with what is in it. */
  fill: string;
  /**
   * Colour of the cap; the main colour if left out.
   */
  cap?: string;
  /**
   * Half the width of the neck, unlike width, which is the full one. The cap is 4 wider on each
   * side.
   */
  neck?: number;
  /**
   * Full width before the variation, which takes it to between 92 and 110 percent.
   */
  width?: number;
  height?: number;
  /** How high the label stands, as a part of the bottle. */
  label?: [top: number, bottom: number];
  /**
   * Colour of the label band, on which ink has to be readable.
   */
  paper?: string;
  ink?: string;
}

export function bottle(
  look: Look,
  {
    title,
    fill,
    cap = look.main,
    neck = 20,
    width = 100,
    height = 300,
    label = [0.45, 0.82],
    paper = look.main,
    ink = "#fff",
  }: Bottle,
) {
  // For the usual width of 100 this is between 46 and 55.
  const half = (width * look.choice.between(0.92, 1.1)) / 2;
  // The bottom stays at 352 and only the top moves: a height of 300 puts it between 46 and 70.
  const top = 352 - height * look.choice.between(0.94, 1.02);
  // Turns a part of the height into a y, with 0 at the top and 1 at the bottom. With the top at
  // 52, 0.45 gives 187.
  const y = (part: number) => top + (352 - top) * part;
  // The points must go downwards. The first is a fixed 14 below the top and the second at 16
  // percent, so a bottle needs to be more than about 88 high.
  const outline = turned([
    [neck * 0.9, top + 14],
    [neck, y(0.16)],
    [half, y(0.4)],
    [half, 352],
  ]);
  // The cap is painted after the bottle and reaches from top - 6 to top + 26, which hides the open
  // end of the neck at top + 14. The print is set 8 below the middle of the label, as the band's
  // edges sag.
  return (
    floorShadow(half * 2.7) +
    solid(
      outline,
      fill,
      "round",
      band(half, y(label[0]), y(label[1]), paper, 4) +
        print(look, title, 200, y((label[0] + label[1]) / 2) + 8, half * 2, y(label[1]) - y(label[0]), ink),
    ) +
    solid(d`M${200 - neck - 4} ${top}q0-6 6-6h${neck * 2 - 4}q6 0 6 6v26h${-neck * 2 - 8}z`, cap)
  );
}

interface Can {
  title: string;
  width?: number;
  height?: number;
  fill?: string;
  /**
   * Placed as it is, in the coordinates of the whole canvas. Packets, cartons and bags move and
   * scale their picture instead, so one made for them would not fit here.
   */
  picture?: string;
}

export function can(look: Look, { title, width = 138, height = 276, fill = look.main, picture = "" }: Can) {
  const half = width / 2;
  const top = 352 - height;
  // The print gets no ink of its own and comes out white, so fill should be dark enough. The two
  // ellipses close the top; the outer one has the same half width, half - 7, as the first point of
  // the outline.
  return (
    floorShadow(width * 1.3) +
    solid(
      turned(
        [
          [half - 7, top],
          [half, top + 18],
          [half, 338],
          [half - 8, 352],
        ],
        4,
      ),
      "#c8ccd2",
      "round",
      band(half, top + 14, 334, fill, 5) +
        picture +
        print(look, title, 200, top + height * 0.52, width, height * 0.6),
    ) +
    ellipse(200, top, half - 7, 8, "#e6e9ed") +
    ellipse(200, top + 1, half - 13, 5, "#b3b8c0")
  );
}

interface Jar {
  title: string;
  /**
   * Colour of the whole jar, which stays visible above and below the label.
   */
  content: string;
  width?: number;
  height?: number;
  lid?: string;
}

export function jar(look: Look, { title, content, width = 186, height = 236, lid = look.deep }: Jar) {
  // Between 87.4 and 100.4 for the usual width of 186.
  const half = (width / 2) * look.choice.between(0.94, 1.08);
  const top = 352 - height;
  // The label runs from top + 74 to 326, so 252 - top is its height; a jar 236 high has it from
  // 190 to 326, which is 136. The jar must be more than 100 high for any label to be left. The lid
  // is drawn last, over the opening at top + 20.
  return (
    floorShadow(half * 2.5) +
    solid(
      turned(
        [
          [half - 14, top + 20],
          [half, top + 52],
          [half, 352],
        ],
        16,
      ),
      content,
      "round",
      band(half, top + 74, 326, look.pale, 5) +
        print(look, title, 200, top + 74 + (326 - top - 74) / 2 + 4, half * 2, 252 - top, look.deep),
    ) +
    solid(
      d`M${200 - half + 6} ${top + 4}q0-10 10-10h${half * 2 - 32}q10 0 10 10v24q0 5-5 5h${-half * 2 + 22}q-5 0-5-5z`,
      lid,
    )
  );
}

interface Packet {
  title: string;
  width?: number;
  height?: number;
  fill?: string;
  /** What the packet shows of its content, around 0, 0 and about 100 wide. */
  picture?: string;
}

/** A pillow packet: crimped above and below, blown up between. */
export function packet(
  look: Look,
  { title, width = 220, height = 280, fill = look.main, picture = "" }: Packet,
) {
  const half = width / 2;
  const top = 352 - height;
  // Nine short strokes, evenly spread and 14 in from either side: for a width of 220 they stand 24
  // apart, from x = 104 to 296.
  const crimp = (y: number) =>
    Array.from({ length: 9 }, (_, i) => d`M${200 - half + 14 + (i * (width - 28)) / 8} ${y}v12`).join("");
  // Straight strips of 18 at both ends, with sides between them that swell by 5 at the middle. The
  // parts 18, height - 36 and 18 add up to height, so the lower edge falls on 352.
  const outline = d`M${200 - half + 6} ${top}h${width - 12}v18q10 ${height * 0.45} 0 ${height - 36}v18h${12 - width}v-18q-10 ${-height * 0.45} 0 ${36 - height}z`;
  // The crimps stay inside the straight strips, from top + 3 to top + 15 and from 337 to 349. The
  // picture is scaled by width / 210, so 1.05 for the usual packet.
  return (
    floorShadow(width * 1.2) +
    solid(
      outline,
      fill,
      "flat",
      path(
        d`M${200 - half + 2} ${top + height * 0.56}q${half} -44 ${width - 4} 0l-6 ${height * 0.44}h${12 - width}z`,
        look.pale,
      ) +
        write(look.brand, 200, top + height * 0.22, 46, { width: width * 0.8 }) +
        write(title, 200, top + height * 0.35, 24, {
          width: width * 0.8,
          fill: look.accent,
        }) +
        `<g transform="translate(200 ${Math.round(top + height * 0.7)}) scale(${(width / 210).toFixed(2)})">${picture}</g>`,
    ) +
    line(crimp(top + 3) + crimp(337), "#fff", 1.5, 'opacity=".5"') +
    line(d`M${200 - half + 26} ${top + 34}q6 ${height * 0.4} 0 ${height - 78}`, "#fff", 7, 'opacity=".35"')
  );
}

interface Carton {
  title: string;
  width?: number;
  height?: number;
  /**
   * How far the side reaches to the right; the slant of the top follows from it.
   */
  depth?: number;
  fill?: string;
  /**
   * Drawn around 0, 0. When there is one, the print moves up and gets smaller to make room.
   */
  picture?: string;
  ink?: string;
}

/** A box that shows its front, a side and its top. */
export function carton(
  look: Look,
  { title, width = 170, height = 240, depth = 44, fill = look.main, picture = "", ink = "#fff" }: Carton,
) {
  // Centres front and side together, not the front alone: with 170 and 44 the front runs from 93
  // to 263 and the side on to 307.
  const left = 200 - (width + depth) / 2;
  const top = 352 - height;
  // How much higher the back edge of the top is than the front one, 18.5 for a depth of 44.
  const lift = depth * 0.42;
  // Side and top are painted in fill and then again in see-through black or white, so one colour
  // gives three tones. The side's lower back corner is 1.4 lifts above the floor, and its last
  // stroke comes back to 352 at the front. With an empty picture the last part is an empty string
  // and adds nothing.
  return (
    floorShadow((width + depth) * 1.25) +
    path(d`M${left + width} ${top}l${depth} ${-lift}v${height - lift * 0.4}l${-depth} ${lift * 1.4}z`, fill) +
    path(
      d`M${left + width} ${top}l${depth} ${-lift}v${height - lift * 0.4}l${-depth} ${lift * 1.4}z`,
      "#000",
      'opacity=".24"',
    ) +
    path(d`M${left} ${top}l${depth} ${-lift}h${width}l${-depth} ${lift}z`, fill) +
    path(d`M${left} ${top}l${depth} ${-lift}h${width}l${-depth} ${lift}z`, "#fff", 'opacity=".35"') +
    solid(
      d`M${left} ${top}h${width}V352h${-width}z`,
      fill,
      "flat",
      print(
        look,
        title,
        left + width / 2,
        top + height * (picture ? 0.3 : 0.46),
        width,
        height * (picture ? 0.5 : 0.7),
        ink,
      ) +
        (picture &&
          `<g transform="translate(${Math.round(left + width / 2)} ${Math.round(top + height * 0.72)}) scale(${(width / 190).toFixed(2)})">${picture}</g>`),
    )
  );
}

/** A milk carton with its folded roof. */
export function gable(look: Look, title: string, fill = "#fff", picture = "") {
  // Only the width varies, from 110.9 to 125.1. The heights are fixed: the front from 146 to 352
  // and the roof's strip from 66 to 92.
  const width = 118 * look.choice.between(0.94, 1.06);
  // 46 is the depth of the side, which appears again in the side and roof paths and has to change
  // with them.
  const left = 200 - (width + 46) / 2;
  return (
    floorShadow(210) +
    path(d`M${left + width} 146l46-14v204l-46 16z`, fill) +
    path(d`M${left + width} 146l46-14v204l-46 16z`, look.deep, 'opacity=".28"') +
    path(d`M${left + width} 146l26-56 20 42z`, look.deep) +
    path(d`M${left} 146l26-56h${width}l-26 56z`, look.main) +
    path(d`M${left + 24} 66h${width + 4}v26h${-width - 4}z`, look.deep) +
    circle(left + width * 0.62, 118, 15, "#fff") +
    circle(left + width * 0.62, 115, 13, look.accent) +
    solid(
      d`M${left} 146h${width}v206h${-width}z`,
      fill,
      "flat",
      path(d`M${left} 262q${width / 2} -50 ${width} -8V352h${-width}z`, look.main) +
        write(look.brand, left + width / 2, 186, 30, { fill: look.deep, width: width * 0.86 }) +
        write(title, left + width / 2, 212, 18, { fill: look.deep, width: width * 0.86 }) +
        `<g transform="translate(${Math.round(left + width / 2)} 298) scale(.62)">${picture}</g>`,
    )
  );
}

interface Tube {
  title: string;
  fill?: string;
  cap?: string;
  ink?: string;
}

/** A tube that stands on its cap. */
export function tube(look: Look, { title, fill = "#fff", cap = look.main, ink = look.deep }: Tube) {
  // Between 48.6 and 59.4. The flat end at the top is 8 wider on each side, and the lower end 14
  // narrower.
  const half = 54 * look.choice.between(0.9, 1.1);
  // The cap begins at y = 304, where the tube ends, and is 2 wider on each side. It goes down to
  // 352, so the tube stands on it.
  return (
    floorShadow(150) +
    solid(
      d`M${200 - half - 8} 74h${half * 2 + 16}v16C${200 + half + 6} 190 ${200 + half - 8} 260 ${200 + half - 14} 304h${-half * 2 + 28}C${200 - half + 8} 260 ${200 - half - 6} 190 ${200 - half - 8} 90z`,
      fill,
      "round",
      path(d`M${200 - half - 8} 74h${half * 2 + 16}v16h${-half * 2 - 16}z`, look.main) +
        print(look, title, 200, 190, half * 1.9, 160, ink),
    ) +
    solid(d`M${200 - half + 12} 304h${half * 2 - 24}l-4 42q-1 6-7 6h${-half * 2 + 46}q-6 0-7-6z`, cap)
  );
}

interface Bag {
  title: string;
  width?: number;
  height?: number;
  fill?: string;
  picture?: string;
  /**
   * Colour of the brand only. Callers that fill the bag with the main colour pass white, as the
   * usual deep ink is meant for a pale bag.
   */
  ink?: string;
}

/** A full sack or stand-up pouch, heavier below than above. */
export function bag(
  look: Look,
  { title, width = 210, height = 286, fill = look.pale, picture = "", ink = look.deep }: Bag,
) {
  const half = width / 2;
  const top = 352 - height;
  // The upper corners, 18 in from the full width: 113 and 287 for a width of 210.
  const [left, right] = [200 - half + 18, 200 + half - 18];
  // The sides lean outwards to end 16 beyond the upper corners at y = 330, and rounded corners of
  // 22 lead down to 352.
  const outline = d`M${left} ${top}H${right}C${right + 8} ${top + height * 0.25} ${right + 26} ${top + height * 0.5} ${right + 16} 330q-4 22-24 22H${left + 8}q-20 0-24-22C${left - 26} ${top + height * 0.5} ${left - 8} ${top + height * 0.25} ${left} ${top}z`;
  // The title is in the main colour unless the bag itself is, in which case it turns pale so as
  // not to vanish. The picture is scaled by width / 230 and set at 58 percent of the height, so at
  // y = 232 for a bag 286 high.
  return (
    floorShadow(width * 1.35) +
    solid(
      outline,
      fill,
      "round",
      path(
        d`M${200 - half - 8} ${top + height * 0.74}q${half + 8} 30 ${width + 16} 0V352H${192 - half}z`,
        look.main,
      ) +
        path(d`M${200 - half} ${top}h${width}v24h${-width}z`, look.main) +
        write(look.brand, 200, top + height * 0.27, 42, { fill: ink, width: width * 0.78 }) +
        write(title, 200, top + height * 0.38, 25, {
          fill: fill === look.main ? look.pale : look.main,
          width: width * 0.74,
        }) +
        `<g transform="translate(200 ${Math.round(top + height * 0.58)}) scale(${(width / 230).toFixed(2)})">${picture}</g>`,
    ) +
    line(d`M${left + 4} ${top + 12}H${right - 4}`, "#fff", 2, 'stroke-dasharray="5 6" opacity=".8"')
  );
}

/** A soft block of things in printed film: paper rolls, nappies. */
export function bundle(look: Look, title: string, picture: string, width = 260, height = 210) {
  const left = 200 - width / 2;
  const top = 352 - height;
  // The handle comes first, so the block covers its ends at top + 4. The picture is moved to 74
  // percent of the height but not scaled, so it has to be drawn in its final size and fit the
  // width given.
  return (
    floorShadow(width * 1.2) +
    line(d`M176 ${top + 4}q24 -40 48 0`, look.deep, 9, 'opacity=".7"') +
    solid(
      d`M${left + 24} ${top}h${width - 48}q24 0 26 26q8 ${height / 2 - 26} 0 ${height - 52}q-2 26-26 26H${left + 24}q-24 0-26-26q-8 ${26 - height / 2} 0 ${52 - height}q2-26 26-26z`,
      look.main,
      "flat",
      path(
        d`M${left - 4} ${top + height * 0.62}q${width / 2} -50 ${width + 8} 0V344q-2 8-18 8H${left + 18}z`,
        look.pale,
      ) +
        write(look.brand, 200, top + height * 0.28, 40, { width: width * 0.7 }) +
        write(title, 200, top + height * 0.43, 22, { width: width * 0.7 }) +
        `<g transform="translate(200 ${Math.round(top + height * 0.74)})">${picture}</g>`,
    ) +
    line(d`M${left + 20} ${top + 30}q-6 ${height / 2 - 30} 0 ${height - 60}`, "#fff", 6, 'opacity=".4"')
  );
}

/** A tray in clear film with a price label, as the fresh counter packs it. */
export function tray(look: Look, content: string) {
  const foam = look.choice.pick(["#f4f6f7", "#2f343b", "#f4f6f7", "#3f7f4a"]);
  // Serves as tray, as contour and as film, so the three stay in line.
  const rim = "M40 140q0-20 20-20h280q20 0 20 20l-10 172q-1 18-20 18H70q-19 0-20-18z";
  // The content is drawn for the whole canvas. Its point 200, 238 is moved to 200, 224 and
  // everything grows by 1.08 around it, so a floor at y = 340 ends up at 224 + 102 * 1.08 = 334.
  // The film's shading and gleam go over the content, and the price label lies on top of the film.
  return (
    floorShadow(360, 200, 336) +
    path(rim, foam) +
    line(rim, "#0003", 2) +
    path("M58 148q0-12 12-12h260q12 0 12 12l-8 150q-1 14-16 14H82q-15 0-16-14z", "#000", 'opacity=".14"') +
    at(200, 224, at(-200, -238, content), 1.08) +
    path(rim, "url(#flat)", 'opacity=".8"') +
    line("M78 156q50-14 100-9M306 306q28-8 32-66", "#fff", 6, 'opacity=".5"') +
    at(
      286,
      284,
      box(-58, -34, 116, 70, 5, "#fff") +
        path("M-58-29q0-5 5-5H53q5 0 5 5v15H-58z", look.main) +
        write(look.brand, 0, -19, 14, { width: 104 }) +
        line("M-46-4v28M-40-4v28M-35-4v28M-28-4v28M-24-4v28M-17-4v28M-11-4v28", "#333", 2.6) +
        line("M4 0h42M4 14h26", "#b8bec4", 6),
      1,
      -4,
    )
  );
}
