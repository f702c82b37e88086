import type { StyleProp, TextStyle } from 'react-native';
import { dateFormat, toLocal } from '@/common/dates';
import { Text } from '@/components/Text';
import { weekDayText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';

interface DateFormatProps {
  /** An instant; a day alone is that day wherever the device is. */
  date: string;
  /** Empty for no time. */
  timeFormat?: string;
  style?: StyleProp<TextStyle>;
}

/** "2024年05月01日 （水） 09:30" */
export function DateFormat({ date, timeFormat = 'HH:mm', style }: DateFormatProps) {
  const translate = useTranslate();
  const instant = toLocal(date);
  const parts = [
    dateFormat(instant, translate(i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M_D)),
    `（${translate(weekDayText(instant, false))}）`,
    timeFormat && dateFormat(instant, timeFormat),
  ];
  return <Text style={style}>{parts.filter(Boolean).join(' ')}</Text>;
}
