import { useState } from 'react';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { i18nKeys } from '@/i18n';
import type { NoticeFormProps } from '../../form/noticeForm';

/** Lets the notice go out later, at a set time. */
export function AutoSend({ form: { schedule }, change }: NoticeFormProps) {
  const { isAuto, sendTime } = schedule;
  const [open, setOpen] = useState<'date' | 'time'>();
  const close = () => setOpen(undefined);
  return (
    <FieldGroup>
      <SwitchRow
        label={i18nKeys.NOTICE_SCHEDULE_SEND}
        onChange={(isOn) => change({ schedule: { isAuto: isOn, sendTime } })}
        value={isAuto}
      />
      {isAuto && (
        <>
          <FieldRow
            label={i18nKeys.NOTICE_SCHEDULE_DATE}
            onPress={() => setOpen('date')}
            value={dateFormat(sendTime, 'yyyy/MM/dd')}
          />
          <FieldRow
            label={i18nKeys.NOTICE_SCHEDULE_TIME}
            onPress={() => setOpen('time')}
            value={dateFormat(sendTime, 'HH:mm')}
          />
        </>
      )}
      <DatePicker
        initValue={sendTime}
        mode={open ?? 'date'}
        onCancel={close}
        onOk={(date) => {
          close();
          change({ schedule: { isAuto, sendTime: date } });
        }}
        show={open !== undefined}
      />
    </FieldGroup>
  );
}
