import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { getFileExtension, isImage } from '../../fileTypes';
import { useActionSheet } from '../../picking/useActionSheet';
import { openFileUrl } from '../menu';
import type { FileBoxFile } from '../types';

/** Asks where to open a file: in the app, which can show documents and pictures, or elsewhere. */
export function useOpenFile() {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { showActionSheetWithOptions } = useActionSheet();

  function openFile({ name, url }: Pick<FileBoxFile, 'name' | 'url'>) {
    // Old files may have no address.
    if (!url) return;
    const preview = () =>
      isImage(name)
        ? navigation.navigate('imageViewer', { images: [{ name, url }] })
        : navigation.navigate('pdfViewer', { fileName: name, uri: url, cache: true });
    const hasPreview = isImage(name) || getFileExtension(name) === 'pdf';
    const entries = [
      ...(hasPreview ? [{ text: i18nKeys.QK_ATTECHMENT_OPEN_IN_ZP, run: preview }] : []),
      { text: i18nKeys.QK_ATTECHMENT_OPEN_WITH_EXPLORER, run: () => openFileUrl({ url }) },
      { text: i18nKeys.QK_CANCEL, run: () => {} },
    ];
    const options = entries.map(({ text }) => translate(text));
    showActionSheetWithOptions({ options, cancelButtonIndex: options.length - 1 }, (index = -1) =>
      entries[index]?.run(),
    );
  }
  return { openFile };
}
