import { StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { ButtonPair, cancelTheme, deleteTheme } from '@/components/Button';
import { useIsMountedRef } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import type { DetectedFace } from '@/platform/faceCamera';
import { useOwnFaces } from '../../useOwnFaces';

interface FooterProps {
  isCameraReady: boolean;
  faceData: DetectedFace | undefined;
  onTakePhoto: () => void;
  onRetakePhoto: () => void;
  onCloseModal: () => void;
  /** The face is registered, or may be: after a failure nobody knows. */
  onReload: () => void;
}

/** Takes the picture, and saves it or drops it. */
export function Footer({
  isCameraReady,
  faceData,
  onTakePhoto,
  onRetakePhoto,
  onCloseModal,
  onReload,
}: FooterProps) {
  const alert = useAlert();
  const isMounted = useIsMountedRef();
  const { registryFaceAsync, isSaving } = useOwnFaces();

  async function save({ image }: DetectedFace) {
    await registryFaceAsync({ imageBuffer: image });
    // Closed meanwhile: the screen is to know all the same.
    if (!isMounted.current) return onReload();
    const close = () => {
      onCloseModal();
      onReload();
    };
    alert({
      message: i18nKeys.FACE_REGISTER_SUCCESS,
      buttons: [{ text: i18nKeys.QK_OK, onPress: close }],
    });
  }

  return faceData ? (
    <ButtonPair
      cancelText={i18nKeys.QK_RESET}
      cancelTheme={deleteTheme}
      loading={isSaving}
      okText={i18nKeys.QK_SAVE}
      onCancel={onRetakePhoto}
      // A failure has been shown, and the picture is still there.
      onOk={() => void save(faceData).catch(onReload)}
      style={styles.row}
    />
  ) : (
    <ButtonPair
      cancelTheme={cancelTheme}
      disabled={!isCameraReady}
      okText={i18nKeys.FACE_TAKE_PHOTO}
      onCancel={onCloseModal}
      onOk={onTakePhoto}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 20, marginHorizontal: 10, marginVertical: 16 },
});
