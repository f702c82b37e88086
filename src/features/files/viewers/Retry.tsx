import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { i18nKeys } from '@/i18n';

/** Stands where something did not load. */
export const Retry = ({ onPress }: { onPress: () => void }) => (
  <View pointerEvents="box-none" style={styles.body}>
    <Button title={i18nKeys.QK_RELOAD} onPress={onPress} containerStyle={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 140, minHeight: 44 },
});
