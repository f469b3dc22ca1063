/*
 * Maps names to functions that return a sign in the colour they are given. A sign carries no place
 * or final size: callers wrap it in `at`, for example at half scale on the wheel of fortune.
 * Details on top are mostly see-through black, which darkens any colour beneath, so a sign needs
 * just one colour.
 */
import { box, circle, line, path } from "./drawing";

/**
 * The lid ends at 4 and the two halves of the box start at 10, 8 apart, so the ribbon is simply
 * the background showing through.
 */
const gift = (colour: string) =>
  path("M-34-14h68v18h-68zM-28 10h24v30h-18q-6 0-6-6zM4 10h24v24q0 6-6 6H4z", colour) +
  line("M0-16C-6-40-34-40-28-24-24-16-10-16 0-16 10-16 24-16 28-24 34-40 6-40 0-16z", colour, 7);

/** One-coloured signs, about 80 wide around 0, 0. */
export const icons: Record<string, (colour: string) => string> = {
  gift,
  "flash-sale": colour => path("M12-44l-40 50h24l-10 38 42-52H4z", colour),
  // Both arcs bend inwards and cut the notches of the ticket. The two `h0` strokes have no length,
  // but their round caps make them the dots of a percent sign.
  voucher: colour =>
    path(
      "M-36-26h28a8 8 0 0 0 16 0h28q6 0 6 6v40q0 6-6 6H8a8 8 0 0 0-16 0h-28q-6 0-6-6v-40q0-6 6-6zM0-10v4m0 8v4m0 8v4",
      colour,
    ) + line("M14 8l14-16M16-8h0M26 8h0", "#0005", 6),
  game: colour =>
    path("M-22-22h44c24 0 30 52 14 54-10 2-14-14-22-14h-28c-8 0-12 16-22 14-16-2-10-54 14-54z", colour) +
    line("M-22-10v14M-29-3h14", "#0005", 6) +
    circle(16, -7, 5, "#0005") +
    circle(27, 3, 5, "#0005"),
  member: colour => path("M-40-18l20 16L0-30 20-2l20-16-8 46h-64z", colour),
  "check-price": colour =>
    line("M-34-16v-14h14M20-30h14v14M34 16v14H20M-20 30h-14V16M-40 0h80", colour, 7) +
    line("M-18-16v8M-6-16v8M6-16v8M18-16v8M-18 10v8M-6 10v8M6 10v8M18 10v8", colour, 5),
  leaflet: colour =>
    path("M-4-22C-16-32-30-32-42-28v52c12-4 26-4 38 6zM4-22C16-32 30-32 42-28v52c-12-4-26-4-38 6z", colour),
  // The white ring parts the wheels from the body, which has the same colour.
  delivery: colour =>
    path("M-44-24h48v42h-48zM10-12h16l16 18v12H10z", colour) +
    circle(-24, 22, 10, colour, 'stroke="#fff" stroke-width="4"') +
    circle(24, 22, 10, colour, 'stroke="#fff" stroke-width="4"'),
  fresh: colour => path("M-34 30C-44-20-8-44 40-38 44 8 18 40-20 26q4-24 30-38-34 10-44 42z", colour),
  news: colour =>
    path("M-34-30h56v54q0 8 8 8h-56q-8 0-8-8zM26-14h12v38q0 8-6 8t-6-8z", colour) +
    line("M-22-16h32M-22-2h32M-22 12h18", "#0005", 5),
  // The lower shape steps up to 20 between -10 and 10 to leave a doorway open.
  store: colour =>
    path(
      "M-34-32h68l10 26q-4 12-14 12t-15-10Q10 6 0 6t-15-10Q-20 6-30 6t-14-12zM-32 12h64v24h-22V20h-20v16h-22z",
      colour,
    ),
  // The teeth add up to 52, the width of the paper, so `z` closes the left side straight upwards.
  receipt: colour =>
    path("M-26-38h52v74l-9-7-8 7-9-7-9 7-8-7-9 7z", colour) +
    line("M-12-20h24M-12-6h24M-12 8h12", "#0005", 5),
  points: colour =>
    circle(0, 0, 38, colour) +
    path("M16-20C-2-19-14-6-13 9l-5 9a2 2 0 0 0 3 2L-10 11C6 12 18-2 16-20z", "#0005"),
  invite: colour =>
    circle(-14, -16, 14, colour) +
    path("M-42 30c0-20 10-30 28-30s28 10 28 30z", colour) +
    line("M28-20v24M16-8h24", colour, 8),
  favourite: colour => path("M0 34C-60-4-34-48 0-22 34-48 60-4 0 34z", colour),
  phone: colour =>
    path("M-20-40h40q8 0 8 8v64q0 8-8 8h-40q-8 0-8-8v-64q0-8 8-8z", colour) + line("M-8 28H8", "#0006", 5),
  // Tiles of 30 with 8 between them fill -34 to 34 both ways.
  category: colour =>
    [
      [-34, -34],
      [4, -34],
      [-34, 4],
      [4, 4],
    ]
      .map(([x, y]) => box(x, y, 30, 30, 8, colour))
      .join(""),
  card: colour =>
    box(-42, -28, 84, 56, 9, colour) + path("M-42-14h84v12h-84z", "#0005") + line("M-28 14h20", "#0005", 6),
  // Three faces of a cube, kept apart by gaps that stand in for its edges.
  order: colour =>
    path("M0-40l36 16L0-8-36-24zM-38-16l34 15v40l-30-14q-4-2-4-6zM38-16L4-1v40l30-14q4-2 4-6z", colour),
  // The bell ends at 24 and the clapper starts at 30, so the two read as separate parts.
  notification: colour =>
    path(
      "M0-38c-20 0-26 14-26 30 0 14-4 20-10 26-2 3 0 6 3 6h66c3 0 5-3 3-6-6-6-10-12-10-26 0-16-6-30-26-30zM-10 30h20a10 10 0 0 1-20 0z",
      colour,
    ),
};
