import { crashReports } from '@/platform/crashReports';
import { tabStorage } from '@/platform/tabStorage';

const KEY = 'quendolark_teacher_shared_bus';
/** So long others see the last position of a bus that is silent. */
const PATIENCE = 300_000;

interface Trip {
  institutionId: number;
  busId: number;
  busName: string;
  /** When this device has last told of the bus. */
  time: number;
}

const report = (error: unknown) => crashReports.log(`shared bus: ${String(error)}`);

/** Keeps a mark as long as a bus is shared: where the app finds one when it starts, nobody has ended the trip. */
export const rememberTrip = (trip: Omit<Trip, 'time'>) =>
  void tabStorage.set(KEY, JSON.stringify({ ...trip, time: Date.now() })).catch(report);

export const forgetTrip = () => void tabStorage.remove(KEY).catch(report);

/** A colleague may have taken the bus over from this device. */
async function clearUnlessShared({ institutionId, busId, time }: Trip) {
  const { getInstitutionAllBusLocation, realtimeDBOf } = await import('../../realtime');
  const buses = await getInstitutionAllBusLocation({ institutionId });
  const latest = buses?.find((bus) => bus.busId === busId)?.location.time ?? 0;
  if (latest > time) return;
  await realtimeDBOf(institutionId).clearBus({ busId, time: Date.now() });
}

/** Takes the bus off the map whose sharing has ended with the app or its page; gives its name. */
export async function endInterruptedTrip(): Promise<string | undefined> {
  try {
    const text = await tabStorage.get(KEY);
    if (text === null) return undefined;
    await tabStorage.remove(KEY);
    const trip: Trip = JSON.parse(text);
    if (Date.now() - trip.time > PATIENCE) return undefined;
    clearUnlessShared(trip).catch(report);
    return trip.busName;
  } catch (error) {
    report(error);
    return undefined;
  }
}
