import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export const renderLoading = () => (
  <View style={styles.body}>
    <ActivityIndicator size="large" />
    <Text style={styles.text}>{i18nKeys.QK_LOADING}</Text>
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { color: colors.text.secondary },
});
