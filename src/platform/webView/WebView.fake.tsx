import { useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { offerControls } from '../controls';
import type { WebViewProps } from './types';

interface Page {
  props: WebViewProps;
  received: object[];
}

let shown: Page | undefined;

/** A page that does nothing until a test speaks for it. */
export function WebView(props: WebViewProps) {
  const [received] = useState<object[]>([]);
  useImperativeHandle(
    props.ref,
    () => ({ send: (message) => received.push(message), goBack: () => received.push({ back: 1 }) }),
    [received],
  );
  useEffect(() => {
    shown = { props, received };
  }, [props, received]);
  return <View testID="webView" style={props.style} />;
}

function getShown(): Page {
  if (!shown) throw new Error('No page has been shown.');
  return shown;
}

offerControls('webView', {
  props: () => getShown().props,
  received: () => getShown().received,
});
