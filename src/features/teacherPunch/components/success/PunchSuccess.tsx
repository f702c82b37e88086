import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TeacherPunchActionTypeEnum } from '@/common/constant';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useOrientationChange, useToday } from '@/core/hooks';
import { getPunchActionLabelName, useOneDayTeacherPunch } from '@/core/records/staffPunches';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { getTodayFormatStr } from '@/features/station';
import { i18nKeys, useTranslate } from '@/i18n';
import { type PunchTeacher } from '../../types';
import { getLabelSize } from '../labelSize';

const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;

const pictures: Record<TeacherPunchActionTypeEnum, number> = {
  [punchStart]: require('~assets/img/teacherPunch/punch_start.png'),
  [punchEnd]: require('~assets/img/teacherPunch/punch_end.png'),
  [punchRestStart]: require('~assets/img/teacherPunch/punch_rest_start.png'),
  [punchRestEnd]: require('~assets/img/teacherPunch/punch_rest_end.png'),
};

const from = { charCount: 4, fontSize: 24 };
const to = { charCount: 10, fontSize: 14 };

interface PunchSuccessProps {
  punchTeacher: PunchTeacher | undefined;
  /** The action that was punched. */
  punchType: TeacherPunchActionTypeEnum;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says to whom which punch was credited. */
export function PunchSuccess({ punchTeacher, punchType, containerStyle }: PunchSuccessProps) {
  const translate = useTranslate();
  const today = useToday();
  const { height } = useOrientationChange();
  const { data: setting } = useTeacherPunchSettingQuery();
  const { data: record } = useOneDayTeacherPunch(today, punchTeacher?.id);
  const label = (setting && getPunchActionLabelName(setting, punchType)) ?? '';
  return (
    <View style={[styles.card, containerStyle]}>
      <Text style={styles.line}>{getTodayFormatStr(translate, today.getTime())}</Text>
      <Text style={styles.time}>{record?.[punchType].punchTime ?? ''}</Text>
      <Text style={styles.line}>{punchTeacher?.name}</Text>
      <View style={styles.action}>
        <Text
          style={[
            styles.actionName,
            { fontSize: getLabelSize(label, font.size.xxl + 2, from, to) },
          ]}
        >
          {label}
        </Text>
      </View>
      <Text accessibilityLiveRegion="polite" style={styles.success}>
        {i18nKeys.PUNCH_SUCCESS}
      </Text>
      <Image
        aria-hidden
        contentFit="contain"
        source={pictures[punchType]}
        style={[styles.picture, height < LOW && styles.lowPicture]}
      />
    </View>
  );
}

const TIME_SIZE = font.size.xxl + 14;
/** Below this height the buttons under the card would be out of sight. */
const LOW = 640;

const styles = StyleSheet.create({
  card: { alignItems: 'center', marginHorizontal: 16, marginVertical: 20 },
  line: {
    color: colors.text.secondary,
    fontSize: font.size.xl,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  time: {
    // Its place is kept until the time is known.
    minHeight: TIME_SIZE * 1.4,
    color: colors.text.primaryBlue,
    fontSize: TIME_SIZE,
    fontVariant: ['tabular-nums'],
    lineHeight: TIME_SIZE * 1.4,
  },
  action: {
    marginVertical: 12,
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colors.background.blueItem,
  },
  actionName: {
    color: colors.text.primaryBlue,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  success: {
    marginBottom: 12,
    color: colors.text.primaryBlue,
    fontSize: font.size.m + 1,
    fontWeight: font.weight.bold,
  },
  picture: { width: '100%', height: 230 },
  lowPicture: { height: 130 },
});
