export { DateTime } from './station/DateTime';
export { getTodayFormatStr } from './station/getTodayFormatStr';
export {
  mergeStyleSheet,
  PunchLargeFontSize,
  useResponsiveStyles,
} from './station/responsiveStyles';
export {
  playButtonPressSound,
  playDetectionFailureSound,
  playDetectionSuccessSound,
} from './station/sounds';
export { StationSwitches, type StationSwitchesHandle } from './station/StationSwitches';
export { useTick } from './station/useTick';
export type { PunchQrCodeRecord } from './types';
