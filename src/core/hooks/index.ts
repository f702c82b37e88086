export { useDateWithWeekStr } from './useDateWithWeekStr';
export { useHeld } from './useHeld';
export { useRefocusEffect } from './useRefocusEffect';
export { useStableCallback } from './useStableCallback';
export { useStateIfMounted } from './useStateIfMounted';
export { useToday } from './useToday';
export { useTrimText } from './useTrimText';
export { useIsLandscape, useOrientationChange } from './useWindow';
