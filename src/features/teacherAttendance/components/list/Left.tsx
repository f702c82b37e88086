import { StyleSheet, View } from 'react-native';
import type { TeacherApplyType } from '@/common/constant';
import { menu } from '@/components/drawings/menu';
import { applySvgMap } from '@/components/staffApplications';
import type { AttendanceEntry } from '../../types';

interface LeftProps {
  color: string;
  dataType: AttendanceEntry['type'];
  applyType?: TeacherApplyType;
}

const pictures = { shift: menu.teacherAttendance, punch: menu.teacherPunch };

/** The picture of an entry, beside a bar in its colour that runs along the card. */
export function Left({ color, dataType, applyType }: LeftProps) {
  const Picture =
    dataType === 'apply' ? applyType !== undefined && applySvgMap[applyType] : pictures[dataType];
  return (
    <View style={[styles.block, { borderLeftColor: color }]}>
      {Picture && <Picture height={32} width={32} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Out of the card's own padding, to its edges.
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    marginVertical: -10,
    marginLeft: -18,
    paddingLeft: 14,
    borderLeftWidth: 4,
  },
});
