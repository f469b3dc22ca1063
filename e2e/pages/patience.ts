/** How long a page may take on a busy machine, in milliseconds. */
export const PATIENCE = 20_000;

/** How long nothing happens on a page that stands. */
export const REST = 100;
