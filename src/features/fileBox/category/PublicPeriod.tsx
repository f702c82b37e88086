/*
 * Writes the period of a category on one line, the start and the end joined by a wave dash, with a
 * translated label in front unless the caller hides it.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getDateStrForUI } from '@/common/dates';
import { Text } from '@/components/Text';
import { i18nKeys, useTranslate } from '@/i18n';
import type { FileBoxCategory } from '../types';

interface PublicPeriodProps extends Pick<FileBoxCategory, 'publicStartTime' | 'publicEndTime'> {
  hidePrefix?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function PublicPeriod({
  publicStartTime,
  publicEndTime,
  hidePrefix = false,
  containerStyle,
  textStyle,
}: PublicPeriodProps) {
  const translate = useTranslate();
  // The check comes before the Date is made, because new Date(null) would give a day in 1970 and
  // new Date(undefined) an invalid date.
  const write = (time?: string | null) =>
    time
      ? getDateStrForUI(new Date(time))
      : translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_NO_END);
  const prefix = `${translate(i18nKeys.QK_FILE_BOX_CATEGORY_STATUS_PUBLIC_PERIOD)}：`;
  return (
    <View style={containerStyle}>
      <Text numberOfLines={1} prefix={hidePrefix ? '' : prefix} style={textStyle}>
        {`${write(publicStartTime)}～${write(publicEndTime)}`}
      </Text>
    </View>
  );
}
