import { useRef } from 'react';
import { AzureStorageModule } from '@/common/blobs';
import { getSumOfFileSize } from '@/common/fileSizes';
import { demand } from '@/core/http';
import { useTeacherQuery } from '@/core/teacher';
import { batchAddQKCloudImage, type QKCloudImage } from '@/features/album';
import { generateThumbnail, type LocalFile, uploadFiles } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { crashReports } from '@/platform/crashReports';
import { type RunTransfer, TransferStop } from '../transfer/useTransferDialog';
import type { LocalMomentImage } from '../types';
import { SaveStop } from './SaveStop';

/** Stores the photos with a small copy of each, and gives them as the album wants to have them. */
async function upload(
  images: readonly LocalMomentImage[],
  abortSignal: AbortSignal,
  onPercent: (percent: number) => void,
) {
  const thumbnails = await Promise.all(images.map(({ url }) => generateThumbnail(url)));
  const files = [
    ...images.map(({ url, name, fileSize }) => ({ path: url, fileName: name, size: fileSize })),
    ...thumbnails.map(({ uri, name, size }) => ({ path: uri, fileName: name, size })),
  ];
  const total = getSumOfFileSize(files);
  const sent = new Map<LocalFile, number>();
  const results = await uploadFiles(files, AzureStorageModule.moment, {
    abortSignal,
    onProgress({ loadedBytes }, file) {
      sent.set(file, loadedBytes);
      const share = [...sent.values()].reduce((sum, bytes) => sum + bytes, 0) / total;
      onPercent(Math.min(share, 1) * 100);
    },
  });
  const urls = results.map((result) => {
    if (!result.success) throw result.error;
    return result.targetUrl;
  });
  return images.map(({ name: fileName, fileSize, imageSize }, index) => ({
    fileName,
    imageUrl: urls[index] ?? '',
    thumbUrl: urls[images.length + index] ?? '',
    fileSize,
    imageSize,
  }));
}

/**
 * Puts photos of the device into the school album. What is there already is not put there again for as
 * long as the editor is open.
 */
export function useAddLocalImagesToQKCloud(runTransfer: RunTransfer) {
  const { data: teacher } = useTeacherQuery();
  const added = useRef(new Map<LocalMomentImage, QKCloudImage>());

  async function add(images: readonly LocalMomentImage[]) {
    const transfer = new AbortController();
    const files = await runTransfer(
      (onPercent) => upload(images, transfer.signal, onPercent),
      () => transfer.abort(),
    ).catch((error: unknown) => {
      if (error instanceof TransferStop) throw error;
      crashReports.log(`photos of a moment: ${String(error)}`);
      throw new SaveStop(i18nKeys.MOMENT_SEND_ERROR);
    });
    const request = { files, teacherName: teacher?.name ?? '', tagIds: [] };
    const rows = await batchAddQKCloudImage(request);
    images.forEach((image, index) => {
      const row = rows[index];
      demand(row !== undefined);
      added.current.set(image, row);
    });
  }

  return {
    isAdded: (image: LocalMomentImage) => added.current.has(image),
    /** Gives their album records in the same order. */
    async mutate(images: readonly LocalMomentImage[]): Promise<QKCloudImage[]> {
      const missing = images.filter((image) => !added.current.has(image));
      if (missing.length > 0) await add(missing);
      return images.flatMap((image) => added.current.get(image) ?? []);
    },
  };
}
