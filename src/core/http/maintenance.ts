import { store } from '@/core/store';
import { i18nKeys } from '@/i18n/i18nKeys';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/alert';
import type { RequestError } from './types';

/** Tells that the service is closed, once until the user has read it. */
export function alertMaintenance(status: { alert: boolean }, { response }: RequestError) {
  if (status.alert) return;
  status.alert = true;
  const { lang } = store.getState();
  const { title, content } = response?.data ?? {};
  alert(
    title || translate(lang, i18nKeys.QK_SERVICE_UNAVAILABLE_TITLE),
    content || translate(lang, i18nKeys.QK_SERVICE_UNAVAILABLE_CONTENT),
    [
      {
        text: translate(lang, i18nKeys.QK_OK),
        onPress() {
          status.alert = false;
        },
      },
    ],
  );
}
