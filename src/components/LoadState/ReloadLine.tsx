import { i18nKeys, useTranslate } from '@/i18n';
// By itself: the first screen does without the rest of the room.
import { ReloadLine as Line } from '@/platform/refresh/ReloadLine';

/** Over the upper edge of what is loaded anew while its old state stays in sight. */
export function ReloadLine() {
  const translate = useTranslate();
  return <Line label={translate(i18nKeys.QK_LOADING)} />;
}
