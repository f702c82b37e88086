import { StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { ButtonPair, cancelTheme, deleteTheme } from '@/components/Button';
import { i18nKeys } from '@/i18n';
import type { DetectedFace } from '@/platform/faceCamera';
import { useOwnFaces } from '../../useOwnFaces';

interface FooterProps {
  isCameraReady: boolean;
  faceData: DetectedFace | undefined;
  onTakePhoto: () => void;
  onRetakePhoto: () => void;
  onCloseModal: () => void;
}

/** Takes the picture, and saves it or drops it. */
export function Footer({
  isCameraReady,
  faceData,
  onTakePhoto,
  onRetakePhoto,
  onCloseModal,
}: FooterProps) {
  const alert = useAlert();
  const { registryFace, isSaving } = useOwnFaces();

  function save({ image }: DetectedFace) {
    const buttons = [{ text: i18nKeys.QK_OK, onPress: onCloseModal }];
    const tellSuccess = () => alert({ message: i18nKeys.FACE_REGISTER_SUCCESS, buttons });
    registryFace({ imageBuffer: image }, { onSuccess: tellSuccess });
  }

  return faceData ? (
    <ButtonPair
      cancelText={i18nKeys.QK_RESET}
      cancelTheme={deleteTheme}
      loading={isSaving}
      okText={i18nKeys.QK_SAVE}
      onCancel={onRetakePhoto}
      onOk={() => save(faceData)}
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
