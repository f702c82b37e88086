export { Path, Svg, Text as SvgText } from 'react-native-svg';
