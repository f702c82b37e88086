import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { guid } from '@/common/guid';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { isAndroid, osVersion } from '@/core/appInfo';
import { useStateIfMounted } from '@/core/hooks';
import { openLink } from '@/core/openLink';
import { i18nKeys, useTranslate } from '@/i18n';
import { WebView } from '@/platform/webView';
import { buildPage } from './buildPage';
import { readPageMessage } from './readPageMessage';

export interface HtmlViewProps {
  /** Records may have none. */
  html?: string | null;
  /** Its height holds until the page knows its own. */
  style?: StyleProp<ViewStyle>;
  /** As high as its content, inside a screen that scrolls; otherwise it fills its place and scrolls. */
  dynamicHeight?: boolean;
  /** Several of them stand on one screen. */
  isMultipleHtmlViewPage?: boolean;
}

const FIRST_HEIGHT = 46;

/** Android 8 shows scrolled pages torn when the graphics processor draws them. */
const isTearing = isAndroid && ['26', '27'].includes(osVersion);

/** Shows rich text as the service stores it. */
export function HtmlView({
  html,
  style,
  dynamicHeight = true,
  isMultipleHtmlViewPage = false,
}: HtmlViewProps) {
  const [height, setHeight] = useStateIfMounted(StyleSheet.flatten(style)?.height ?? FIRST_HEIGHT);
  const translate = useTranslate();
  const [key] = useState(guid);
  const isDrawnInSoftware = isTearing && !dynamicHeight;

  function listen(text: string) {
    const message = readPageMessage(text, key);
    if (message?.type === 'resize' && dynamicHeight) setHeight(message.height);
    if (message?.type === 'linking') openLink(message.url.trim());
  }

  return (
    <WebView
      title={translate(i18nKeys.QK_CONTENT)}
      source={{ html: buildPage(html ?? '', key) }}
      loading={html ? <ActivityIndicator style={styles.loading} /> : undefined}
      onMessage={listen}
      canScroll={!dynamicHeight}
      isDrawnInSoftware={isDrawnInSoftware}
      style={[
        styles.page,
        !dynamicHeight && styles.filling,
        // Android draws several web views, and those without acceleration, only when blended.
        (isDrawnInSoftware || isMultipleHtmlViewPage) && styles.blended,
        style,
        dynamicHeight && { height },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  page: { width: '100%' },
  filling: { flex: 1 },
  loading: { flex: 1 },
  blended: { opacity: 0.99 },
});
