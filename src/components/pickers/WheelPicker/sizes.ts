export const ROW_HEIGHT = 40;
/** The neighbours of the chosen row, and a hint of the next ones. */
export const WHEEL_HEIGHT = 180;
