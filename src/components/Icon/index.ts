export { DateIcon, type DateIconProps } from './DateIcon';
export { glyphMap } from './glyphMap';
export { Icon, type GlyphName, type IconProps } from './Icon';
export { ICON_FONT } from './iconFont';
