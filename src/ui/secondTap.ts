/** How long after a tap another one at the same place belongs to it, in milliseconds. */
const DOUBLE = 500;
/** The same where one of the two is on a button that orders: it stands in `data-orders`. */
const ORDER = 1000;
/** A tap on a label clicks its field as well, at once. No finger is as fast. */
const AT_ONCE = 50;
/** How far from the first the second one may come, in CSS pixels. */
const REACH = 16;

/**
 * Keeps the second tap of a double one from what the first has brought under the finger: it was meant for what stood
 * there before. Only the arrows of pages that lie on each other may be tapped as fast as the shopper likes. After a
 * button that orders, all taps belong to it until there is a pause. Returns how to end it.
 */
export function guardSecondTap(): () => void {
  const shield = document.createElement("div");
  Object.assign(shield.style, { position: "fixed", zIndex: "9999", padding: `${REACH}px` });
  let frame = 0;
  let tapped: Element = shield;
  let first = { clientX: 0, clientY: 0, timeStamp: -ORDER };

  const isMeant = (there?: Element) =>
    tapped.contains(there ?? null) || (tapped.matches("[data-back]") && there?.closest("[data-back]"));
  const isSecond = (wait: number, there?: Element) =>
    wait < (orders(tapped) || orders(there) ? ORDER : DOUBLE) && !isMeant(there);

  const look = () => {
    const { clientX, clientY, timeStamp } = first;
    const wait = performance.now() - timeStamp;
    const there = document.elementsFromPoint(clientX, clientY).find(element => element !== shield);
    if (wait < ORDER) frame = requestAnimationFrame(look);
    if (!isSecond(wait, there)) return shield.remove();
    if (shield.isConnected) return;
    Object.assign(shield.style, { left: `${clientX - REACH}px`, top: `${clientY - REACH}px` });
    document.body.append(shield);
  };

  const guard = (event: MouseEvent) => {
    const { target, clientX, clientY, timeStamp } = event;
    // Enter and the space key give a click without a place.
    if (event.detail === 0 || !(target instanceof Element)) return;
    const wait = timeStamp - first.timeStamp;
    const slip = Math.max(Math.abs(clientX - first.clientX), Math.abs(clientY - first.clientY));
    // A busy phone may take the tap before it draws the shield.
    if (target === shield || (wait > AT_ONCE && slip <= REACH && isSecond(wait, target))) {
      event.preventDefault();
      event.stopImmediatePropagation();
      if (orders(tapped)) first.timeStamp = timeStamp;
      return;
    }
    cancelAnimationFrame(frame);
    shield.remove();
    tapped = target.closest("button, a, label") ?? target;
    first = { clientX, clientY, timeStamp };
    frame = requestAnimationFrame(look);
  };
  document.addEventListener("click", guard, true);
  return () => document.removeEventListener("click", guard, true);
}

const orders = (there?: Element) => there?.closest("[data-orders]");
