export { Path, Svg, SvgText } from './shapes';
