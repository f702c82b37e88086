import { StyleSheet, View } from 'react-native';
import { monthHeaderSize } from '@/components/calendar';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { TEACHER_SHIFT_PREFERENCE_STATUS_MAP } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';

/** Floats beside the name of the month. */
export function PreferenceStatusBadge() {
  const { preferenceStatus } = useTeacherShiftPreferenceContext();
  if (!preferenceStatus) return null;
  const { text, bgColor, fgColor } = TEACHER_SHIFT_PREFERENCE_STATUS_MAP[preferenceStatus];
  return (
    <View style={[styles.badge, { backgroundColor: bgColor }]}>
      <Text style={[styles.text, { color: fgColor }]}>{text}</Text>
    </View>
  );
}

const HEIGHT = 20;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: (monthHeaderSize.titleRow - HEIGHT) / 2,
    left: '50%',
    justifyContent: 'center',
    width: 60,
    height: HEIGHT,
    marginLeft: 50,
    borderRadius: 10,
    pointerEvents: 'none',
  },
  text: { fontSize: font.size.xs, textAlign: 'center' },
});
