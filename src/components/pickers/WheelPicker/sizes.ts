export const ROW_HEIGHT = 40;
/** In rows: the neighbours of the chosen one, and a hint of the next ones. */
export const ROWS_IN_SIGHT = 4.5;
export const WHEEL_HEIGHT = ROWS_IN_SIGHT * ROW_HEIGHT;
