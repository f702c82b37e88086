import { parseContentDisposition } from '@/features/files';
import { writeChatLog } from '../writeChatLog';

const extensions: Record<string, string> = {
  'application/pdf': 'pdf',
  'application/msword': 'doc',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/vnd.ms-excel': 'xls',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/vnd.ms-powerpoint': 'ppt',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation': 'pptx',
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'image/gif': 'gif',
  'text/plain': 'txt',
  'application/zip': 'zip',
};

function getQueryParam(url: string, name: string): string | undefined {
  const [, query] = /\?(.*)$/s.exec(url) ?? [];
  try {
    for (const piece of query?.split('&') ?? []) {
      const end = piece.indexOf('=');
      if (end >= 0 && decodeURIComponent(piece.slice(0, end)) === name) {
        return decodeURIComponent(piece.slice(end + 1));
      }
    }
  } catch (error) {
    void writeChatLog('Failed to get query param:', String(error));
  }
  return undefined;
}

const buildName = () => `download_${Date.now()}`;

function findName(url: string): string | undefined {
  const disposition = parseContentDisposition(getQueryParam(url, 'response-content-disposition'));
  if (disposition) return disposition;

  const segment = new URL(url).pathname.split('/').at(-1);
  if (segment?.includes('.')) return decodeURIComponent(segment);

  const type = getQueryParam(url, 'response-content-type')?.split(';')[0]?.trim().toLowerCase();
  const extension = type && Object.hasOwn(extensions, type) ? extensions[type] : undefined;
  return extension && `${buildName()}.${extension}`;
}

/** The name under which the server offers a file, or one made for it. */
export function extractFileNameFromDownloadUrl(url: string): string {
  try {
    return findName(url) ?? buildName();
  } catch (error) {
    void writeChatLog('Failed to parse download URL:', String(error));
    return buildName();
  }
}

/** Whoever offers a file must not choose its folder. */
export function getSafeFileName(url: string): string {
  const name = extractFileNameFromDownloadUrl(url).split('/').at(-1) ?? '';
  return /^\.*$/.test(name) ? buildName() : name;
}
