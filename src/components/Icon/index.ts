export { Icon, type GlyphName, type IconProps } from './Icon';
export { glyphMap } from './glyphMap';
export { ICON_FONT } from './iconFont';
