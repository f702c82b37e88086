import { i18nKeys } from '@/i18n';
import type { FileAction, FileOption, FileSource } from './types';

const texts: Record<FileSource, string> = {
  takePhoto: i18nKeys.FILE_ACTION_TAKE_PHOTO,
  selectPhoto: i18nKeys.FILE_ACTION_SELECT_PHOTO,
  selectFile: i18nKeys.FILE_ACTION_SELECT_OTHER_FILE,
  selectQKCloudPhoto: i18nKeys.FILE_ACTION_SELECT_ALBUM_PHOTO,
  selectQKCloudVideo: i18nKeys.FILE_ACTION_SELECT_ALBUM_VIDEO,
};
const sources: readonly FileSource[] = [
  'takePhoto',
  'selectPhoto',
  'selectFile',
  'selectQKCloudPhoto',
  'selectQKCloudVideo',
];

const doNothing = () => {};

/** The entries of the sheet: what an entry leaves out comes from the source of its key. */
export function getFileActions(
  options: readonly FileOption[] = [],
  run: Record<FileSource, () => void>,
): FileAction[] {
  return (options.length > 0 ? options : sources).map((option) => {
    const own = typeof option === 'string' ? { key: option } : option;
    const source = sources.find((key) => key === own.key);
    return {
      text: source ? texts[source] : own.key,
      onPress: source ? run[source] : doNothing,
      ...own,
    };
  });
}
