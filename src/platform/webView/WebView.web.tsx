import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type CSSProperties,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';
import { useSite } from './useSite';

/**
 * Gives a page that is made for the phones' web view its way to the app, and an address of its own:
 * with the app's, a link to "#" would load the whole app into the frame.
 */
const bridge = `<base href="about:srcdoc"><script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };
</script>`;

const withBridge = (html: string) => html.replace(/^(<!doctype[^>]*>)?/i, `$1${bridge}`);

/** Only a site has an origin; the frame of a page as text is cut off from every one. */
const getOrigin = (source: WebViewProps['source']) =>
  'uri' in source ? new URL(source.uri, location.href).origin : 'null';

export function WebView({
  ref,
  source,
  title,
  canScroll = true,
  loading,
  style,
  ...props
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = getOrigin(source);
  const isSite = 'uri' in source;
  const [hasLoaded, setHasLoaded] = useState(false);
  const isReady = useSite(isSite ? source.uri : undefined, props);

  useImperativeHandle(
    ref,
    () => ({
      send: (message) => frame.current?.contentWindow?.postMessage(message, isSite ? origin : '*'),
      goBack: () => window.history.back(),
    }),
    [isSite, origin],
  );

  const tell = useEffectEvent((event: MessageEvent<unknown>) => {
    const isFromPage = event.source === frame.current?.contentWindow && event.origin === origin;
    if (isFromPage && typeof event.data === 'string') props.onMessage?.(event.data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => tell(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[styles.view, style]}>
      {isReady && (
        <iframe
          ref={frame}
          title={title}
          {...(isSite
            ? { src: source.uri }
            : { srcDoc: withBridge(source.html), sandbox: 'allow-scripts' })}
          scrolling={canScroll ? 'auto' : 'no'}
          allow="fullscreen"
          onLoad={() => setHasLoaded(true)}
          style={frameStyle}
        />
      )}
      {!hasLoaded && loading && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const frameStyle: CSSProperties = { width: '100%', height: '100%', border: 0 };

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
