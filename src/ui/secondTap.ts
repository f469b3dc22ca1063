/** How long after a tap another one at the same place belongs to it, in milliseconds. */
const DOUBLE = 500;
/** A tap on a label clicks its field as well, at once. No finger is as fast. */
const AT_ONCE = 50;
/** How far from the first the second one may come, in CSS pixels. */
const REACH = 16;

/**
 * Keeps the second tap of a double one from what the first has brought under the finger: it was meant for what stood
 * there before. Only the arrows of pages that lie on each other may be tapped as fast as the shopper likes. Returns how to
 * end it.
 */
export function guardSecondTap(): () => void {
  const shield = document.createElement("div");
  Object.assign(shield.style, { position: "fixed", zIndex: "9999", padding: `${REACH}px` });
  let frame = 0;
  let tapped: Element = shield;
  let first = { clientX: 0, clientY: 0, timeStamp: -DOUBLE };

  const isMeant = (there: Element | null) =>
    tapped.contains(there) || (tapped.matches("[data-back]") && there?.closest("[data-back]"));

  const look = () => {
    const { clientX, clientY, timeStamp } = first;
    if (performance.now() > timeStamp + DOUBLE) return shield.remove();
    frame = requestAnimationFrame(look);
    if (shield.isConnected || isMeant(document.elementFromPoint(clientX, clientY))) return;
    Object.assign(shield.style, { left: `${clientX - REACH}px`, top: `${clientY - REACH}px` });
    document.body.append(shield);
  };

  const guard = (event: MouseEvent) => {
    const { target, clientX, clientY, timeStamp } = event;
    // Enter and the space key give a click without a place.
    if (event.detail === 0 || !(target instanceof Element) || target === shield) return;
    const wait = timeStamp - first.timeStamp;
    const slip = Math.max(Math.abs(clientX - first.clientX), Math.abs(clientY - first.clientY));
    // A busy phone may take the tap before it draws the shield.
    if (wait > AT_ONCE && wait < DOUBLE && slip <= REACH && !isMeant(target)) {
      event.preventDefault();
      event.stopImmediatePropagation();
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
