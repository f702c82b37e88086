import type { ImageRequireSource } from 'react-native';
import { namespace } from '@/common/namespace';

/** The extensions of the pictures that the app shows itself. */
export const IMAGE_TYPES: readonly string[] = ['jpg', 'jpeg', 'png', 'gif'];

/** In lower case; a name without a dot counts as an extension as a whole. */
export const getFileExtension = (name: string): string =>
  name.trim().toLowerCase().split('.').at(-1) ?? '';

export const isImage = (name: string): boolean => IMAGE_TYPES.includes(getFileExtension(name));

export const parseFileNameFromPath = (path: string): string => path.split('/').at(-1) ?? '';

/** The file name of a Content-Disposition header, if it holds one. */
export function parseContentDisposition(value?: string | null): string | null {
  if (!value) return null;
  const encoded = /filename\*=UTF-8'[^']*'(.+)/i.exec(value)?.[1];
  if (encoded !== undefined) return decodeURIComponent(encoded.trim());
  return /filename="?([^";\n]+)/i.exec(value)?.[1]?.trim() ?? null;
}

const doc: ImageRequireSource = require('~assets/img/file_icon/icon-doc.png');
const jpg: ImageRequireSource = require('~assets/img/file_icon/icon-jpg.png');
const other: ImageRequireSource = require('~assets/img/file_icon/icon-other.png');
const pdf: ImageRequireSource = require('~assets/img/file_icon/icon-pdf.png');
const png: ImageRequireSource = require('~assets/img/file_icon/icon-png.png');
const ppt: ImageRequireSource = require('~assets/img/file_icon/icon-ppt.png');
const xls: ImageRequireSource = require('~assets/img/file_icon/icon-xsl.png');

const icons = namespace<Record<string, ImageRequireSource>>({
  pdf,
  doc,
  docx: doc,
  xls,
  xlsx: xls,
  ppt,
  pptx: ppt,
  jpg,
  jpeg: jpg,
  png,
});

export const getFileIcon = (name?: string | null): ImageRequireSource =>
  icons[getFileExtension(name ?? '')] ?? other;
