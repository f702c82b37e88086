import { useAlert } from '@/components/alerts';
import { type SettingAlertOptions, usePermission } from '@/components/permissions';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { permissions } from '@/platform/permissions';
import { useLocationLog } from '../useLocationLog';

const openBus = () => openLink('rezuvevozer://bus');

/** Makes sure that the app may read the precise position; a refusal is explained to the user. */
export function useLocationPermission() {
  const alert = useAlert();
  const { isIOS, alertAndOpenSetting, handlePermissionStatusRecord } = usePermission();
  const { saveErrorLog } = useLocationLog();

  function refuse(options: SettingAlertOptions) {
    alertAndOpenSetting(options);
    return false;
  }
  const refuseForBus = (message: string) =>
    refuse({ title: i18nKeys.QK_BUS, message, onCancelPress: openBus, onOkPress: openBus });

  async function requestOnIos() {
    const status = await permissions.request('location');
    if (status === 'unavailable') {
      alert({ title: i18nKeys.QK_BUS, message: i18nKeys.BUS_LOCATION_ERROR_CODE2 });
      return false;
    }
    if (status !== 'granted') {
      return refuseForBus(i18nKeys.REQUEST_LOCATION_PERMISSION_DECLARATION);
    }
    const isPrecise =
      (await permissions.checkLocationAccuracy()) === 'full' ||
      (await permissions.requestLocationAccuracy()) === 'full';
    return isPrecise || refuseForBus(i18nKeys.REQUEST_FINE_LOCATION_PERMISSION_DECLARATION);
  }

  async function requestOnAndroid() {
    const [coarse, fine] = await Promise.all([
      permissions.check('approximateLocation'),
      permissions.check('location'),
    ]);
    const known = handlePermissionStatusRecord({ coarse, fine });
    if (known.unavailable) {
      alert({ message: i18nKeys.BUS_LOCATION_ERROR_CODE2 });
      return false;
    }
    if (known.granted) return true;
    if (coarse === 'granted' && fine !== 'granted') {
      // The user allows no more than a rough position: the system would not ask again.
      return refuse({ message: i18nKeys.REQUEST_FINE_LOCATION_PERMISSION_DECLARATION });
    }
    // The precise position brings the approximate one along.
    const answer = await permissions.request('location');
    return (
      handlePermissionStatusRecord({ answer }).granted ||
      refuseForBus(i18nKeys.REQUEST_LOCATION_PERMISSION_DECLARATION)
    );
  }

  async function requestPermission(): Promise<boolean> {
    if (!isIOS) return requestOnAndroid();
    try {
      return await requestOnIos();
    } catch (error) {
      saveErrorLog(String(error));
      return true;
    }
  }

  return { isIOS, requestPermission, alertAndOpenSetting };
}
