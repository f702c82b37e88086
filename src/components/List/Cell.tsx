/** Phones read the rows by their places on the screen; the list's own cells do. */
export const Cell = undefined;
