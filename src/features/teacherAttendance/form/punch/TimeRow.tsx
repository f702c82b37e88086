import { StyleSheet } from 'react-native';
import type { TeacherPunchActionTypeEnum } from '@/common/constant';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useOneDayTeacherPunch } from '@/core/records/staffPunches';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { Row, rowStyles, TimeRow as PlainTimeRow, type TimeRowProps } from '../rows';

interface Punch {
  punchAction: TeacherPunchActionTypeEnum;
  punchDate: Date;
}

/** The corrected time of a punch, and below it the one that stands so far. */
export const TimeRow = ({ punchAction, punchDate, ...row }: TimeRowProps & Punch) => (
  <>
    <PlainTimeRow {...row} />
    <OldPunchRow punchAction={punchAction} punchDate={punchDate} />
  </>
);

function OldPunchRow({ punchAction, punchDate }: Punch) {
  const { data: teacher } = useTeacherQuery();
  const { data: punches, isFetching } = useOneDayTeacherPunch(punchDate, teacher?.id);
  return (
    <Row containerStyle={rowStyles.indent}>
      {isFetching || !punches ? (
        <ActivityIndicator />
      ) : (
        <Text style={styles.old} suffix={i18nKeys.TEACHER_ATTENDANCE_PUNCH_OLD_DATA}>
          {punches[punchAction].punchTime || i18nKeys.PUNCH_UNPUNCH}
        </Text>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ old: { color: colors.text.third } });
