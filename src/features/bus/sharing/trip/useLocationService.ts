import { useEffect, useEffectEvent } from 'react';
import { busLocationSlice, store, useSelector } from '@/core/store';
import { realtimeDBOf } from '../../realtime';
import { letScreenSleep } from '../device/keepScreenAwake';
import { getWatchOptions } from '../device/positionRequests';
import { useLocationBusId } from '../useLocationBusId';
import { useLocationLog } from '../useLocationLog';
import { forgetTrip, rememberTrip } from './interruptedTrip';
import { useLocationError } from './useLocationError';
import { useLocationWorker } from './useLocationWorker';
import { useReports } from './useReports';

const HEARTBEAT_TIMER_INTERVAL = 60_000;

/** Shares the bus that the store holds, from the moment it appears there until it is gone. */
export function useLocationService() {
  const busId = useLocationBusId();
  const institutionId = useSelector(({ auth }) => auth.institution?.id ?? 0);
  const { saveErrorLog } = useLocationLog();
  const handleError = useLocationError();
  const reports = useReports();
  function remember() {
    const { bus } = store.getState().busLocation;
    if (bus) rememberTrip({ institutionId, busId: bus.id, busName: bus.name ?? '' });
  }
  const { addPositionListener, removePositionListener } = useLocationWorker({
    timerInterval: HEARTBEAT_TIMER_INTERVAL,
    onError: (error) => handleError({ error, lastReportTime: reports.getLastReportTime() }),
    onReportCurrentPosition(reportType, fix) {
      void reports.handleFix(reportType, fix);
      remember();
    },
    onHeartbeatCheck() {
      reports.beat();
      remember();
    },
  });

  const start = useEffectEvent(() => {
    const { bus, condition } = store.getState().busLocation;
    if (!bus?.initPosition) return;
    reports.begin();
    addPositionListener(bus.initPosition, getWatchOptions(condition, bus.initLocationManager));
  });
  const stop = useEffectEvent(() => {
    forgetTrip();
    reports.end();
    store.dispatch(busLocationSlice.actions.stopLocation());
    removePositionListener();
    letScreenSleep();
  });
  const saveError = useEffectEvent((error: unknown) => saveErrorLog(String(error)));

  // Nothing but these two ids: each change of a dependency ends the sharing.
  useEffect(() => {
    if (!busId) return undefined;
    // Signing out empties the store before the end; the bus is still that of the start.
    const { clearBus } = realtimeDBOf(institutionId);
    start();
    return () => {
      stop();
      clearBus({ busId, time: Date.now() }).catch(saveError);
    };
  }, [busId, institutionId]);

  return { removePositionListener };
}
