/** Phones have no focus that a key could press. */
export const pressWithSpace = {};
