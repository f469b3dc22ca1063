import axe, { type NodeResult } from "axe-core";
import { appTranslations } from "~/locale/AppTranslations";

/** A broken rule, and what breaks it. */
export type Fault = [rule: string, where: string];

/** The faults of what is in sight now. Of a page that only has another size, those that can come of that. */
export async function findFaults({ isResized = false } = {}): Promise<Fault[]> {
  const elements = elementsInSight();
  const misplaced = findMisplaced(elements);
  if (isResized) return misplaced;
  return [
    ...findBlank(elements),
    ...misplaced,
    ...elements
      .flatMap(wordsOf)
      .filter(isKey)
      .map((words): Fault => ["text key", words]),
    ...(await runAxe()),
  ];
}

export function elementsInSight(): HTMLElement[] {
  return [...document.querySelectorAll<HTMLElement>("#root :not([inert], [inert] *)")].filter(element =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
  );
}

/** What has no room, or takes it from something else. */
function findMisplaced(elements: HTMLElement[]): Fault[] {
  return [
    ...elements.filter(isCut).map((element): Fault => ["wider than the screen", element.outerHTML]),
    ...findDead(elements).map((element): Fault => ["can't be tapped", element.outerHTML]),
    ...elements.filter(hasHalfLines).map((element): Fault => ["cut text", element.outerHTML]),
    ...elements.filter(isSqueezed).map((element): Fault => ["squeezed icon", element.outerHTML]),
    ...findTouching(elements).map((words): Fault => ["texts touch", words]),
  ];
}

/** A page that has nothing but its title. */
function findBlank(elements: HTMLElement[]): Fault[] {
  const body = elements.filter(element => !element.closest("header"));
  const isFilled = body.some(
    element => element.matches("img, svg, canvas, iframe, input") || wordsOf(element).length > 0,
  );
  return isFilled ? [] : [["blank", ""]];
}

/** What lies beyond the edge as a whole waits there for a swipe. */
function isCut(element: HTMLElement): boolean {
  const { left, right, width } = element.getBoundingClientRect();
  const isPartlyOut = (left < -1 && right > 1) || (right > innerWidth + 1 && left < innerWidth - 1);
  return width > 0 && isPartlyOut && !scrollsSideways(element);
}

export const CONTROLS =
  "a, button, input, select, textarea, [role=button], [role=tab], [role=radio], [role=option]";

/** The controls that lie under something else, also in the middle of the screen. */
function findDead(elements: HTMLElement[]): HTMLElement[] {
  const places = elements.map(({ scrollLeft: left, scrollTop: top }) => ({ left, top }));
  const dead = elements.filter(element => element.matches(CONTROLS) && !canBeTapped(element));
  elements.forEach((element, i) => void element.scrollTo({ ...places[i], behavior: "instant" }));
  return dead;
}

/** Whether a tap on one of nine points reaches it, or its label. */
function canBeTapped(control: HTMLElement): boolean {
  control.scrollIntoView({ block: "center", inline: "center", behavior: "instant" });
  const { left, top, width, height } = control.getBoundingClientRect();
  const shares = [0.1, 0.5, 0.9];
  return shares.some(x =>
    shares.some(y => {
      const hit = document.elementFromPoint(left + x * width, top + y * height);
      return control.contains(hit) || hit?.closest("label")?.control === control;
    }),
  );
}

/** Whether half a line of an element's own text lies behind an edge. One that scrolls or fades out is fine. */
function hasHalfLines(element: HTMLElement): boolean {
  const lines = linesOf(element);
  if (lines.length === 0) return false;
  for (let frame: Element | null = element; frame; frame = frame.parentElement) {
    const { overflowY, maskImage } = getComputedStyle(frame);
    if (/auto|scroll/.test(overflowY) || maskImage !== "none") return false;
    if (overflowY === "visible") continue;
    const { top, bottom, height } = frame.getBoundingClientRect();
    if (height <= 1) return false;
    const isHalf = (line: DOMRect) => {
      const seen = Math.min(line.bottom, bottom) - Math.max(line.top, top);
      return seen > 2 && seen < 0.8 * line.height;
    };
    if (lines.some(isHalf)) return true;
  }
  return false;
}

/** Whether what stands beside an icon has taken some of its width. Larger pictures may fit their place. */
function isSqueezed(element: HTMLElement): boolean {
  const width = Number(element.getAttribute("width"));
  return element.matches("svg, img") && width <= 48 && element.getBoundingClientRect().width < 0.9 * width;
}

/** A line of text or a button, and what it moves and is cut off with. */
interface Box {
  element: HTMLElement;
  rect: DOMRect;
  frame: Element | null;
}

