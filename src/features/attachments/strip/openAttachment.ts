import { openLink } from '@/core/openLink';
import { openByAttachment } from '@/features/files';
import type { AttachmentRecord } from '../types';

/** Hands the file to another app. Old records may name a place outside the storage: it opens as it is. */
export function openAttachment(attachment: AttachmentRecord) {
  try {
    openByAttachment(attachment);
  } catch {
    openLink(attachment.url ?? '');
  }
}
