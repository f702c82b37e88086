import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import type { DaycareDays } from '../types';
import { RowWrapper } from './RowWrapper';

const DAYCARE_INPUT_DAYS_COLOR = {
  SCHOOLDAY: '#EBFAFF',
  ATTENDANCE: '#FFF8EF',
  ABSENCE: '#FFF0F0',
};

interface DayInputProps {
  label: string;
  days: number;
  backgroundColor: string;
  /** Makes it a button. */
  onPress?: () => void;
}

/** One of the three counts. */
const DayInput = ({ label, days, backgroundColor, onPress }: DayInputProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, { backgroundColor }, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      <Text variant="title">{days}</Text>
    </View>
    {onPress && <Icon color={colors.icon.primary} name="zt-edit" size={font.size.l} />}
  </Pressable>
);

type DaysProps = DaycareDays & Pick<DayInputProps, 'onPress'>;

/** The days of the year, to be read or, with `onPress`, to be changed. */
export const DaysInfo = ({ schoolDayCount, attendanceCount, absenceCount, onPress }: DaysProps) => (
  <RowWrapper isBelow>
    <View style={styles.tiles}>
      <DayInput
        backgroundColor={DAYCARE_INPUT_DAYS_COLOR.SCHOOLDAY}
        days={schoolDayCount}
        label={i18nKeys.DAYCARE_DETAIL_SCHOOLDAYCOUNT}
        onPress={onPress}
      />
      <DayInput
        backgroundColor={DAYCARE_INPUT_DAYS_COLOR.ATTENDANCE}
        days={attendanceCount}
        label={i18nKeys.DAYCARE_DETAIL_ATTENDANCECOUNT}
        onPress={onPress}
      />
      <DayInput
        backgroundColor={DAYCARE_INPUT_DAYS_COLOR.ABSENCE}
        days={absenceCount}
        label={i18nKeys.DAYCARE_DETAIL_ABSENCECOUNT}
        onPress={onPress}
      />
    </View>
  </RowWrapper>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 60,
    paddingHorizontal: 6,
    paddingVertical: 8,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  texts: { flexShrink: 1, alignItems: 'center', gap: 4 },
  label: { color: colors.text.secondary, fontSize: font.size.s, textAlign: 'center' },
});
