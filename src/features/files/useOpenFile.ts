import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { showActionSheet } from '@/platform/actionSheet';
import { getFileExtension, isImage } from './fileTypes';

interface OpenedFile {
  fileName: string;
  /** Where the app finds the file. */
  uri: string;
  /** The pictures among which a picture opens; alone without them. */
  images?: { name: string; url: string }[];
  openElsewhere: () => void;
}

/** Asks where to open a file: in the app, which can show documents and pictures, or elsewhere. */
export function useOpenFile() {
  const navigation = useNavigation();
  const translate = useTranslate();

  function preview({ fileName, uri, images = [{ name: fileName, url: uri }] }: OpenedFile) {
    if (!isImage(fileName)) {
      navigation.navigate('pdfViewer', { fileName, uri, cache: true });
      return;
    }
    const initImageIndex = images.findIndex(({ url }) => url === uri);
    navigation.navigate('imageViewer', { images, initImageIndex });
  }

  return async (file: OpenedFile) => {
    const { fileName, openElsewhere } = file;
    const hasPreview = getFileExtension(fileName) === 'pdf' || isImage(fileName);
    const entries = [
      ...(hasPreview
        ? [{ text: i18nKeys.QK_ATTECHMENT_OPEN_IN_ZP, run: () => preview(file) }]
        : []),
      { text: i18nKeys.QK_ATTECHMENT_OPEN_WITH_EXPLORER, run: openElsewhere },
      { text: i18nKeys.QK_CANCEL, run: () => {} },
    ];
    const chosen = await showActionSheet({
      options: entries.map(({ text }) => translate(text)),
      cancelButtonIndex: entries.length - 1,
    });
    if (chosen !== undefined) entries[chosen]?.run();
  };
}
