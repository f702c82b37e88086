import { useRef, type RefObject } from 'react';
import { useAskBeforeLeaving } from '@/components/form';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { useLeaveScreen } from '@/core/navigation';
import { DOUBLE_TAP, type PickedFile } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { useFileUploadContext } from './FileUploadProvider';

export const MAX_REMARK_LENGTH = 200;

interface UploadHeaderProps {
  /** Keeps an impatient second press from starting a second upload. */
  haveClickedRef: RefObject<boolean>;
  directoryId: number;
  files: readonly PickedFile[];
  remark: string;
  path: string;
}

export function UploadHeader({ haveClickedRef, ...request }: UploadHeaderProps) {
  const { leaveScreen } = useLeaveScreen();
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.QK_FILE_BOX);
  const startTime = useRef(0);
  const { upload, cancel, isUploading, isLoading } = useFileUploadContext();

  const allowPress = () => {
    haveClickedRef.current = false;
  };

  function start() {
    if (haveClickedRef.current) return;
    haveClickedRef.current = true;
    startTime.current = Date.now();
    upload({ ...request, onSuccess: leaveScreen, onError: allowPress });
  }
  function stop() {
    // The second tap of an impatient "OK" meets this button.
    if (Date.now() - startTime.current < DOUBLE_TAP) return;
    cancel({ onCancelSuccess: allowPress, onUploadComplete: leaveScreen });
  }

  return (
    <ScreenHeader
      disabledGoBack={isUploading}
      onGoBackPress={askBeforeLeaving}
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
