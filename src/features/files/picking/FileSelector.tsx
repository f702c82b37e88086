import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useActionSheet } from '@/components/useActionSheet';
import { useAlertError } from '@/core/errors';
import type { QKCloudImageSelectorHandle } from '@/features/album';
import { i18nKeys, useTranslate } from '@/i18n';
import { useSelectPhoto, useTakePhoto } from './photos';
import type {
  FileAction,
  FileOption,
  FileSelectorHandle,
  FileSelectorProps,
  FileSource,
} from './types';
import { useSelectFile } from './useSelectFile';

const texts: Record<FileSource, string> = {
  takePhoto: i18nKeys.FILE_ACTION_TAKE_PHOTO,
  selectPhoto: i18nKeys.FILE_ACTION_SELECT_PHOTO,
  selectFile: i18nKeys.FILE_ACTION_SELECT_OTHER_FILE,
  selectQKCloudPhoto: i18nKeys.FILE_ACTION_SELECT_ALBUM_PHOTO,
  selectQKCloudVideo: i18nKeys.FILE_ACTION_SELECT_ALBUM_VIDEO,
};
const sources: readonly FileSource[] = [
  'takePhoto',
  'selectPhoto',
  'selectFile',
  'selectQKCloudPhoto',
  'selectQKCloudVideo',
];

const doNothing = () => {};

/** The entries of the sheet: what an entry leaves out comes from the source of its key. */
function getFileActions(
  options: readonly FileOption[] = [],
  run: Record<FileSource, () => void>,
): FileAction[] {
  return (options.length > 0 ? options : sources).map((option) => {
    const own = typeof option === 'string' ? { key: option } : option;
    const source = sources.find((key) => key === own.key);
    return {
      text: source ? texts[source] : own.key,
      onPress: source ? run[source] : doNothing,
      ...own,
    };
  });
}

const load = () => import('@/features/album');
type Selectors = Awaited<ReturnType<typeof load>>;
type AlbumSource = 'selectQKCloudPhoto' | 'selectQKCloudVideo';

/** The pages of the school album, whose code is fetched when one of them is first opened. */
function useAlbumSelectors() {
  const [selectors, setSelectors] = useState<Selectors>();
  const [opened, setOpened] = useState<AlbumSource>();

  async function open(source: AlbumSource) {
    setSelectors(await load());
    setOpened(source);
  }
  return {
    selectors,
    open,
    /** How a page is told whether it shows. */
    visibilityOf: (source: AlbumSource) => ({
      isVisible: opened === source,
      setIsVisible: (isVisible: boolean) => setOpened(isVisible ? source : undefined),
    }),
  };
}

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
    maxPhotoCountMsg,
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
