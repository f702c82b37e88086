export * from './api';
export { useCheckSystemExpirationNotice, useCheckSystemMessage } from './dailyChecks';
