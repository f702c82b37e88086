import { useEffect } from 'react';
import { View } from 'react-native';
import { offerControls } from '../controls';
import type { PdfProps } from './types';

let shown: PdfProps[] = [];

/** A document that does nothing until a test speaks for it. */
export function Pdf(props: PdfProps) {
  useEffect(() => {
    shown = [...shown, props];
    return () => {
      shown = shown.filter((other) => other !== props);
    };
  }, [props]);
  return <View style={props.style}>{props.loading}</View>;
}

offerControls('pdf', {
  props() {
    const [props] = shown;
    if (!props) throw new Error('No document shows.');
    return props;
  },
});
