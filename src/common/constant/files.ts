import { namespace } from '../namespace';

/** The MIME type of a lower-case file extension. */
export const MIME = namespace<Record<string, string>>({
  pdf: 'application/pdf',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  zip: 'application/zip',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  png: 'image/png',
  tiff: 'image/tiff',
  gif: 'image/gif',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  doc: 'application/msword',
  xls: 'application/vnd.ms-excel',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  ppt: 'application/vnd.ms-powerpoint',
  csv: 'text/csv',
});

/** The extensions of files that a browser shows instead of downloading them. */
export const PREVIEW_MIME_TYPE_LIST: readonly string[] = [
  'pdf',
  'jpg',
  'png',
  'bmp',
  'gif',
  'jpeg',
  'svg',
  'mov',
  'mp4',
];
