import { crashReports } from '@/platform/crashReports';
import { links } from '@/platform/links';
import { openByAttachment } from '../storage';
import type { AttachmentRecord } from '../types';

/** Hands the file to another app. Old records may name a place outside the storage: it opens as it is. */
export function openAttachment(attachment: AttachmentRecord) {
  try {
    openByAttachment(attachment);
  } catch {
    links.openUrl(attachment.url ?? '').catch((error: unknown) => {
      crashReports.log(`An attachment was not opened: ${String(error)}`);
    });
  }
}