/** The texts that run into another one, or into a button, over the whole length of the page. */
function findTouching(elements: HTMLElement[]): string[] {
  const lines = elements.flatMap(element => linesOf(element).map(rect => boxOf(element, rect)));
  const buttons = elements
    .filter(element => element.matches("a, button") && getComputedStyle(element).backgroundColor !== CLEAR)
    .map(element => boxOf(element, element.getBoundingClientRect()));
  return lines.flatMap((line, i) =>
    [...lines.slice(i + 1), ...buttons]
      .filter(other => touch(line, other))
      .map(({ element }) => `"${line.element.textContent}" and "${element.textContent}"`),
  );
}

export const CLEAR = "rgba(0, 0, 0, 0)";

function touch(one: Box, other: Box): boolean {
  if (one.frame !== other.frame || one.element.contains(other.element)) return false;
  if (other.element.contains(one.element)) return false;
  const width = Math.min(one.rect.right, other.rect.right) - Math.max(one.rect.left, other.rect.left);
  const height = Math.min(one.rect.bottom, other.rect.bottom) - Math.max(one.rect.top, other.rect.top);
  return width > 1 && height > 2;
}

/** What is beyond the edge of an element that hides it touches nothing. */
function boxOf(element: HTMLElement, { left, top, right, bottom }: DOMRect): Box {
  let frame: Element | null = element;
  for (; frame; frame = frame.parentElement) {
    const { overflow, position } = getComputedStyle(frame);
    if (/auto|scroll/.test(overflow) || /sticky|fixed/.test(position)) break;
    if (overflow === "visible") continue;
    const edge = frame.getBoundingClientRect();
    [left, top] = [Math.max(left, edge.left), Math.max(top, edge.top)];
    [right, bottom] = [Math.min(right, edge.right), Math.min(bottom, edge.bottom)];
  }
  return {
    element,
    rect: new DOMRect(left, top, Math.max(0, right - left), Math.max(0, bottom - top)),
    frame,
  };
}

/** Whether it stands in a strip that is there to be moved sideways. */
function scrollsSideways(element: HTMLElement): boolean {
  for (let strip = element.parentElement; strip; strip = strip.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(strip);
    if (/auto|scroll/.test(overflowX) && overflowY === "hidden") return true;
  }
  return false;
}

/** The texts that stand in an element itself, also those for assistive technology. */
function wordsOf(element: HTMLElement): string[] {
  const nodes = [...element.childNodes].filter(isText);
  const attributes = ["aria-label", "alt", "placeholder", "title"].map(name => element.getAttribute(name));
  return [...nodes.map(node => node.nodeValue), ...attributes].flatMap(words => words?.trim() || []);
}

/** The places of the lines that its own text takes. */
export function linesOf(element: HTMLElement): DOMRect[] {
  const range = document.createRange();
  return [...element.childNodes].filter(isText).flatMap(node => {
    range.selectNodeContents(node);
    return [...range.getClientRects()];
  });
}

const isText = (node: Node) => node.nodeType === Node.TEXT_NODE && node.nodeValue?.trim() !== "";

/** Whether a shopper reads the name of a text in its place. */
function isKey(words: string): boolean {
  if (URL.canParse(words)) return false;
  const { [words]: meant = words } = appTranslations.localisedValues;
  return meant !== words || /[\p{L}\d]_[\p{L}\d]/u.test(words);
}

async function runAxe(): Promise<Fault[]> {
  const { violations, incomplete } = await axe.run(
    { exclude: ["[inert]"] },
    {
      resultTypes: ["violations", "incomplete"],
      iframes: false,
      // The browser itself lets the keyboard into everything that scrolls.
      rules: { "scrollable-region-focusable": { enabled: false } },
    },
  );
  const faults = violations.map(rule => ({ ...rule, nodes: rule.nodes.filter(node => !isBrand(node)) }));
  const doubts = incomplete.map(rule => ({ ...rule, nodes: rule.nodes.filter(isInvisible) }));
  return [...faults, ...doubts].flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }): Fault => [id, `${html} ${failureSummary}`]),
  );
}

/** White and the brand's red are a little too near, and stay: a bold text is red on white, and any is white on red. */
const isBrand = ({ any }: NodeResult) =>
  any.some(
    ({ data }) =>
      (data?.fgColor === "#ffffff" && data.bgColor === "#ed1c24") ||
      (data?.fgColor === "#ed1c24" && data.bgColor === "#ffffff" && data.fontWeight === "bold"),
  );

/** The checker only doubts a text in the colour of what is behind it. The field under the cells of a code has one. */
const isInvisible = ({ any, html }: NodeResult) =>
  any.some(({ data }) => data?.messageKey === "equalRatio") && !html.startsWith("<input");
