import { useEffect } from 'react';
import { View } from 'react-native';
import { offerControls } from '../controls';
import type { GalleryProps } from './types';

let shown: GalleryProps | undefined;

/** A gallery that does nothing until a test turns it. */
export function Gallery(props: GalleryProps) {
  useEffect(() => {
    shown = props;
  }, [props]);
  return <View />;
}

offerControls('gallery', {
  props() {
    if (!shown) throw new Error('No gallery shows.');
    return shown;
  },
});
