export { useRefocusEffect, useStableCallback } from './callbacks';
export { useHeld, useIsMountedRef, useStateIfMounted, useTrimText } from './state';
export { useDateWithWeekStr } from './useDateWithWeekStr';
export { useToday } from './useToday';
export { useIsLandscape, useOrientationChange } from './useWindow';
