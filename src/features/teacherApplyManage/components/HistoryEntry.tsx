import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { adjustOpacity, colors, font, shadow } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { TeacherAdmitOperateTypeEnum, type TeacherAdmitHistoryItem } from '../types';

const { apply, approve, reject } = TeacherAdmitOperateTypeEnum;

const admitOperateTextMap = {
  [apply]: i18nKeys.TEACHER_APPLY_MANAGE_OPERATE_CREATE,
  [approve]: i18nKeys.TEACHER_APPLY_MANAGE_OPERATE_APPROVE,
  [reject]: i18nKeys.TEACHER_APPLY_MANAGE_OPERATE_REJECT,
};
const admitOperateColorMap = {
  [apply]: colors.ui.primary,
  [approve]: colors.ui.green,
  [reject]: colors.ui.primaryRed,
};

interface HistoryEntryProps {
  entry: TeacherAdmitHistoryItem;
  /** Counted from 1. */
  position: number;
}

/** One step, beside its number on the line that joins them. */
export function HistoryEntry({ entry, position }: HistoryEntryProps) {
  const { operateType, operateDate, beginStatus, endStatus, operatorName, remark } = entry;
  const color = admitOperateColorMap[operateType];
  const lines = [
    [i18nKeys.TEACHER_APPLY_MANAGE_HISTORY_START_STATUS, beginStatus],
    [i18nKeys.TEACHER_APPLY_MANAGE_HISTORY_END_STATUS, endStatus],
    [i18nKeys.TEACHER_APPLY_MANAGE_HISTORY_OPERATOR, operatorName],
    ...(remark ? [[i18nKeys.TEACHER_APPLY_MANAGE_HISTORY_ACTION_REASON, remark]] : []),
  ];
  return (
    <View style={styles.entry}>
      <View style={[styles.badge, { backgroundColor: color }]}>
        <Text style={styles.position}>{position}</Text>
      </View>
      <View style={[styles.card, shadow]}>
        <View style={[styles.band, { backgroundColor: adjustOpacity(color) }]}>
          <Text>{admitOperateTextMap[operateType]}</Text>
          <Text>{dateFormat(operateDate, 'yyyy/MM/dd HH:mm')}</Text>
        </View>
        <View style={styles.lines}>
          {lines.map(([label, value]) => (
            <Text key={label} prefix={label} style={styles.text}>
              {value}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginTop: 8,
    borderRadius: 12,
  },
  position: { color: colors.text.inverse, fontSize: font.size.s, fontWeight: font.weight.bold },
  card: { flex: 1, borderRadius: 10, backgroundColor: colors.background.primary },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  lines: { gap: 4, padding: 12 },
  text: { color: colors.text.third, fontSize: font.size.s, lineHeight: font.size.s * 1.6 },
});
