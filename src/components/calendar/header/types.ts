import type { StyleProp, ViewStyle } from 'react-native';
import type { InstitutionColorSetting } from '../pages/pageDates';
import type { CustomHeaderProps } from '../types';

/** What both of the calendar's own headers show. */
export interface TitleProps extends Omit<CustomHeaderProps, 'mode'> {
  /** A date pattern or the text key of one. */
  headerLabelFormatter: string;
  headerStyle?: StyleProp<ViewStyle>;
  color: InstitutionColorSetting;
  showLeftBtn?: boolean;
  showRightBtn?: boolean;
}
