import { store } from '@/core/store';
import { i18nKeys, translate } from '@/i18n';
import { cropPhoto } from '@/platform/photoCropper';

/** The pixels of each side of a profile picture. */
const SIDE = 300;

/** Lets the user choose the square of a photo that becomes the profile picture. */
export function goCrop(path: string, compressImageQuality = 0.8) {
  const { lang } = store.getState();
  return cropPhoto({
    path,
    side: SIDE,
    quality: compressImageQuality,
    okText: translate(lang, i18nKeys.QK_OK),
    cancelText: translate(lang, i18nKeys.QK_CANCEL),
  });
}
