/*
 * Starts and stops the upload from the screen's header. The right button is for sending while
 * nothing runs and for cancelling during an upload. Both go through the shared upload context,
 * whose callbacks either open the file box or let the user press again.
 */
import { type RefObject, useRef } from 'react';
import { useConfirm } from '@/components/alerts';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { useNavigation } from '@/core/navigation';
import { DOUBLE_TAP, type PickedFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { useFileUploadContext } from './FileUploadContext';
import { MAX_REMARK_LENGTH } from './limits';

interface UploadHeaderProps {
  /** Keeps an impatient second press from starting a second upload. */
  haveClickedRef: RefObject<boolean>;
  directoryId: number;
  files: readonly PickedFile[];
  remark: string;
  path: string;
}

export function UploadHeader({ haveClickedRef, ...request }: UploadHeaderProps) {
  const navigation = useNavigation();
  const confirm = useConfirm(i18nKeys.QK_FILE_BOX);
  const startTime = useRef(0);
  const { upload, cancel, isUploading, isLoading } = useFileUploadContext();

  // Runs after a failed, refused or cancelled upload. A successful one leaves the flag set, as the
  // screen is left then.
  const allowPress = () => {
    haveClickedRef.current = false;
  };
  // The screen cannot be left by going back as long as it counts as uploading.
  const openFileBox = () => navigation.navigate('qKFileBox');

  function start() {
    // The ref changes at once, whereas isUploading arrives with a later render; a second press in
    // between is stopped here.
    if (haveClickedRef.current) return;
    haveClickedRef.current = true;
    startTime.current = Date.now();
    upload({ ...request, onSuccess: openFileBox, onError: allowPress });
  }
  function stop() {
    // The second tap of an impatient "OK" meets this button.
    if (Date.now() - startTime.current < DOUBLE_TAP) return;
    cancel({ onCancelSuccess: allowPress, onUploadComplete: openFileBox });
  }

  return (
    <ScreenHeader
      disabledGoBack={isUploading}
      onGoBackPress={(handle) => {
        // The default step back is held up first, and goBack is handed to the question as its
        // callback.
        handle?.preventDefault();
        confirm(() => handle?.goBack());
      }}
      rightComponent={
        isUploading ? (
          <RightComponent onPress={stop} title={i18nKeys.QK_HALF_CANCEL} />
        ) : (
          <RightComponent
            disabled={
              request.files.length === 0 || request.remark.length > MAX_REMARK_LENGTH || isLoading
            }
            onPress={start}
          />
        )
      }
      title={i18nKeys.QK_FILE_BOX}
    />
  );
}
