import type { StoredFile } from '@/common/blobs';
import { openLink } from '@/core/openLink';
import { openByAttachment } from '@/features/files';

/**
 * Hands the file of any record to another app. Old records may name a place outside the storage: it
 * opens as it is.
 */
export function openAttachment(attachment: StoredFile) {
  try {
    openByAttachment(attachment);
  } catch {
    openLink(attachment.url || attachment.Url || '');
  }
}
