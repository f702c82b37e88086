// All that a trip takes, for `lazyTrip.ts` alone: whoever imports it otherwise fetches it with the Bus screen.
export { realtimeDBOf } from '../../realtime';
export { LocationConfirm } from '../start/confirm/LocationConfirm';
export { SharedBusBall } from './SharedBusBall';
