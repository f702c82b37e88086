import { i18nKeys, useTranslate } from '@/i18n';
import { ReloadLine as Line } from '@/platform/refresh';

/** Over the upper edge of what is loaded anew while its old state stays in sight. */
export function ReloadLine() {
  const translate = useTranslate();
  return <Line label={translate(i18nKeys.QK_LOADING)} />;
}
