import { StyleSheet } from 'react-native';
import type {
  ContactBookRecordParentStatus,
  ContactBookRecordTeacherStatus,
} from '@/common/constant/contactBook';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { statusMap } from '../rules/statuses';

const StatusChip = ({ label, color }: { label?: string; color?: string }) => (
  <Text numberOfLines={1} style={[styles.chip, { backgroundColor: color }]}>
    {label}
  </Text>
);

export const ParentStatus = ({ status }: { status: ContactBookRecordParentStatus }) => (
  <StatusChip {...statusMap.parent[status]} />
);

export const TeacherStatus = ({ status }: { status: ContactBookRecordTeacherStatus }) => (
  <StatusChip {...statusMap.teacher[status]} />
);

/** The same as a stamp across the top of a page; there is none before anything is written. */
export function TeacherStatusStamp({ status }: { status: ContactBookRecordTeacherStatus }) {
  const { stamp, color } = statusMap.teacher[status] ?? {};
  return stamp && <Icon color={color} name={stamp} size={42} style={styles.stamp} />;
}

/** When a draft will publish itself, as "HH:mm". */
export const ScheduledTime = ({ time }: { time: string }) => (
  <Text style={styles.time} suffix={`  ${time}`}>
    {i18nKeys.CONTACT_BOOK_SCHEDULE_TIME_TIPS}
  </Text>
);

const styles = StyleSheet.create({
  time: { color: colors.text.error, fontSize: font.size.s },
  chip: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.text.inverse,
    fontSize: font.size.s,
    fontWeight: font.weight.bold,
  },
  stamp: { position: 'absolute', zIndex: 1, top: 3, right: '42%' },
});
