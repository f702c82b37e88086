import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { CAMERA_REFUSED } from '@/components/permissions';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { links } from '@/platform/links';

/** Says where the camera can be allowed. */
export const CameraRefused = () => (
  <View style={styles.body}>
    <Text style={styles.message}>{CAMERA_REFUSED}</Text>
    {links.openSettings && (
      <Button
        containerStyle={styles.button}
        onPress={links.openSettings}
        title={i18nKeys.PERMISSION_SETTING}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  body: {
    position: 'absolute',
    top: '40%',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    padding: 24,
  },
  message: {
    maxWidth: 320,
    fontSize: font.size.l,
    lineHeight: font.size.l * 1.6,
    textAlign: 'center',
  },
  button: { minWidth: 120, minHeight: 44 },
});
