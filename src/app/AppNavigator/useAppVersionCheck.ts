import { useAlertStaff } from '@/components/alerts';
import { isIos } from '@/core/appInfo';
import { useOnAppActive } from '@/core/appState';
import { CurrentConfig } from '@/core/config';
import { demand, isRequestError, service } from '@/core/http';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';

interface AppVersionCheckResult {
  /** "Compatible", or the app must be updated. */
  msg: string;
  /** The time of the service, ISO 8601. */
  tick: string;
}

const COMPATIBLE = 'Compatible';

/** A refused version is told like an accepted one. */
function readRefusal(error: unknown) {
  if (!isRequestError(error) || error.response?.status !== 412) throw error;
  return error.response.data as AppVersionCheckResult;
}

/** Never rejects: a check that fails must not keep anybody from working. */
export async function checkAppVersion(): Promise<AppVersionCheckResult> {
  try {
    const result = await service('gateway')
      .reply.get<AppVersionCheckResult>('vc')
      .catch(readRefusal);
    demand(typeof result.msg === 'string');
    return result;
  } catch {
    return { msg: COMPATIBLE, tick: new Date().toISOString() };
  }
}

export function goToAppStore() {
  const { APP_STORE_URL, PLAY_STORE_URL } = CurrentConfig;
  openLink(isIos ? APP_STORE_URL : PLAY_STORE_URL);
}

/** Asks the service at the start and at every return whether this version may still be used. */
export function useAppVersionCheck() {
  const alert = useAlertStaff();
  useOnAppActive(async () => {
    const { msg } = await checkAppVersion();
    if (msg === COMPATIBLE) return;
    alert({
      message: i18nKeys.QK_INCOMPATIBLE_VERSION,
      buttons: [{ text: i18nKeys.QK_GO_UPDATE, onPress: goToAppStore }],
    });
  });
}
