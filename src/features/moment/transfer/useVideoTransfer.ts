import { useEffect } from 'react';
import { CAMERA_REFUSED } from '@/components/permissions';
import { isIos, isTablet } from '@/core/appInfo';
import { usePickFailure } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { deviceScreen } from '@/platform/screen';
import { type ChosenVideo, NativeTransfer } from './NativeTransfer';

export interface TransferVideo extends Pick<ChosenVideo, 'size' | 'duration'> {
  fileName: string;
  /** Of a picture of the video. */
  path: string;
  transcodeAndUploadToAzure: typeof NativeTransfer.transcodeAndUploadToAzure;
  cancelTranscodeAndUpload: typeof NativeTransfer.cancel;
}

interface VideoTransferOptions {
  videoCallback: (video: TransferVideo) => void;
  /** Without one the failure is shown to the user. */
  errorCallback?: (error: unknown) => void;
}

const FIVE_MINUTES = 300;

/** Lets the user record or choose a video that can then be stored. Limits are seconds. */
export function useVideoTransfer({ videoCallback, errorCallback }: VideoTransferOptions) {
  const translate = useTranslate();
  const tellFailure = usePickFailure(CAMERA_REFUSED, errorCallback);

  useEffect(() => {
    const title = translate(i18nKeys.QK_MOMENT);
    const button = translate(i18nKeys.QK_OK);
    NativeTransfer.initI18n({
      exceedingMaxDurationAlertTitle: title,
      exceedingMaxDurationAlertMessage: translate(i18nKeys.MOMENT_MEDIA_PICKUP_VIDEO_TOO_LONG),
      exceedingMaxDurationAlertBtnText: button,
      invalidateVideoAlertTitle: title,
      invalidateVideoAlertMessage: translate(i18nKeys.MOMENT_MEDIA_PICKUP_VIDEO_INVALIDATE),
      invalidateVideoAlertBtnText: button,
    });
  }, [translate]);

  const choose = (record: boolean) => async (limit: number) => {
    try {
      const { name, thumbnail, size, duration } = await NativeTransfer.chooseVideo(record, limit);
      videoCallback({
        fileName: name,
        path: thumbnail,
        size,
        duration,
        transcodeAndUploadToAzure: NativeTransfer.transcodeAndUploadToAzure,
        cancelTranscodeAndUpload: NativeTransfer.cancel,
      });
      // The system's own window may have turned the phone.
      if (isIos && !isTablet) await deviceScreen.lockPortrait();
    } catch (error) {
      tellFailure(error);
    }
  };
  const [takeVideo, selectVideo] = [choose(true), choose(false)];
  return {
    takeVideo: (limit = FIVE_MINUTES) => takeVideo(limit),
    selectVideo: (limit = FIVE_MINUTES) => selectVideo(limit),
  };
}
