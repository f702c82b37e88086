import { StyleSheet, View } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { type GlyphName, Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { WebStyle } from '@/components/webStyle';
import { i18nKeys } from '@/i18n';
import type { PunchStatusGroups } from '../../types';

interface Look {
  icon: GlyphName;
  title: string;
  color: string;
  backgroundColor: string;
}

const looks: Record<keyof PunchStatusGroups, Look> = {
  atWork: {
    icon: 'zt-at-work-status',
    title: i18nKeys.TEACHER_PUNCH_TEACHER_AT_WORK,
    color: colors.ui.primary,
    backgroundColor: colors.background.blueItem,
  },
  rest: {
    icon: 'zt-rest-status',
    title: i18nKeys.TEACHER_PUNCH_TEACHER_REST,
    color: colors.ui.lightOrange,
    backgroundColor: colors.background.orangeItem,
  },
  offWork: {
    icon: 'zt-off-work-status',
    title: i18nKeys.TEACHER_PUNCH_TEACHER_OFF_WORK,
    color: colors.icon.primary,
    backgroundColor: colors.background.lightGrey,
  },
};

interface PunchStatusProps {
  type: keyof PunchStatusGroups;
  teacherNames: string[];
}

/** Nothing when there is nobody. */
export function PunchStatus({ type, teacherNames }: PunchStatusProps) {
  const { icon, title, color, backgroundColor } = looks[type];
  if (teacherNames.length === 0) return null;
  return (
    <View style={[styles.block, { backgroundColor }]}>
      <View style={styles.header}>
        <Icon color={color} name={icon} size={24} />
        <Text style={[styles.title, { color }]}>{title}</Text>
      </View>
      <Text style={[styles.names, wholeNames]}>
        {teacherNames.map(keepWhole).join(UNICODE_CODE_POINT.JP_COMMA)}
      </Text>
    </View>
  );
}

/** The first name stays on the line of the family name. */
const keepWhole = (name: string) => name.replaceAll(' ', '\u00A0');
const wholeNames: WebStyle = { wordBreak: 'keep-all', overflowWrap: 'anywhere' };

const styles = StyleSheet.create({
  block: { gap: 6, padding: 12, borderRadius: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  names: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
