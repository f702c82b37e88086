import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Button } from '@/components/Button';
import { Retry } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';

export const renderLoading = () => (
  <View style={styles.middle}>
    <ActivityIndicator size="large" />
    <Text style={styles.loading}>{i18nKeys.QK_LOADING}</Text>
  </View>
);

/** Stands where a document, a picture or a film did not load. */
export const renderFailure = (retry: () => void) => (
  <View pointerEvents="box-none" style={styles.middle}>
    <Retry onRetry={retry} />
  </View>
);

/** Stands where the app cannot show a document. */
export const renderElsewhere = (uri: string) => (
  <View style={styles.middle}>
    <Button
      onPress={() => openLink(uri)}
      title={i18nKeys.QK_ATTECHMENT_OPEN_WITH_EXPLORER}
      type="outline"
    />
  </View>
);

/** Which of several pages or pictures shows, counted from 1. */
export const renderIndicator = (current: number, total: number) => (
  <View pointerEvents="none" style={styles.top}>
    <View style={styles.label}>
      <Text style={styles.place}>{`${current} / ${total}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  loading: { color: colors.text.secondary },
  top: { position: 'absolute', top: 12, left: 0, right: 0, alignItems: 'center' },
  label: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  place: { fontSize: font.size.m, color: colors.text.primary, fontVariant: ['tabular-nums'] },
});
