import { PunchType } from '@/common/constant';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface Direction {
  title: string;
  color: string;
  tint: string;
  buttonColor: string;
  /** On the button. */
  textColor: string;
  picture: number;
}

/** Parents tell arrival and departure by the colour before they read. */
export const directions: Record<PunchType, Direction> = {
  [PunchType.GoSchool]: {
    title: i18nKeys.PUNCH_GO_SCHOOL,
    color: '#FFB843',
    tint: '#fdf6e2',
    buttonColor: '#fecd4e',
    // White cannot be read on it from a step away.
    textColor: '#5c4300',
    picture: require('~assets/img/punch/goschool.png'),
  },
  [PunchType.LeaveSchool]: {
    title: i18nKeys.PUNCH_LEAVE_SCHOOL,
    color: colors.ui.primary,
    tint: '#e2f1ff',
    buttonColor: colors.background.primaryBlue,
    textColor: 'white',
    picture: require('~assets/img/punch/leaveschool.png'),
  },
};
