import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { toScriptLiteral } from '@/common/scriptLiteral';
import type { WebViewProps } from './types';

const everyOrigin = ['*'];

/** Covers the system's own report, which means nothing to a user. */
const renderNothing = () => <View />;

export function WebView({
  ref,
  source,
  scriptBeforeLoad,
  scriptAfterLoad,
  canScroll = true,
  isDrawnInSoftware = false,
  loading,
  onMessage,
  onCanGoBack,
  shouldLoad,
  onHttpError,
  onLoadError,
  onGone,
  onFileDownload,
  style,
}: WebViewProps) {
  const view = useRef<SystemWebView<object>>(null);
  useImperativeHandle(
    ref,
    () => ({
      send: (message) =>
        view.current?.injectJavaScript(
          `window.postMessage(${toScriptLiteral(message)}, '*'); true;`,
        ),
      goBack: () => view.current?.goBack(),
    }),
    [],
  );
  const isSite = 'uri' in source;
  const [visit, setVisit] = useState(0);
  const beGone = onGone ?? (() => setVisit(visit + 1));

  return (
    // The system's view takes all the room that there is: its size is set around it.
    <View style={[style, styles.solid]}>
      <SystemWebView<object>
        key={visit}
        ref={view}
        source={source}
        originWhitelist={everyOrigin}
        injectedJavaScriptBeforeContentLoaded={scriptBeforeLoad}
        injectedJavaScript={scriptAfterLoad}
        sharedCookiesEnabled={isSite}
        allowsBackForwardNavigationGestures={isSite}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        scrollEnabled={canScroll}
        bounces={false}
        overScrollMode="never"
        androidLayerType={isDrawnInSoftware ? 'software' : 'none'}
        // Without a handler the page has nobody to talk to.
        onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
        onLoadProgress={({ nativeEvent }) => onCanGoBack?.(nativeEvent.canGoBack)}
        // A page that changes its address by itself loads nothing.
        onNavigationStateChange={({ canGoBack }) => onCanGoBack?.(canGoBack)}
        onShouldStartLoadWithRequest={
          shouldLoad &&
          (({ url, navigationType }) => shouldLoad({ url, isLink: navigationType === 'click' }))
        }
        onHttpError={({ nativeEvent }) => onHttpError?.(nativeEvent.statusCode)}
        onError={onLoadError}
        startInLoadingState={loading !== undefined}
        renderLoading={() => <View style={styles.cover}>{loading}</View>}
        renderError={renderNothing}
        onContentProcessDidTerminate={beGone}
        onRenderProcessGone={beGone}
        onFileDownload={
          onFileDownload && (({ nativeEvent }) => onFileDownload(nativeEvent.downloadUrl))
        }
        style={{ opacity: StyleSheet.flatten(style)?.opacity }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  solid: { opacity: 1 },
  cover: { position: 'absolute', inset: 0, backgroundColor: 'white' },
});
