import { useImperativeHandle, useRef, type Ref } from 'react';
import { useAlertError } from '@/core/errors';
import type { QKCloudImageSelectorHandle } from '@/features/album';
import { i18nKeys, useTranslate } from '@/i18n';
import { getFileActions } from './fileActions';
import type { FileSelectorHandle, FileSelectorProps, FileSource } from './types';
import { useActionSheet } from './useActionSheet';
import { type AlbumSource, useAlbumSelectors } from './useAlbumSelectors';
import { useSelectFile } from './useSelectFile';
import { useSelectPhoto } from './useSelectPhoto';
import { useTakePhoto } from './useTakePhoto';

const doNothing = () => {};

/** Lets the user choose where files come from; shows nothing until it is opened. */
export function FileSelector({
  ref,
  title,
  options,
  photoCallback = doNothing,
  fileCallback = doNothing,
  qkCloudImageCallback = doNothing,
  qkCloudVideoCallback = doNothing,
  errorCallback,
  multiple = false,
  maxPhotos = 1,
  maxPhotoCountMsg,
  maxVideos = 1,
  maxVideoCountMsg,
  quality = 0.8,
  isSkipCompressImage = false,
  clearFilterWhenOpenSelector = false,
}: FileSelectorProps & { ref?: Ref<FileSelectorHandle> }) {
  const translate = useTranslate();
  const alertError = useAlertError();
  const { showActionSheetWithOptions } = useActionSheet();
  const imageSelector = useRef<QKCloudImageSelectorHandle>(null);
  const album = useAlbumSelectors();

  const toErrorCallback = (source: FileSource) => (error: unknown) =>
    errorCallback ? errorCallback(error, source) : alertError({ error });
  const openAlbum = (source: AlbumSource) => () =>
    void album.open(source).catch(toErrorCallback(source));
  const photoOptions = { quality, isSkipCompressImage };

  const takePhoto = useTakePhoto({
    ...photoOptions,
    callback: (photo) => photoCallback([photo]),
    errorCallback: toErrorCallback('takePhoto'),
  });
  const selectPhoto = useSelectPhoto({
    ...photoOptions,
    multiple,
    maxPhotos,
    selectPhotoCallback: photoCallback,
    selectPhotoErrorCallback: toErrorCallback('selectPhoto'),
  });
  const selectFile = useSelectFile({
    multiple,
    selectFileCallback: fileCallback,
    selectFileErrorCallback: toErrorCallback('selectFile'),
  });
  const actions = getFileActions(options, {
    takePhoto: () => void takePhoto(),
    selectPhoto: () => void selectPhoto(),
    selectFile: () => void selectFile(),
    selectQKCloudPhoto: openAlbum('selectQKCloudPhoto'),
    selectQKCloudVideo: openAlbum('selectQKCloudVideo'),
  });

  useImperativeHandle(ref, () => ({
    open() {
      if (clearFilterWhenOpenSelector) imageSelector.current?.clearFilter();
      const texts = [...actions.map(({ text }) => text), i18nKeys.QK_CANCEL];
      showActionSheetWithOptions(
        {
          title: title && translate(title),
          options: texts.map((text) => translate(text)),
          cancelButtonIndex: actions.length,
        },
        (index = actions.length) => actions[index]?.onPress(),
      );
    },
  }));

  const { QKCloudImageSelectorOverlay, QKCloudVideoSelectorOverlay } = album.selectors ?? {};
  const offers = (source: FileSource) => actions.some(({ key }) => key === source);
  return (
    <>
      {QKCloudImageSelectorOverlay && offers('selectQKCloudPhoto') && (
        <QKCloudImageSelectorOverlay
          {...album.visibilityOf('selectQKCloudPhoto')}
          ref={imageSelector}
          maxCount={maxPhotos}
          maxCountMsg={maxPhotoCountMsg}
          onSelect={qkCloudImageCallback}
        />
      )}
      {QKCloudVideoSelectorOverlay && offers('selectQKCloudVideo') && (
        <QKCloudVideoSelectorOverlay
          {...album.visibilityOf('selectQKCloudVideo')}
          maxCount={maxVideos}
          maxCountMsg={maxVideoCountMsg}
          onSelect={qkCloudVideoCallback}
        />
      )}
    </>
  );
}
