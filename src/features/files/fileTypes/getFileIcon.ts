import type { ImageRequireSource } from 'react-native';
import { namespace } from '@/common/namespace';
import { getFileExtension } from './fileNames';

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
