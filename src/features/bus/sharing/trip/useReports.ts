import { useRef } from 'react';
import { BusLimit } from '@/common/constant/buses';
import { dateFormat } from '@/common/dates';
import { isTestBuild } from '@/core/config';
import { busLocationSlice, store } from '@/core/store';
import { type HttpResult, useFirebaseRealtimeDB } from '../../realtime';
import { BusTypeKeyEnum } from '../../types';
import { useLocationLog } from '../useLocationLog';
import type { Fix, ReportType } from './useLocationWorker';

const { setAlreadyReportedRoute, setCurrentPosition, setLastReportTime } = busLocationSlice.actions;
/** The least time between two reports of a position. */
const MIN_REPORT_TIMER_INTERVAL = 1000;
const getSharing = () => store.getState().busLocation;

/** Turns the positions of the shared bus into what parents see, and keeps a log of it. */
export function useReports() {
  const { reportBusLocation, reportHeartbeat } = useFirebaseRealtimeDB();
  const { saveErrorLog, saveHeartbeatLog } = useLocationLog();
  const lastReport = useRef<{ time: number; batchId: string } | undefined>(undefined);
  const count = useRef(0);
  const lines = useRef<string[]>([]);
  const isStopped = useRef(true);

  const log = (text: string) =>
    lines.current.push(`${dateFormat(new Date(), 'yyyy-MM-dd HH:mm:ss')}  ${text}`);

  function getObstacle({ latitude, longitude }: Fix['coords']) {
    if (!getSharing().bus?.id) return 'locating busId Is null';
    if (isStopped.current) return 'isStop is true';
    if (latitude === 0) return 'latitude is 0';
    if (longitude === 0) return 'longitude is 0';
    const { time = -Infinity } = lastReport.current ?? {};
    return Date.now() - time < MIN_REPORT_TIMER_INTERVAL ? 'latestReportTimeSpan lt 1s' : undefined;
  }

  async function reportPosition({ latitude, longitude }: Fix['coords']) {
    const { bus, alreadyReportedRoute } = getSharing();
    if (!bus) return undefined;
    const { batchId, direction } = bus;
    const time = Date.now();
    if (isTestBuild()) store.dispatch(setLastReportTime(time));
    const route = direction === BusTypeKeyEnum.GoSchool ? BusLimit.Go : BusLimit.Leave;
    const report = reportBusLocation({
      busId: bus.id,
      location: { latitude, longitude },
      time,
      busLimit: alreadyReportedRoute ? undefined : route,
    });
    const result = await Promise.resolve<HttpResult | void>(report).finally(() => {
      lastReport.current = { time, batchId };
    });
    // Until the direction has arrived each report brings it; a late answer says nothing of the next trip.
    const isStored = !result || result.success;
    if (isStored && !alreadyReportedRoute && getSharing().bus?.batchId === batchId) {
      store.dispatch(setAlreadyReportedRoute(true));
    }
    return result;
  }

  async function handleFix(reportType: ReportType, fix?: Fix) {
    try {
      if (!fix) {
        log('RETURN position is null');
        return;
      }
      const { connectionState: state } = getSharing();
      const { latitude, longitude } = fix.coords;
      const { provider } = fix;
      store.dispatch(setCurrentPosition({ latitude, longitude, provider, reportType }));
      const obstacle = getObstacle(fix.coords);
      if (obstacle) {
        log(`RETURN ${obstacle}`);
        return;
      }
      count.current += 1;
      const number = count.current;
      const way = state ? 'websocket' : 'http';
      log(
        `INFO [${number}] handleUpdateFirebase: ${JSON.stringify(fix)} connectionState: ${state} requestType: ${way}`,
      );
      try {
        const result = await reportPosition(fix.coords);
        const outcome = result ? `http httpResult: ${result.success}` : 'websocket';
        log(`SUCCESS [${number}] connectionState: ${state} reportType: ${outcome}`);
      } catch (error) {
        log(`FAILURE [${number}] connectionState: ${state}, err: ${String(error)}`);
      }
    } catch (error) {
      const text = `${dateFormat(new Date(), 'HH:mm:ss')}: ${String(error)}`;
      log(`ERROR ${text}`);
      saveErrorLog(text);
    }
  }

  function beat() {
    const { bus } = getSharing();
    if (!bus) return;
    const told = lines.current;
    lines.current = [];
    void saveHeartbeatLog(told);
    reportHeartbeat({ busId: bus.id, time: Date.now() }).catch((error: unknown) =>
      saveErrorLog(`Heartbeat check error, ${String(error)}`),
    );
  }

  return {
    handleFix,
    beat,
    begin() {
      isStopped.current = false;
      lines.current = [];
      count.current = 0;
    },
    end() {
      isStopped.current = true;
    },
    /** None before the first report of this trip. */
    getLastReportTime() {
      const { time, batchId } = lastReport.current ?? {};
      return batchId === getSharing().bus?.batchId ? time : undefined;
    },
  };
}
