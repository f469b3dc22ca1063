import { type MouseEvent, type PointerEvent, type ReactNode, useRef } from "react";
import styles from "./Draggable.module.css";

/** How far a finger may slip in a tap. */
const SLIP = 8;

interface Props {
  /** Says where it stands at first. */
  className: string;
  children: ReactNode;
}

/** Something that floats over its place. A finger moves it out of the way, but never out of the place. */
export function Draggable({ className, children }: Props) {
  const offset = useRef({ x: 0, y: 0 });
  const drag = useRef<{ x: number; y: number; room: Room }>(undefined);
  const isMoved = useRef(false);

  const begin = ({ clientX, clientY, currentTarget }: PointerEvent<HTMLElement>) => {
    const { x, y } = offset.current;
    isMoved.current = false;
    drag.current = { x: clientX - x, y: clientY - y, room: roomOf(currentTarget, offset.current) };
  };
  const move = ({ clientX, clientY, currentTarget, pointerId }: PointerEvent<HTMLElement>) => {
    if (!drag.current) return;
    const { x, y, room } = drag.current;
    const way = { x: clientX - x, y: clientY - y };
    const isSlip = Math.hypot(way.x - offset.current.x, way.y - offset.current.y) < SLIP;
    if (!isMoved.current && isSlip) return;
    isMoved.current = true;
    currentTarget.setPointerCapture(pointerId);
    offset.current = { x: within(way.x, room.x), y: within(way.y, room.y) };
    currentTarget.style.translate = `${offset.current.x}px ${offset.current.y}px`;
  };
  const end = () => {
    drag.current = undefined;
  };
  /** The finger that moved it didn't mean to tap it. */
  const swallow = (event: MouseEvent) => {
    if (isMoved.current) event.stopPropagation();
    isMoved.current = false;
  };
  return (
    <div
      className={`${styles.place} ${className}`}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={end}
      onPointerCancel={end}
      onClickCapture={swallow}
    >
      {children}
    </div>
  );
}

type Range = [number, number];
type Room = Record<"x" | "y", Range>;

/** The offsets at which an element still lies in its place. */
function roomOf(element: HTMLElement, { x, y }: { x: number; y: number }): Room {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  const place = (element.offsetParent ?? document.body).getBoundingClientRect();
  return {
    x: [place.left - left + x, place.right - right + x],
    y: [place.top - top + y, place.bottom - bottom + y],
  };
}

const within = (value: number, [least, most]: Range) => Math.min(Math.max(value, least), most);
