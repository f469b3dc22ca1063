import { type MouseEvent, type PointerEvent, useRef } from "react";

/** In milliseconds; about as long as the phones' own. */
const LONG = 500;

/**
 * Handlers for an element on which a long press asks for something else than a tap. The key for context menus and the
 * right mouse button do the same.
 */
export function useLongPress(onLongPress: () => void) {
  const pressedAt = useRef(0);
  const act = (event: MouseEvent) => {
    event.preventDefault();
    event.stopPropagation();
    onLongPress();
  };
  return {
    // Android reports a long press like this, and then no click.
    onContextMenu: act,
    onPointerDown: ({ timeStamp }: PointerEvent) => {
      pressedAt.current = timeStamp;
    },
    onClickCapture: (event: MouseEvent) => {
      const isByPointer = event.detail > 0;
      if (isByPointer && event.timeStamp - pressedAt.current > LONG) act(event);
    },
  };
}
