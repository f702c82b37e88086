import { Image } from 'react-native';
import type { SvgPictureProps } from './types';

/** As the address of a picture, so that no script in the text runs. */
export const SvgPicture = ({ svg, style, label }: SvgPictureProps) => (
  <Image
    source={{ uri: `data:image/svg+xml,${encodeURIComponent(svg)}` }}
    resizeMode="contain"
    accessibilityLabel={label}
    style={style}
  />
);
