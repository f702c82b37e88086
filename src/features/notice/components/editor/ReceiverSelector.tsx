import { FieldGroup } from '@/components/Card';
import { KidSelector } from '@/components/selectors/KidSelector';
import { MultipleClassSelector } from '@/components/selectors/MultipleClassSelector';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import { i18nKeys } from '@/i18n';
import type { NoticeFormProps, NoticeReceivers } from '../../form/noticeForm';
import { RECEIVE_TYPES } from '../../options';
import { NoticeReceiveType } from '../../types';

/** Whose families get the notice: those of whole classes and clubs, or of single kids. */
export function ReceiverSelector({ form: { receivers }, change }: NoticeFormProps) {
  const choose = (choice: Partial<NoticeReceivers>) =>
    change({ receivers: { ...receivers, ...choice } });
  return (
    <FieldGroup>
      <ReceiverKind
        kind={receivers.receiveType}
        kinds={RECEIVE_TYPES}
        onChange={(receiveType) => choose({ receiveType })}
        title={i18nKeys.NOTICE_SEND_TO}
      />
      {receivers.receiveType === NoticeReceiveType.Class ? (
        <MultipleClassSelector
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(cocs) => choose({ cocs })}
          selected={receivers.cocs}
          showResult
        />
      ) : (
        <KidSelector
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(kids) => choose({ kids })}
          selected={receivers.kids}
          showResult
        />
      )}
    </FieldGroup>
  );
}
