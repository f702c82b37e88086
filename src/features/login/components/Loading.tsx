import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { Backdrop } from './Backdrop';

/** @param message a text key */
export const Loading = ({ message = i18nKeys.QK_LOADING }: { message?: string }) => (
  <Backdrop>
    <View role="status" style={styles.content}>
      <ActivityIndicator color={colors.text.inverse} size="large" />
      <Text style={styles.message}>{message}</Text>
    </View>
  </Backdrop>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { color: colors.text.inverse, fontSize: font.size.l, textAlign: 'center' },
});
