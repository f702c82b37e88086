export * from './api';
export * from './buildGradesAndCourseTypes';
export * from './queries';
export type * from './types';

/** The id of the selectors' entry for the kids outside every class. */
export const COC = { GRADE_NONE_ID: -2 } as const;
