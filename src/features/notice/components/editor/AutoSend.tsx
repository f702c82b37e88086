import { useState } from 'react';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { i18nKeys } from '@/i18n';
import type { NoticeFormProps } from '../../form/noticeForm';

/** Lets the notice go out later, at a set time. */
export function AutoSend({ form: { isAuto, sendTime }, change }: NoticeFormProps) {
  const [open, setOpen] = useState<'date' | 'time'>();
  const close = () => setOpen(undefined);
  return (
    <FieldGroup>
      <SwitchRow
        label={i18nKeys.NOTICE_SCHEDULE_SEND}
        onChange={(isOn) => change({ isAuto: isOn })}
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
          change({ sendTime: date });
        }}
        show={open !== undefined}
      />
    </FieldGroup>
  );
}
