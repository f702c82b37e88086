import { TeacherPunchActionTypeEnum } from '@/common/constant';
import { useDraft } from '@/components/form';
import { useToday } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { ApplyForm } from '../form/ApplyForm';
import { useFirstDay } from '../form/days';
import { PunchActionRow } from '../form/punch/PunchActionRow';
import {
  buildPunchActions,
  describePunch,
  readFields,
  toPunchApply,
  validate,
} from '../form/punch/punchFields';
import { TimeRow } from '../form/punch/TimeRow';
import { DateRow, ReasonRow } from '../form/rows';
import { useSubmit } from '../form/useSubmit';

/** Asks for the correction of a punch, or changes that wish. */
export function PunchApplyUpsert() {
  const params = useRouteParams<'teacherPunchApplyUpsert'>();
  const { setting, detail } = params;
  const { name, punchSetting: labels } = setting;
  const { data: works } = useTeacherPunchSettingQuery();
  const firstDay = useFirstDay(params.day, useToday());
  const { draft: fields, change } = useDraft(
    params.detail?.punchApply
      ? readFields(params.detail.punchApply)
      : {
          date: firstDay,
          action: TeacherPunchActionTypeEnum.punchStart,
          time: '',
          reason: '',
        },
    { title: name, asks: 'always' },
  );
  const sending = useSubmit({ setting, detail, name, date: fields.date });

  function send() {
    const punchApply = toPunchApply(fields);
    sending.submit({
      fault: validate(punchApply, labels),
      part: { punchApply },
      log: describePunch(fields, works),
    });
  }
  return (
    <ApplyForm description={setting.description} onSend={send} sending={sending} title={name}>
      <DateRow
        label={labels?.punchDateTitle}
        onValueChange={(date) => change({ date })}
        required={labels?.punchDateRequired}
        tips={labels?.punchDateSubTitle}
        value={fields.date}
      />
      <PunchActionRow
        onValueChange={(action) => change({ action })}
        value={fields.action}
        values={buildPunchActions(works)}
      />
      <TimeRow
        label={labels?.punchTimeTitle}
        onValueChange={(time) => change({ time })}
        punchAction={fields.action}
        punchDate={fields.date}
        required={labels?.punchTimeRequired}
        value={fields.time}
      />
      <ReasonRow
        label={labels?.reasonTitle}
        onValueChange={(reason) => change({ reason })}
        required={labels?.reasonRequired}
        tips={labels?.reasonSubTitle}
        value={fields.reason}
      />
    </ApplyForm>
  );
}
