import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deleteTheme, MainButton } from '@/components/Button';
import { useCameraPermission } from '@/components/permissions';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { FacePunchTest } from './recognition/FacePunchTest';

interface RegisteredCompleteProps {
  isDeleting: boolean;
  onDelete: () => void;
}

/** What can be done with a registered face. */
export function RegisteredComplete({ isDeleting, onDelete }: RegisteredCompleteProps) {
  const { requestPermission } = useCameraPermission();
  const [isTesting, setIsTesting] = useState(false);
  return (
    <>
      <Text style={styles.line}>{i18nKeys.FACE_REGISTER_COMPLETE}</Text>
      <Text style={styles.line}>{i18nKeys.FACE_REGISTER_COMPLETE_TEST}</Text>
      <View style={styles.buttons}>
        <MainButton
          containerStyle={styles.button}
          onPress={() => void requestPermission(() => setIsTesting(true))}
          title={i18nKeys.FACE_MAKE_TEST}
        />
        <MainButton
          containerStyle={styles.button}
          loading={isDeleting}
          onPress={onDelete}
          theme={deleteTheme}
          title={i18nKeys.QK_DELETE}
        />
      </View>
      <FacePunchTest onClose={() => setIsTesting(false)} show={isTesting} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: font.size.l, lineHeight: font.size.l * 1.6, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 24 },
  button: { flex: 1, width: 'auto' },
});
