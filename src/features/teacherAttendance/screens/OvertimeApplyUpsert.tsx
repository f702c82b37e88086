import { useDraft } from '@/components/form';
import { useRouteParams } from '@/core/navigation';
import { useInitDateByWorkYear } from '@/core/teacher';
import { ApplyForm } from '../form/ApplyForm';
import { useFirstDay } from '../form/days';
import { OptionalLeaveDateRow } from '../form/overtime/OptionalLeaveDateRow';
import {
  createFields,
  describeOvertime,
  readFields,
  toOvertimeApply,
  useValidate,
} from '../form/overtime/overtimeFields';
import { DateRow, ReasonRow } from '../form/rows';
import { useSubmit } from '../form/useSubmit';

/** Files work on a holiday, or changes it. */
export function OvertimeApplyUpsert() {
  const params = useRouteParams<'teacherOvertimeApplyUpsert'>();
  const { setting, detail } = params;
  const { name, overtimeSetting: labels } = setting;
  const firstDay = useFirstDay(params.day, useInitDateByWorkYear());
  const validate = useValidate();
  const { draft: fields, change } = useDraft(
    params.detail?.overtimeApply
      ? readFields(params.detail.overtimeApply, labels)
      : createFields(firstDay, labels),
    { title: name, asks: 'always' },
  );
  const sending = useSubmit({ setting, detail, name, date: fields.date });

  function send() {
    const overtimeApply = toOvertimeApply(fields);
    sending.submit({
      fault: validate(overtimeApply, labels, fields.hasLeave),
      part: { overtimeApply },
      log: describeOvertime(fields),
    });
  }
  return (
    <ApplyForm description={setting.description} onSend={send} sending={sending} title={name}>
      <DateRow
        label={labels?.overtimeDateTitle}
        onValueChange={(date) => change({ date })}
        required={labels?.overtimeDateRequired}
        tips={labels?.overtimeDateSubTitle}
        value={fields.date}
      />
      <OptionalLeaveDateRow
        label={labels?.leaveDateTitle ?? ''}
        onUseValueChange={(hasLeave) => change({ hasLeave })}
        onValueChange={(leaveDate) => change({ leaveDate })}
        required={labels?.leaveDateRequired}
        tips={labels?.leaveDateSubTitle}
        useValue={fields.hasLeave}
        value={fields.leaveDate}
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
