import { CLEAR, CONTROLS, elementsInSight, type Fault, linesOf } from "./findFaults";

/** How high the phone's own bars are, behind which a page goes on. */
export interface Bars {
  top: number;
  bottom: number;
}

/** What the phone's bars cover of a page that has been scrolled to its end. */
export function findUnderBars({ top, bottom }: Bars): Fault[] {
  const edge = innerHeight - bottom;
  const covered = elementsInSight().filter(element => {
    const control = element.matches(CONTROLS) ? [element.getBoundingClientRect()] : [];
    return [...linesOf(element), ...control].some(box => goesPast(edge, box) && isOnTop(element, box));
  });
  return [
    ...covered.map((element): Fault => ["under the phone's buttons", element.outerHTML]),
    ...(colourAt(innerWidth / 2, top / 2) === WHITE ? [["white behind the clock", ""] satisfies Fault] : []),
  ];
}

const WHITE = "rgb(255, 255, 255)";

/** Whether more of a line or a control than its edge lies there. What is as high as a card has its own lines. */
function goesPast(edge: number, { top, bottom, height }: DOMRect): boolean {
  return height > 0 && height < 200 && bottom > edge + 5 && top < innerHeight;
}

/** Whether nothing else covers its lower end. */
function isOnTop(element: HTMLElement, { left, width, bottom }: DOMRect): boolean {
  const seen = document.elementFromPoint(left + width / 2, Math.min(bottom, innerHeight) - 3);
  return seen !== null && (element.contains(seen) || seen.contains(element));
}

/** The colour of the ground at a point. None where it is a picture. */
function colourAt(x: number, y: number): string | undefined {
  for (const element of document.elementsFromPoint(x, y)) {
    const { backgroundImage, backgroundColor, borderTopColor } = getComputedStyle(element);
    if (element.matches("img, video, canvas, iframe") || backgroundImage !== "none") return undefined;
    const isBorder = y < element.getBoundingClientRect().top + element.clientTop;
    const colour = isBorder ? borderTopColor : backgroundColor;
    if (colour !== CLEAR) return colour;
  }
  return undefined;
}
