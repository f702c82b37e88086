import { type Ref, useImperativeHandle } from 'react';
import { DaycareType } from '@/common/constant';
import { useAlert } from '@/components/alerts';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { useDraft } from '@/components/form';
import { Picker } from '@/components/pickers/Picker';
import { TextArea } from '@/components/TextArea';
import { i18nKeys } from '@/i18n';
import { HealthRows } from '../components/HealthRows';
import type { ApplySnapChoices } from '../types';
import { BooleanRadioSelector } from './BooleanRadioSelector';
import { type FormSource, getApplySnapDetailData } from './getApplySnapDetailData';
import { buildSnapChoices, createSnapForm } from './snapForm';
import { TimeRows } from './TimeRows';

export interface ApplySnapUpsertHandle {
  /** What was chosen; null when something is missing, of which the user has been told. */
  getSnapDetail: () => ApplySnapChoices | null;
}

interface ApplySnapUpsertBlockProps extends Omit<FormSource, 'isEdit'> {
  ref?: Ref<ApplySnapUpsertHandle>;
  isEdit?: boolean;
}

const MAX_REMARK = 100;

/** What an item lets the parents choose, filled in by a teacher. */
export function ApplySnapUpsertBlock({
  ref,
  isEdit = false,
  group,
  snap,
}: ApplySnapUpsertBlockProps) {
  const alert = useAlert();
  const source = { isEdit, group, snap };
  const times = getApplySnapDetailData(source);
  const { draft: form, change } = useDraft(createSnapForm(source), {
    title: i18nKeys.APPLY_UPSERT_GO_BACK_TITLE,
    asks: isEdit && 'always',
  });
  const { daycareType, detail } = group;

  useImperativeHandle(ref, () => ({
    getSnapDetail() {
      const isHalf = form.goSchool.isUsed !== form.leaveSchool.isUsed;
      if (daycareType === DaycareType.HolidayDaycare && isHalf) {
        alert({
          title: i18nKeys.QK_APPLY,
          message: i18nKeys.APPLY_MANAGEMENT_WITH_HOLIDAY_GO_LEAVE_MUST_HAVE_ALL,
          buttons: [{ text: i18nKeys.QK_OK }],
        });
        return null;
      }
      return buildSnapChoices(group, form);
    },
  }));

  return (
    <FieldGroup>
      {times.showGoSchoolDate && (
        <TimeRows
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_GO_SCHOOL_LABEL}
          onChange={(goSchool) => change({ goSchool })}
          range={times.goSchoolDateRange}
          value={form.goSchool}
        />
      )}
      {times.showLeaveSchoolDate && (
        <TimeRows
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_LEAVE_SCHOOL_LABEL}
          onChange={(leaveSchool) => change({ leaveSchool })}
          range={times.leaveSchoolDateRange}
          value={form.leaveSchool}
        />
      )}
      {!!detail.snack && (
        <SwitchRow
          label={i18nKeys.APPLY_MANAGEMENT_APPLY_SNACK}
          onChange={(snack) => change({ snack })}
          value={form.snack}
        />
      )}
      {!!detail.eatSurvey && (
        <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_EAT}>
          <BooleanRadioSelector
            onValueChange={(eatSurvey) => change({ eatSurvey })}
            value={form.eatSurvey}
          />
        </FieldRow>
      )}
      {!!detail.milkSurvey && (
        <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_MILK}>
          <BooleanRadioSelector
            onValueChange={(milkSurvey) => change({ milkSurvey })}
            value={form.milkSurvey}
          />
        </FieldRow>
      )}
      {!!detail.extraClassroom?.length && (
        <FieldRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_EXTEND_CLASS_LABEL}>
          <Picker
            onOk={(extraClassroom = '') => change({ extraClassroom })}
            options={detail.extraClassroom.map((choice) => ({ label: choice, value: choice }))}
            selectedValue={form.extraClassroom}
          />
        </FieldRow>
      )}
      {!!detail.remark && (
        <FieldRow isBelow label={i18nKeys.APPLY_MANAGEMENT_APPLY_REMARK_LABEL}>
          <TextArea
            maxLength={MAX_REMARK}
            onChangeText={(remark) => change({ remark })}
            value={form.remark}
          />
        </FieldRow>
      )}
      {snap && <HealthRows snap={snap} />}
    </FieldGroup>
  );
}
