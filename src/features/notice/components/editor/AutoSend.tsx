import { useState } from 'react';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow, SwitchRow } from '@/components/Card';
import { DatePicker } from '@/components/pickers/DatePicker';
import { i18nKeys } from '@/i18n';

interface AutoSendProps {
  isAuto: boolean;
  onIsAutoChange: (isAuto: boolean) => void;
  sendTime: Date;
  onSendTimeChange: (sendTime: Date) => void;
}

/** Lets the notice go out later, at a set time. */
export function AutoSend({ isAuto, onIsAutoChange, sendTime, onSendTimeChange }: AutoSendProps) {
  const [open, setOpen] = useState<'date' | 'time'>();
  const close = () => setOpen(undefined);
  return (
    <FieldGroup>
      <SwitchRow label={i18nKeys.NOTICE_SCHEDULE_SEND} onChange={onIsAutoChange} value={isAuto} />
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
          onSendTimeChange(date);
        }}
        show={open !== undefined}
      />
    </FieldGroup>
  );
}
