import type { BusLimit } from '@/common/constant/buses';
import { service } from '@/core/http';

/** A bus that a kid rides. */
export interface KidBus {
  id: number;
  name: string;
  /** The trips that it makes. */
  busLimit: BusLimit;
}

/** Without a year, the buses of the present one. */
export const getKidBuses = (kidId: number, year?: number) =>
  service('teaching').get<KidBus[]>('schoolBus/kidBusList', { params: { kidId, year } });
