import { isRequestError } from '@/core/http';
import { store } from '@/core/store';
import { i18nKeys, translate } from '@/i18n';
import { alert } from '@/platform/alert';

/** Tells that an institution could not be entered, whichever screen is open by then. */
export function alertUnreachable(error: unknown) {
  // The client itself tells about maintenance.
  if (isRequestError(error) && error.response?.status === 503) return;
  const { lang } = store.getState();
  alert(
    translate(lang, i18nKeys.QK_PRODUCTION_NAME),
    translate(lang, i18nKeys.QK_SERVER_UNREACHABLE),
  );
}
