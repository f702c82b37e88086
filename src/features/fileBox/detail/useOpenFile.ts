/*
 * Offers two ways to open a file: a preview inside the app, or elsewhere through openFileUrl. The
 * preview goes by the file's name: images get the image viewer, everything else the PDF viewer.
 */
import { useNavigation } from '@/core/navigation';
import { isImage, useOpenChoice } from '@/features/files';
import { openFileUrl } from '../menu';
import type { FileBoxFile } from '../types';

export function useOpenFile() {
  const navigation = useNavigation();
  const choose = useOpenChoice();

  function openFile({ name, url }: Pick<FileBoxFile, 'name' | 'url'>) {
    // Old files may have no address.
    if (!url) return;
    const preview = () =>
      isImage(name)
        ? navigation.navigate('imageViewer', { images: [{ name, url }] })
        : navigation.navigate('pdfViewer', { fileName: name, uri: url, cache: true });
    void choose({ fileName: name, preview, openElsewhere: () => openFileUrl({ url }) });
  }

  return { openFile };
}
