import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import { getTodayFormatStr } from './getTodayFormatStr';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from './responsiveStyles';
import { useTick } from './useTick';

interface DateTimeProps {
  containerStyle?: StyleProp<ViewStyle>;
  dateStyle?: StyleProp<TextStyle>;
  timeStyle?: StyleProp<TextStyle>;
}

/** The clock of a station. */
export function DateTime({ containerStyle, dateStyle, timeStyle }: DateTimeProps) {
  const translate = useTranslate();
  const now = useTick();
  const styles = useResponsiveStyles({ normal, large });
  return (
    <View style={[styles.clock, containerStyle]}>
      <Text style={[styles.date, dateStyle]}>{getTodayFormatStr(translate, now)}</Text>
      <Text style={[styles.time, timeStyle]}>{dateFormat(now, 'HH:mm:ss')}</Text>
    </View>
  );
}

const normal = StyleSheet.create({
  clock: { alignItems: 'center' },
  date: {
    color: colors.text.primary,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  time: {
    marginVertical: 10,
    color: colors.ui.primary,
    fontSize: font.size.xxl,
    fontVariant: ['tabular-nums'],
    fontWeight: font.weight.bold,
  },
});
const large = mergeStyleSheet([
  normal,
  {
    date: { fontSize: PunchLargeFontSize.xxl },
    time: { fontSize: PunchLargeFontSize.xxxxl },
  },
]);
