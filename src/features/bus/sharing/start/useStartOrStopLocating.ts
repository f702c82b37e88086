import { useState } from 'react';
import { promiseTimeout } from '@/common/async';
import { useConfirm } from '@/components/alerts';
import { RESULT_LABEL } from '@/core/query';
import { busLocationSlice, store, useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import type { HttpResult } from '../../realtime';
import type { LocatedBus, SchoolBus } from '../../types';
import { keepScreenAwake, letScreenSleep } from '../device/keepScreenAwake';
import { fetchTrip } from '../lazyTrip';
import { useLocationLog } from '../useLocationLog';
import type { LocatableDirection } from '../utils';

interface BusLists {
  goShoolBusList?: SchoolBus[];
  goHomeBusList?: SchoolBus[];
}

type Start = Omit<LocatedBus, 'id' | 'name'> & { busId: number };

const { setLocatedBus, stopLocation } = busLocationSlice.actions;
/** Nobody waits longer for a database that does not answer. */
const STOP_PATIENCE = 3000;

/** A refused request over HTTP comes with its error inside. */
const textOf = (error: unknown) =>
  String(error instanceof Object && 'error' in error ? error.error : error);

/** How an end record tells that something went wrong. */
export const failureOf = (error: unknown) => ({ [RESULT_LABEL]: `失敗: ${textOf(error)}` });

export function useStartOrStopLocating({ goShoolBusList = [], goHomeBusList = [] }: BusLists = {}) {
  const [stopping, setStopping] = useState(false);
  const confirm = useConfirm(i18nKeys.QK_BUS, i18nKeys.BUS_SHARE_LOCATION_CONFIRM_INFO);
  const institutionId = useSelector(({ auth }) => auth.institution?.id ?? 0);
  const { saveBizLog, saveErrorLog, saveStopLocationLog } = useLocationLog();

  async function clearBus(busId: number): Promise<HttpResult | void> {
    const { realtimeDBOf } = await fetchTrip();
    return realtimeDBOf(institutionId).clearBus({ busId, time: Date.now() });
  }

  async function stop(onStopped?: () => void) {
    // The record reads what the next line takes away.
    const endLog = saveStopLocationLog();
    const busId = store.getState().busLocation.bus?.id ?? 0;
    store.dispatch(stopLocation());
    setStopping(true);
    try {
      await promiseTimeout(clearBus(busId), STOP_PATIENCE);
      void endLog();
    } catch (error) {
      void endLog(failureOf(error));
    }
    setStopping(false);
    letScreenSleep();
    onStopped?.();
  }

  return {
    stopping,

    /** Gives the text that says why nothing can be shared, or an empty one. */
    onValidate(locatable?: LocatableDirection): string {
      const { goSchool = false, goHome = false } = locatable ?? {};
      if (!goSchool && !goHome) return i18nKeys.BUS_LOCATION_TIME_IS_WRONG;
      const hasBus =
        (goSchool && goShoolBusList.length > 0) || (goHome && goHomeBusList.length > 0);
      return hasBus ? '' : i18nKeys.BUS_LOCATION_BUS_IS_EMPTY;
    },

    onStartLocating({ busId, ...start }: Start) {
      const bus = [...goShoolBusList, ...goHomeBusList].find(({ id }) => id === busId);
      store.dispatch(setLocatedBus({ ...start, id: busId, name: bus?.name }));
      saveBizLog({
        operationName: i18nKeys.BUS_START_LOCATING_TEXT,
        busName: bus?.name,
        direction: start.direction,
        initPosition: start.initPosition,
        locationManager: start.initLocationManager,
      }).catch((error: unknown) => saveErrorLog(String(error)));
      keepScreenAwake();
    },

    onStopLocating: (onStopped?: () => void) => confirm(() => void stop(onStopped)),
  };
}
