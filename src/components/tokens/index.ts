export { adjustOpacity } from './adjustOpacity';
export { colors } from './colors';
export { column } from './column';
export * from './componentStyle';
export { font } from './font';
export * from './labelColors';
export { Layout } from './layout';
export { shadow } from './shadow';
export { Z_INDEX } from './zIndex';
