import { useRef } from 'react';
import { useStableCallback } from '@/core/hooks';
import { store } from '@/core/store';
import { i18nKeys, useTranslate } from '@/i18n';
import { location } from '@/platform/location';
import type { LocationError, WatchRequest } from '@/platform/location/types';
import { startTimer } from '@/platform/timers';
import { useForegroundService } from '../device/useForegroundService';
import { useLocationLog } from '../useLocationLog';
import { useAutoStop } from './useAutoStop';

/** "init" is the position with which the sharing starts. */
export type ReportType = 'init' | 'distanceChange';

export interface Fix {
  coords: { latitude: number; longitude: number };
  provider?: string;
}

/** Runs something again and again, in the background too, as long as a bus is shared. */
function useRepeatRunner(interval = 5000) {
  const cancel = useRef<(() => void) | undefined>(undefined);

  function stop() {
    cancel.current?.();
    cancel.current = undefined;
  }

  function start(run: () => void) {
    function tick() {
      cancel.current = undefined;
      if (!store.getState().busLocation.bus) return;
      // First, so that the run itself can stop what follows.
      cancel.current = startTimer(tick, interval);
      run();
    }
    cancel.current ??= startTimer(tick, interval);
  }

  return { start, stop };
}

interface Worker {
  timerInterval: number;
  onError: (error: LocationError) => void;
  onReportCurrentPosition: (reportType: ReportType, fix: Fix) => void;
  onHeartbeatCheck: () => void;
}

/** Keeps the sharing alive, whatever screen is open, and in the background. */
export function useLocationWorker({
  timerInterval,
  onError,
  onReportCurrentPosition,
  onHeartbeatCheck,
}: Worker) {
  const translate = useTranslate();
  const { saveErrorLog } = useLocationLog();
  const { start: startRunner, stop: stopRunner } = useRepeatRunner(timerInterval);
  const { startForegroundService, stopForegroundService } = useForegroundService({
    title: translate(i18nKeys.LABEL_BUS_SELECTOR),
    content: translate(i18nKeys.BUS_IN_SHARED_LOCATION),
    deepLinkUrl: 'rezuvevozer://busLocation',
  });
  const stopWatch = useRef<(() => void) | undefined>(undefined);
  const saveError = (error: unknown) => saveErrorLog(String(error));

  function removePositionListener() {
    try {
      stopForegroundService().catch(saveError);
      stopRunner();
      stopWatch.current?.();
      stopWatch.current = undefined;
    } catch (error) {
      saveError(error);
    }
  }

  const mayGoOn = useAutoStop(removePositionListener);
  // The watch and the timer outlive many drawings.
  const report = useStableCallback((reportType: ReportType, fix: Fix) => {
    if (mayGoOn()) onReportCurrentPosition(reportType, fix);
  });
  const beat = useStableCallback(() => {
    if (mayGoOn()) onHeartbeatCheck();
  });
  const fail = useStableCallback(onError);

  function addPositionListener(startPosition: Fix, options: WatchRequest) {
    if (stopWatch.current) return;
    removePositionListener();
    try {
      report('init', startPosition);
      // The period may have ended while the dialog was open, and with that report the sharing.
      if (!store.getState().busLocation.bus) return;
      startRunner(beat);
      stopWatch.current = location.watch((fix) => report('distanceChange', fix), fail, options);
      startForegroundService().catch(saveError);
    } catch (error) {
      saveError(error);
      removePositionListener();
    }
  }

  return { addPositionListener, removePositionListener };
}
