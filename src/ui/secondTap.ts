/** How long after a tap another one at the same place belongs to it, in milliseconds. */
const DOUBLE = 500;
/** How far from the first the second one may come, in CSS pixels. */
const REACH = 16;

/**
 * Keeps the second tap of a double one from what the first has brought under the finger: it was meant for what stood
 * there before. Only the arrows of pages that lie on each other may be tapped as fast as the shopper likes.
 */
export function guardSecondTap(): void {
  const shield = document.createElement("div");
  Object.assign(shield.style, { position: "fixed", zIndex: "9999", padding: `${REACH}px` });
  let frame = 0;

  const watch = ({ target, clientX, clientY, detail }: MouseEvent) => {
    // Enter and the space key give a click without a place.
    if (detail === 0 || !(target instanceof Element) || target === shield) return;
    cancelAnimationFrame(frame);
    shield.remove();
    const tapped = target.closest("button, a, label") ?? target;
    const isMeant = (there: Element | null) =>
      tapped.contains(there) || (tapped.matches("[data-back]") && there?.closest("[data-back]"));
    const end = performance.now() + DOUBLE;
    const look = () => {
      if (performance.now() > end) return shield.remove();
      frame = requestAnimationFrame(look);
      if (shield.isConnected || isMeant(document.elementFromPoint(clientX, clientY))) return;
      Object.assign(shield.style, { left: `${clientX - REACH}px`, top: `${clientY - REACH}px` });
      document.body.append(shield);
    };
    frame = requestAnimationFrame(look);
  };
  document.addEventListener("click", watch, true);
}
