import { useNavigation } from '@/core/navigation';
import { getAttachmentRedirectUrl, isImage, useOpenChoice } from '@/features/files';
import type { AttachmentRecord } from '../types';
import { openAttachment } from './openAttachment';

/** A record with an empty address names its blob instead. */
const getAddress = (attachment: AttachmentRecord) =>
  getAttachmentRedirectUrl({ ...attachment, url: attachment.url || undefined });

/** Opens one of the attachments; in the app a picture opens among the others. */
export function useAttachmentPress(attachments: readonly AttachmentRecord[]) {
  const navigation = useNavigation();
  const choose = useOpenChoice();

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

  return (attachment: AttachmentRecord) =>
    choose({
      fileName: attachment.fileName,
      preview: () => preview(attachment),
      openElsewhere: () => openAttachment(attachment),
    });
}
