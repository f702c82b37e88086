import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** Stands where a day has no record yet. */
export const CreateRecord = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.place}>
    <Button
      containerStyle={styles.button}
      icon="zp-add"
      iconProps={{ size: font.size.xxl + 6 }}
      onPress={onPress}
      theme={{ backgroundColor: '#29b6f6' }}
      title={i18nKeys.CLASS_RECORD_CREATE_BUTTON}
      titleStyle={styles.title}
    />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingVertical: 40 },
  // The English title needs more.
  button: { minWidth: 220, height: 44 },
  title: { fontSize: font.size.xl },
});
