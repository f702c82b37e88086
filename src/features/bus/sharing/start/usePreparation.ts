import { useState } from 'react';
import { sleep } from '@/common/async';
import { guid } from '@/common/guid';
import { useAlert } from '@/components/alerts';
import { isIos } from '@/core/appInfo';
import { isAppOutdated } from '@/core/errors';
import { useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import type { BusLocationSetting, BusTypeKeyEnum, LocatedBus } from '../../types';
import { getCurrentPositionWithRetry } from '../device/getCurrentPositionWithRetry';
import { GEO_OPTIONS } from '../device/positionRequests';
import { useLocationPermission } from '../device/useLocationPermission';
import { fetchTrip } from '../lazyTrip';
import { useLocationLog } from '../useLocationLog';
import {
  getBusDirectionByCurrentTime,
  getBusLocationDirection,
  type LocatableDirection,
} from '../utils';
import { failureOf } from './useStartOrStopLocating';

interface Preparation {
  locationSetting?: BusLocationSetting;
  onValidate: (locatable?: LocatableDirection) => string;
  onChangeSelectedDirection: (direction: BusTypeKeyEnum) => void;
}

const DATABASE_PATIENCE = 20_000;

async function failLater(): Promise<never> {
  await sleep(DATABASE_PATIENCE);
  throw new Error('Request locating bus in firebase timed out');
}

/** What has to be known before a bus is shared: where it is, and which buses others share already. */
export function usePreparation({
  locationSetting,
  onValidate,
  onChangeSelectedDirection,
}: Preparation) {
  const alert = useAlert();
  const { requestPermission } = useLocationPermission();
  const { savePrepareLocationLog } = useLocationLog();
  const institutionId = useSelector(({ auth }) => auth.institution?.id ?? 0);
  const [isShown, setIsShown] = useState(false);
  const [loading, setLoading] = useState(false);
  const [batchId, setBatchId] = useState<string>();
  const [locatableDirection, setLocatableDirection] = useState<LocatableDirection>();
  const [locatingBusIdList, setLocatingBusIdList] = useState<number[]>([]);
  const [trip, setTrip] = useState<Awaited<ReturnType<typeof fetchTrip>>>();
  const [start, setStart] = useState<Pick<LocatedBus, 'initPosition' | 'initLocationManager'>>({});

  async function findPosition(abortSignal: AbortSignal) {
    const { position, locationManager } = await getCurrentPositionWithRetry({
      geoOptions: GEO_OPTIONS,
      locationManager: isIos ? 'IOSLocationManager' : 'GooglePlayService',
      abortSignal,
    });
    setStart({ initPosition: position, initLocationManager: locationManager });
  }

  async function prepareBatch(newBatchId: string) {
    const endLog = savePrepareLocationLog(newBatchId);
    const search = new AbortController();
    try {
      if (!(await requestPermission())) return;
      const locatable = getBusLocationDirection(new Date(), locationSetting);
      setLocatableDirection(locatable);
      const obstacle = onValidate(locatable);
      if (obstacle) {
        alert({ title: i18nKeys.QK_BUS, message: obstacle });
        return;
      }
      onChangeSelectedDirection(getBusDirectionByCurrentTime(locatable));
      // On the road there may be no network: a trip begins with all its code or not at all.
      const code = await fetchTrip();
      setTrip(code);
      setIsShown(true);
      const others = Promise.race([
        code.realtimeDBOf(institutionId).getLocatingBusIdList(),
        failLater(),
      ]);
      await Promise.all([findPosition(search.signal), others.then(setLocatingBusIdList)]);
      void endLog();
    } catch (error) {
      search.abort();
      void endLog(failureOf(error));
      alert({
        title: i18nKeys.QK_BUS,
        message: isAppOutdated(error)
          ? i18nKeys.QK_APP_OUTDATED
          : i18nKeys.BUS_LOCATION_LOAD_LOCATING_BUS_LIST_ERROR,
        buttons: [{ text: i18nKeys.QK_OK, onPress: () => setIsShown(false) }],
      });
    }
  }

  async function prepare() {
    const newBatchId = guid();
    setBatchId(newBatchId);
    setLoading(true);
    await prepareBatch(newBatchId);
    setLoading(false);
  }

  return {
    isShown,
    setIsShown,
    loading,
    batchId,
    locatableDirection,
    locatingBusIdList,
    ...start,
    /** The dialog, which cannot open before. */
    LocationConfirm: trip?.LocationConfirm,
    prepare,
  };
}
