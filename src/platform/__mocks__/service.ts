import { vi } from "vitest";

export const isServed = () => true;
export const tell = vi.fn();
export const hear = vi.fn().mockReturnValue(() => {});
export const hearNext = vi.fn().mockReturnValue(new Promise(() => {}));
export const showPage = vi.fn();
export const ask = vi.fn();

/** What the outside services were told by one of their calls, in order. */
export function told(call: string): unknown[] {
  return tell.mock.calls.filter(([, name]) => name === call).map(([, , body]) => body);
}
