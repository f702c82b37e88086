import { StyleSheet, type TextStyle } from 'react-native';
import { CALENDAR_COLOR_MAP } from '@/common/constant/colors';
import { WEEKS } from '@/common/constant/time';
import { Text } from '@/components/Text';
import type { InstitutionColorSetting } from '../pages/pageDates';

interface WeekdayNamesProps {
  color: InstitutionColorSetting;
  fontSize?: TextStyle['fontSize'];
}

const SUNDAY = 0;
const SATURDAY = 6;

export function WeekdayNames({ color, fontSize }: WeekdayNamesProps) {
  const dayColors = new Map([
    [SUNDAY, CALENDAR_COLOR_MAP[color.weekendColor]],
    [SATURDAY, CALENDAR_COLOR_MAP[color.enrollColor]],
  ]);
  return WEEKS.map(({ id, nameAliasKey }) => {
    const dayColor = dayColors.get(id);
    return (
      <Text
        key={id}
        style={[styles.name, fontSize ? { fontSize } : null, dayColor ? { color: dayColor } : null]}
      >
        {nameAliasKey}
      </Text>
    );
  });
}

const styles = StyleSheet.create({ name: { flex: 1, textAlign: 'center' } });
