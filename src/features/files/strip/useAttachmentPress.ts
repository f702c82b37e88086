import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { showActionSheet } from '@/platform/actionSheet';
import { getFileExtension, isImage } from '../fileTypes';
import { getAttachmentRedirectUrl } from '../storage';
import type { AttachmentRecord } from '../types';
import { openAttachment } from './openAttachment';

/** A record with an empty address names its blob instead. */
const getAddress = (attachment: AttachmentRecord) =>
  getAttachmentRedirectUrl({ ...attachment, url: attachment.url || undefined });

/** Asks where to open a file: in the app, which can show documents and pictures, or elsewhere. */
export function useAttachmentPress(attachments: readonly AttachmentRecord[]) {
  const navigation = useNavigation();
  const translate = useTranslate();

  function preview(attachment: AttachmentRecord) {
    const { fileName } = attachment;
    const uri = getAddress(attachment);
    if (!isImage(fileName)) {
      navigation.navigate('pdfViewer', { fileName, uri, cache: true });
      return;
    }
    const images = attachments
      .filter((other) => isImage(other.fileName))
      .map((image) => ({ name: image.fileName, url: getAddress(image) }));
    const initImageIndex = images.findIndex(({ url }) => url === uri);
    navigation.navigate('imageViewer', { images, initImageIndex });
  }

  return async (attachment: AttachmentRecord) => {
    const { fileName } = attachment;
    const hasPreview = getFileExtension(fileName) === 'pdf' || isImage(fileName);
    const entries = [
      ...(hasPreview ? [{ text: i18nKeys.QK_ATTECHMENT_OPEN_IN_ZP, run: preview }] : []),
      { text: i18nKeys.QK_ATTECHMENT_OPEN_WITH_EXPLORER, run: openAttachment },
      { text: i18nKeys.QK_CANCEL, run: () => undefined },
    ];
    const chosen = await showActionSheet({
      options: entries.map(({ text }) => translate(text)),
      cancelButtonIndex: entries.length - 1,
    });
    if (chosen !== undefined) entries[chosen]?.run(attachment);
  };
}
