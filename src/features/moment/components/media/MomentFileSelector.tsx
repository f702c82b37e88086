import type { Ref } from 'react';
import { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from '@/features/album';
import {
  type FileOption,
  FileSelector,
  type FileSelectorHandle,
  type FileSelectorProps,
  type PickedFile,
} from '@/features/files';
import { i18nKeys } from '@/i18n';
import { convertQKCloudImageToMomentImage, convertQKCloudVideoToMomentVideo } from '../../moments';
import { type TransferVideo, useVideoTransfer } from '../../transfer/useVideoTransfer';
import type {
  AnyMomentImage,
  AnyMomentVideo,
  LocalMomentImage,
  LocalMomentVideo,
} from '../../types';

export type MomentSource =
  | 'takePhoto'
  | 'takeVideo'
  | 'selectPhoto'
  | 'selectVideo'
  | 'selectQKCloudPhoto'
  | 'selectQKCloudVideo';

interface MomentFileSelectorProps extends Omit<FileSelectorProps, 'options' | 'photoCallback'> {
  ref?: Ref<FileSelectorHandle>;
  /** All six without them. */
  options?: readonly MomentSource[];
  photoCallback?: (images: AnyMomentImage[]) => void;
  videoCallback?: (videos: AnyMomentVideo[]) => void;
}

const toLocalImage = (photo: PickedFile): LocalMomentImage => ({
  url: photo.path,
  name: photo.fileName,
  fileSize: photo.size,
  imageSize: { width: photo.width ?? 0, height: photo.height ?? 0 },
});

const toLocalVideo = ({ path, fileName, size, duration }: TransferVideo): LocalMomentVideo => ({
  url: path,
  name: fileName,
  fileSize: size,
  duration,
});

const doNothing = () => {};

/** Lets the user choose where the photos or the video of a moment come from. */
export function MomentFileSelector({
  options,
  maxPhotos = IMAGE_MAX_COUNT,
  photoCallback = doNothing,
  videoCallback = doNothing,
  errorCallback,
  ...props
}: MomentFileSelectorProps) {
  const { takeVideo, selectVideo } = useVideoTransfer({
    videoCallback: (video) => videoCallback([toLocalVideo(video)]),
    errorCallback: errorCallback && ((error) => errorCallback(error, 'selectFile')),
  });
  const actions: (FileOption & { key: MomentSource })[] = [
    { key: 'takePhoto' },
    {
      key: 'takeVideo',
      text: i18nKeys.FILE_ACTION_TAKE_VIDEO,
      onPress: () => void takeVideo(),
    },
    { key: 'selectPhoto' },
    {
      key: 'selectVideo',
      text: i18nKeys.FILE_ACTION_SELECT_VIDEO,
      onPress: () => void selectVideo(),
    },
    { key: 'selectQKCloudPhoto' },
    { key: 'selectQKCloudVideo' },
  ];
  return (
    <FileSelector
      {...props}
      errorCallback={errorCallback}
      isSkipCompressImage
      maxPhotoCountMsg={i18nKeys.MOMENT_ALBUM_IMAGE_MAX_COUNT}
      maxPhotos={maxPhotos}
      maxVideoCountMsg={i18nKeys.MOMENT_ALBUM_VIDEO_MAX_COUNT}
      maxVideos={VIDEO_MAX_COUNT}
      multiple
      options={actions.filter(({ key }) => !options || options.includes(key))}
      photoCallback={(photos) => photoCallback(photos.map(toLocalImage))}
      qkCloudImageCallback={(images) => photoCallback(images.map(convertQKCloudImageToMomentImage))}
      qkCloudVideoCallback={(videos) => videoCallback(videos.map(convertQKCloudVideoToMomentVideo))}
    />
  );
}
