import { Pressable, StyleSheet } from 'react-native';
import { TeacherApplyType } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import { FieldGroup } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Loading } from '@/components/LoadState';
import { AdmitStatus } from '@/components/staffApplications';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import {
  useNewerLeaveTypes,
  getLeaveTypeSetting,
  type ApplyDetailCoreData,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { i18nKeys, useTranslate } from '@/i18n';
import { Row } from '../form/rows/Row';
import { Value } from '../form/rows/Value';
import { LeaveApplyPart, OvertimeApplyPart, PunchApplyPart } from './kindParts';

interface ApplyDetailCoreProps {
  isLoading: boolean;
  /** Nothing where it is gone, or is not for the user to see. */
  detail: ApplyDetailCoreData | undefined;
  settingList: readonly TeacherApplySettingEx[] | undefined;
}

/** An application, as the applicant and the approvers see it. */
export function ApplyDetailCore({ isLoading, detail, settingList }: ApplyDetailCoreProps) {
  useNewerLeaveTypes(detail && [detail]);
  if (isLoading) return <Loading />;
  if (!detail) {
    return <Text style={styles.gone}>{i18nKeys.TEACHER_ATTENDANCE_APPLY_NOT_EXISTS}</Text>;
  }
  const setting = settingList?.find(({ type }) => type === detail.type);
  return (
    <FieldGroup>
      <Row label={i18nKeys.TEACHER_APPLY_MANAGE_ADMIT_STATUS}>
        <HistoryLink detail={detail} setting={setting} />
      </Row>
      <Row label={i18nKeys.TEACHER_APPLY_MANAGE_APPLICANT}>
        <Text numberOfLines={1} style={styles.name}>
          {detail.teacherName}
        </Text>
      </Row>
      {setting && <KindPart detail={detail} setting={setting} />}
      <Row label={i18nKeys.TEACHER_APPLY_MANAGE_CREATE_AT}>
        <Value isFixed text={dateFormat(detail.applyDate, 'yyyy/MM/dd HH:mm')} />
      </Row>
    </FieldGroup>
  );
}

function KindPart({
  detail: { leaveApply, punchApply, overtimeApply },
  setting,
}: {
  detail: ApplyDetailCoreData;
  setting: TeacherApplySettingEx;
}) {
  if (leaveApply) return <LeaveApplyPart item={leaveApply} setting={setting} />;
  if (punchApply) return <PunchApplyPart item={punchApply} setting={setting} />;
  return overtimeApply && <OvertimeApplyPart item={overtimeApply} setting={setting} />;
}

function HistoryLink({
  detail,
  setting,
}: {
  detail: ApplyDetailCoreData;
  setting: TeacherApplySettingEx | undefined;
}) {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { type, teacherAdmitId: admitId, teacherName } = detail;

  function getTypeName() {
    if (type !== TeacherApplyType.Leave) return setting?.name ?? '';
    const { shortName } = getLeaveTypeSetting(detail, setting);
    const name = translate(i18nKeys.TEACHER_ATTENDANCE_LEAVE_APPLY);
    return shortName ? `${name}(${shortName})` : name;
  }
  const open = () =>
    navigation.navigate('teacherAdmitHistory', {
      admitId,
      applicant: teacherName ?? '',
      applyTypeString: getTypeName(),
    });
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={6}
      onPress={open}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <AdmitStatus
        admitStatus={detail.teacherAdmitStatus}
        stepIndex={detail.teacherAdmitCurrentStepIndex}
      />
      <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  gone: {
    alignSelf: 'center',
    maxWidth: 320,
    paddingTop: 60,
    color: colors.text.secondary,
    lineHeight: font.size.m * 1.6,
    textAlign: 'center',
  },
  name: { flexShrink: 1, lineHeight: font.size.m * 1.6 },
  link: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8, minHeight: 32 },
  pressed: { opacity: 0.6 },
});
