export { getInstitutionAllBusLocation, type LocatedBuses } from './databaseClient';
export type { HttpResult } from './types';
export { realtimeDBOf, useFirebaseRealtimeDB } from './useFirebaseRealtimeDB';
