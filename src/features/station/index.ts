// What the kids' kiosk at the door and the staff's punch station have in common.
export { DateTime } from './DateTime';
export { getTodayFormatStr } from './getTodayFormatStr';
export { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from './responsiveStyles';
export { RoundButton } from './RoundButton';
export {
  playButtonPressSound,
  playDetectionFailureSound,
  playDetectionSuccessSound,
} from './sounds';
export { StationSwitches, type StationSwitchesHandle } from './StationSwitches';
export type { PunchQrCodeRecord } from './types';
export { useTick } from './useTick';
