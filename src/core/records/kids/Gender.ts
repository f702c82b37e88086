export const Gender = {
  Male: 0,
  Female: 1,
  Unknown: 2,
  0: 'Male',
  1: 'Female',
  2: 'Unknown',
} as const;
export type Gender = 0 | 1 | 2;
