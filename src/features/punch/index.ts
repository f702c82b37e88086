export { checkTeacherAsync } from './api';
export { PunchLockModal } from './components/PunchLockModal';
export { DateTime } from './station/DateTime';
export { getTodayFormatStr } from './station/getTodayFormatStr';
export { RoundButton } from './station/RoundButton';
export {
  mergeStyleSheet,
  PunchLargeFontSize,
  useResponsiveStyles,
} from './station/responsiveStyles';
export {
  playButtonPressSound,
  playDetectionFailureSound,
  playDetectionSuccessSound,
  playPunchSound,
  playSound,
} from './station/sounds';
export { useTick } from './station/useTick';
export type { PunchQrCodeRecord } from './types';
