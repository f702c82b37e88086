import { kidCodeFormatter } from '@/common/text';
import { FieldGroup } from '@/components/Card';
import { i18nKeys } from '@/i18n';
import { useApprovedKinderGarden } from '../../queries';
import type { DaycareModel } from '../../types';
import { DaysInfo } from '../DayInput';
import { ChopInfo, ClassInfo, DoneInfo, VoiceInfo } from './rows';

interface RecordRowsProps {
  /** Without a record, all rows are empty. */
  record?: DaycareModel;
  /** The kid's place in the record's year, where the record names no other. */
  classInfo: { className?: string; classCode?: string | number | null };
}

/** What a record says. */
export function RecordRows({ record, classInfo: { className, classCode } }: RecordRowsProps) {
  const isCertified = useApprovedKinderGarden();
  return (
    <>
      <FieldGroup>
        <VoiceInfo label={i18nKeys.DAYCARE_DETAIL_GRADEGOAL} text={record?.gradeGoal} />
        <VoiceInfo label={i18nKeys.DAYCARE_DETAIL_PERSONALGOAL} text={record?.personalGoal} />
        <VoiceInfo label={i18nKeys.DAYCARE_DETAIL_EVALUATION} text={record?.evaluation} />
        <DaysInfo
          absenceCount={record?.absenceCount ?? 0}
          attendanceCount={record?.attendanceCount ?? 0}
          schoolDayCount={record?.schoolDayCount ?? 0}
        />
        <VoiceInfo label={i18nKeys.DAYCARE_DETAIL_REMARK_FOR_DAYCARE} text={record?.remark} />
        {isCertified && (
          <>
            <VoiceInfo label={i18nKeys.DAYCARE_DETAIL_TITLE_KIDRELATED} text={record?.kidRelated} />
            <VoiceInfo
              label={i18nKeys.DAYCARE_DETAIL_TITLE_KIDATTENTION}
              text={record?.kidAttention}
            />
            <VoiceInfo
              label={i18nKeys.DAYCARE_DETAIL_TITLE_KIDOTHERSTATUS}
              text={record?.kidOtherStatus}
            />
          </>
        )}
      </FieldGroup>
      <FieldGroup>
        <ChopInfo
          chopUrl={record?.principalChopUrl}
          isPrintChop={record?.isPrintPrincipalChop}
          label={i18nKeys.DAYCARE_DETAIL_PRINCIPAL}
          name={record?.principal}
        />
        <ChopInfo
          chopUrl={record?.gradeLeaderChopUrl}
          isPrintChop={record?.isPrintGradeLeaderChop}
          label={i18nKeys.DAYCARE_DETAIL_GRADELEADER}
          name={record?.gradeLeader}
        />
        <ChopInfo
          chopUrl={record?.deputyChopUrl}
          isPrintChop={record?.isPrintDeputyChop}
          label={i18nKeys.DAYCARE_DETAIL_DEPUTY}
          name={record?.deputy}
        />
      </FieldGroup>
      <FieldGroup>
        <ClassInfo
          label={i18nKeys.DAYCARE_DETAIL_TITLE_CLASS_NAME}
          text={record && (record.className || className)}
        />
        <ClassInfo
          label={i18nKeys.DAYCARE_DETAIL_TITLE_KID_CLASS_CODE}
          text={record && kidCodeFormatter(record.kidClassCode || classCode)}
        />
        <DoneInfo label={i18nKeys.DAYCARE_DETAIL_ISDONE} isDone={record?.isDone === 1} />
      </FieldGroup>
    </>
  );
}
