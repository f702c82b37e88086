export { createReducer } from './createReducer';
export { useRefocusEffect } from './useRefocusEffect';
export { useStateIfMounted } from './useStateIfMounted';
export { useToday } from './useToday';
export { useTrimText } from './useTrimText';
export { useIsLandscape, useOrientationChange } from './useWindow';
