export { realtimeDBOf } from '../../realtime';
export { LocationConfirm } from '../start/confirm/LocationConfirm';
export { SharedBusBall } from './SharedBusBall';
