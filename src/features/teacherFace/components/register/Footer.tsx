import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Button, cancelTheme, deleteTheme } from '@/components/Button';
import { useIsMountedRef } from '@/core/errors';
import { i18nKeys } from '@/i18n';
import type { DetectedFace } from '@/platform/faceCamera';
import { useOwnFaces } from '../../useOwnFaces';

interface FooterProps {
  isCameraReady: boolean;
  faceData: DetectedFace | undefined;
  onTakePhoto: () => void;
  onRetakePhoto: () => void;
  onCloseModal: () => void;
  /** The face is registered. */
  onSuccess: () => void;
}

/** Takes the picture, and saves it or drops it. */
export function Footer({
  isCameraReady,
  faceData,
  onTakePhoto,
  onRetakePhoto,
  onCloseModal,
  onSuccess,
}: FooterProps) {
  const alert = useAlert();
  const isMounted = useIsMountedRef();
  const { registryFaceAsync, isSaving } = useOwnFaces();

  async function save({ image }: DetectedFace) {
    await registryFaceAsync({ imageBuffer: image });
    // Closed meanwhile: the screen is to know all the same.
    if (!isMounted.current) return onSuccess();
    const close = () => {
      onCloseModal();
      onSuccess();
    };
    alert({
      message: i18nKeys.FACE_REGISTER_SUCCESS,
      buttons: [{ text: i18nKeys.QK_OK, onPress: close }],
    });
  }

  return (
    <View style={styles.row}>
      {faceData ? (
        <>
          <Button
            containerStyle={styles.button}
            disabled={isSaving}
            onPress={onRetakePhoto}
            theme={deleteTheme}
            title={i18nKeys.QK_RESET}
          />
          <Button
            containerStyle={styles.button}
            loading={isSaving}
            // A failure has been shown, and the picture is still there.
            onPress={() => void save(faceData).catch(() => undefined)}
            title={i18nKeys.QK_SAVE}
          />
        </>
      ) : (
        <>
          <Button
            containerStyle={styles.button}
            onPress={onCloseModal}
            theme={cancelTheme}
            title={i18nKeys.QK_CANCEL}
          />
          <Button
            containerStyle={styles.button}
            disabled={!isCameraReady}
            onPress={onTakePhoto}
            title={i18nKeys.FACE_TAKE_PHOTO}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20, marginHorizontal: 10, marginVertical: 16 },
  button: { flex: 1, height: 45 },
});
