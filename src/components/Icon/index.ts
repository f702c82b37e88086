export { glyphMap } from './glyphMap';
export { DateIcon, type DateIconProps, Icon, type GlyphName, type IconProps } from './Icon';
export { ICON_FONT } from './iconFont';
