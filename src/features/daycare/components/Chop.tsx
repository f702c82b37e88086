import { Image } from 'expo-image';

const defaultChop: number = require('~assets/img/default-chop.png');

interface ChopProps {
  chopUrl?: string | null;
  size: number;
}

/** A seal; one without a picture of its own is drawn as any seal. */
export const Chop = ({ chopUrl, size }: ChopProps) => (
  <Image
    aria-hidden
    contentFit="contain"
    source={chopUrl ? { uri: chopUrl } : defaultChop}
    style={{ width: size, height: size }}
  />
);
