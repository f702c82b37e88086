export * from './api';
export type * from './types';
export { useCheckSystemExpirationNotice } from './useCheckSystemExpirationNotice';
export { useCheckSystemMessage } from './useCheckSystemMessage';
