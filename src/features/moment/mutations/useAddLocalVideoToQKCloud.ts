import { useEffect, useRef } from 'react';
import { AzureStorageModule } from '@/common/blobs';
import { addQKCloudVideo } from '@/features/album';
import { getTransferVideoUploadInfo } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { NativeTransfer, VideoTransferError } from '../transfer/NativeTransfer';
import type { RunTransfer } from '../transfer/useTransferDialog';
import type { LocalMomentVideo, VideoQuality } from '../types';
import { SaveStop } from './SaveStop';

/** A video that lies in the storage, and once it has an id also in the album. */
interface StoredVideo {
  source: LocalMomentVideo;
  quality: VideoQuality;
  videoUrl: string;
  thumb: string;
  fileSize: number;
  id?: number;
}

/**
 * Puts the video of the device into the school album. One that is already in the storage at that quality
 * is not sent there again for as long as the editor is open.
 */
export function useAddLocalVideoToQKCloud(runTransfer: RunTransfer) {
  const videoTranscodeResult = useRef<StoredVideo>(undefined);
  useEffect(() => NativeTransfer.forget, []);

  const isStored = (video: LocalMomentVideo, quality: VideoQuality) =>
    videoTranscodeResult.current?.source === video &&
    videoTranscodeResult.current.quality === quality;

  async function transfer(source: LocalMomentVideo, quality: VideoQuality): Promise<StoredVideo> {
    const file = { path: source.url, fileName: source.name };
    const target = await getTransferVideoUploadInfo(AzureStorageModule.moment, file);
    const { sasUrl, thumbSasUrl } = target;
    NativeTransfer.resume(source.url);
    try {
      const { uploadSize: fileSize } = await runTransfer(
        (onPercent) =>
          NativeTransfer.transcodeAndUploadToAzure(sasUrl, thumbSasUrl, quality, onPercent),
        NativeTransfer.cancel,
      );
      return { source, quality, videoUrl: target.url, thumb: target.thumbUrl, fileSize };
    } catch (error) {
      if (!(error instanceof VideoTransferError)) throw error;
      const { code, message } = error;
      throw new SaveStop(i18nKeys.MOMENT_SEND_ERROR, {
        操作: code,
        errorObj: { code, message },
      });
    }
  }

  return {
    isAdded: (video: LocalMomentVideo, quality: VideoQuality) =>
      isStored(video, quality) && videoTranscodeResult.current?.id !== undefined,
    async mutate(video: LocalMomentVideo, quality: VideoQuality) {
      if (!isStored(video, quality)) videoTranscodeResult.current = undefined;
      const stored = videoTranscodeResult.current ?? (await transfer(video, quality));
      videoTranscodeResult.current = stored;
      const { videoUrl, thumb, fileSize } = stored;
      const { name: videoName, duration } = video;
      const record = { videoName, duration, fileSize, videoUrl, thumb };
      const id = stored.id ?? (await addQKCloudVideo(record));
      videoTranscodeResult.current = { ...stored, id };
      return { id, ...record };
    },
  };
}
