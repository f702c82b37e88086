import { useRef } from 'react';
import { useAlert } from '@/components/alerts';
import { openLink } from '@/core/openLink';
import { busLocationSlice, store } from '@/core/store';
import { i18nKeys, useTranslate } from '@/i18n';
import { appState } from '@/platform/appState';
import { useLocationPermission } from '../device/useLocationPermission';
import { useLocationLog } from '../useLocationLog';

interface SharingError {
  error: { code: number; message: string };
  /** Of this trip. */
  lastReportTime?: number;
}

const REFUSED = 1;
const UNAVAILABLE = 2;
const TIMEOUT = 3;
/** So long parents may look at an old position. */
const PATIENCE = 90_000;

const texts: Record<number, string> = {
  [-1]: i18nKeys.BUS_LOCATION_ERROR_CODE0,
  [REFUSED]: i18nKeys.BUS_LOCATION_ERROR_CODE1,
  [UNAVAILABLE]: i18nKeys.BUS_LOCATION_ERROR_CLOSE_GOOGLE_SERVICE,
  [TIMEOUT]: i18nKeys.BUS_LOCATION_ERROR_CODE3,
  4: i18nKeys.BUS_LOCATION_ERROR_CODE4,
  5: i18nKeys.BUS_LOCATION_ERROR_CODE5,
};

const openBus = () => openLink('rezuvevozer://bus');
const stop = () => store.dispatch(busLocationSlice.actions.stopLocation());

/** What becomes of the sharing when the device no longer tells where it is. */
export function useLocationError() {
  const alert = useAlert();
  const translate = useTranslate();
  const { saveErrorLog } = useLocationLog();
  const { requestPermission } = useLocationPermission();
  const isAsking = useRef(false);

  async function askAgain() {
    if (isAsking.current) return;
    isAsking.current = true;
    stop();
    try {
      await requestPermission();
    } catch (error) {
      saveErrorLog(String(error));
    }
    isAsking.current = false;
    openBus();
  }
  const tell = (message: string) =>
    alert({
      title: i18nKeys.QK_BUS,
      message,
      buttons: [{ text: i18nKeys.QK_OK, onPress: openBus }],
    });

  return ({ error: { code, message }, lastReportTime }: SharingError) => {
    const text = texts[code] ?? message;
    if (code === REFUSED) void askAgain();
    if (code === UNAVAILABLE) {
      stop();
      tell(text);
    }
    if (code === TIMEOUT && lastReportTime && Date.now() - lastReportTime > PATIENCE) {
      if (appState.current() === 'active') stop();
      tell(text);
    }
    saveErrorLog(translate(text));
  };
}
