import { getApps, initializeApp } from 'firebase/app';
import { forceWebSockets, get, getDatabase, onValue, ref, set, update } from 'firebase/database';
import {
  getBusFirebasePath,
  getInstitutionFirebasePath,
  parseInstitutionDBData,
} from '@/common/busLocation';
import { busLocationSlice, store } from '@/core/store';
import { toReportData, toTimeData } from './busData';
import { firebaseOptions } from './firebaseOptions';
import type { BusReport, BusSign } from './types';

export type LocatedBuses = ReturnType<typeof parseInstitutionDBData>;

const PARAMS_MISSING = 'params is null';

/** Without a shared bus nobody would notice that the way over HTTP stays chosen. */
function subscribeDetectingConnection() {
  onValue(ref(getDatabase(), '.info/connected'), (snapshot) => {
    if (!store.getState().busLocation.bus?.id) return;
    store.dispatch(busLocationSlice.actions.setConnectionState(snapshot.val() === true));
  });
}

export function initializeFirebase() {
  if (getApps().length > 0) return;
  // One attempt without a network, and a browser would go on with slow polling for good.
  forceWebSockets();
  initializeApp(firebaseOptions);
  subscribeDetectingConnection();
}

function nodeAt(path: string) {
  initializeFirebase();
  return ref(getDatabase(), path);
}

export async function reportBusLocation(report: BusReport): Promise<void> {
  const { institutionId, busId } = report;
  if (!institutionId || !busId) return;
  await update(nodeAt(getBusFirebasePath(institutionId, busId)), toReportData(report));
}

export async function heartbeat({ institutionId, busId, time }: BusSign): Promise<void> {
  if (!institutionId || !busId || !time) throw new Error(PARAMS_MISSING);
  await update(nodeAt(getBusFirebasePath(institutionId, busId)), toTimeData(time));
}

export async function clearReportData({ institutionId, busId, time }: BusSign): Promise<void> {
  if (!institutionId || !busId) throw new Error(PARAMS_MISSING);
  await set(nodeAt(getBusFirebasePath(institutionId, busId)), toTimeData(time));
}

interface Institution {
  institutionId?: number;
}

export async function getInstitutionAllBusLocation({
  institutionId,
}: Institution): Promise<LocatedBuses | undefined> {
  if (!institutionId) return undefined;
  const snapshot = await get(nodeAt(getInstitutionFirebasePath(institutionId)));
  return parseInstitutionDBData(snapshot.val());
}

/** Tells the buses at once and after every change; returns the way to stop. */
export function addAllBusLocationListener(
  { institutionId }: Institution,
  onChange: (buses: LocatedBuses) => void,
): (() => void) | undefined {
  if (!institutionId) return undefined;
  return onValue(nodeAt(getInstitutionFirebasePath(institutionId)), (snapshot) =>
    onChange(parseInstitutionDBData(snapshot.val())),
  );
}
