import { Pressable, StyleSheet, type TextStyle } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { useTranslate } from '@/i18n';
import type { TitleProps } from './types';

type Props = Pick<TitleProps, 'currentDate' | 'headerLabelFormatter' | 'openDateTimePicker'> & {
  fontSize: TextStyle['fontSize'];
};

/** The month on show; a press on it leads to any other day. */
export function Title({ currentDate, headerLabelFormatter, openDateTimePicker, fontSize }: Props) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={openDateTimePicker}
      style={({ pressed }) => [styles.title, pressed && styles.pressed]}
    >
      <Text style={fontSize ? { fontSize } : undefined}>
        {dateFormat(currentDate, translate(headerLabelFormatter))}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { height: '100%', paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
