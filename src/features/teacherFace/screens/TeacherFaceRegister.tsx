import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { useCameraPermission } from '@/components/permissions';
import { i18nKeys } from '@/i18n';
import { FaceRegisterModal } from '../components/register/FaceRegisterModal';
import { RegisteredComplete } from '../components/RegisteredComplete';
import { RegisteredImage } from '../components/RegisteredImage';
import { RegisteredTip } from '../components/RegisteredTip';
import { useOwnFaces } from '../useOwnFaces';

/** The face by which the station knows the signed-in teacher. */
export function TeacherFaceRegister() {
  const { teacherFaceList = [], isLoading, deleteFaces, isDeleting } = useOwnFaces();
  const { requestPermission } = useCameraPermission();
  const [isRegistering, setIsRegistering] = useState(false);
  const confirm = useConfirm(
    i18nKeys.FACE_REGISTER_TITLE,
    i18nKeys.FACE_DELETE_REGISTER_DATA_CONFIRM,
  );
  const registered = teacherFaceList.length > 0;

  return (
    <Page column="form" contentStyle={styles.content} title={i18nKeys.FACE_REGISTER_TITLE}>
      <RegisteredTip registered={registered} />
      <RegisteredImage registered={registered} />
      {registered ? (
        <RegisteredComplete isDeleting={isDeleting} onDelete={() => confirm(() => deleteFaces())} />
      ) : (
        <MainButton
          loading={isLoading}
          onPress={() => void requestPermission(() => setIsRegistering(true))}
          title={i18nKeys.FACE_REGISTER_TITLE}
        />
      )}
      <FaceRegisterModal onClose={() => setIsRegistering(false)} show={isRegistering} />
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 0 } });
