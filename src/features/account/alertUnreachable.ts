import { block, removeBlock } from '@/core/errors';
import { isMaintenanceTold } from '@/core/http';
import { store } from '@/core/store';
import { i18nKeys, translate } from '@/i18n';
import { alert } from '@/platform/alert';

/** Tells that an institution could not be entered, whichever screen is open by then. */
export function alertUnreachable(error: unknown) {
  if (isMaintenanceTold(error)) return;
  const { lang } = store.getState();
  // The screens that ask for their data after this fail for the same reason.
  block();
  alert(
    translate(lang, i18nKeys.QK_PRODUCTION_NAME),
    translate(lang, i18nKeys.QK_SERVER_UNREACHABLE),
    [{ text: translate(lang, i18nKeys.QK_OK), onPress: removeBlock }],
  );
}
