export {
  getCurrentRoute,
  getPreviousRoute,
  getRouteByBackwardPosition,
  getRouteByName,
} from './routes';
export { useBeforeScreenDestroy, type BeforeRemoveEvent } from './useBeforeScreenDestroy';
export {
  ACTION_TYPES_OF_GO_BACK,
  byLink,
  useOnGoBack,
  useStay,
  type GoBackHandle,
} from './useOnGoBack';
