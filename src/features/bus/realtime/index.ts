export type { LocatedBuses } from './databaseClient';
export { realtimeDBOf, useFirebaseRealtimeDB } from './useFirebaseRealtimeDB';
