import { FieldGroup } from '@/components/Card';
import { KidSelector } from '@/components/selectors/KidSelector';
import { MultipleClassSelector } from '@/components/selectors/MultipleClassSelector';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import { i18nKeys } from '@/i18n';
import { ReceiveType } from '../types';
import type { MomentReceivers } from './momentForm';

const receiveTypes = [
  { value: ReceiveType.Coc, label: i18nKeys.QK_RECEIVETYPE_CLASS },
  { value: ReceiveType.Kid, label: i18nKeys.QK_RECEIVETYPE_KID },
];

interface ReceiversProps {
  receivers: MomentReceivers;
  onChange: (receivers: MomentReceivers) => void;
}

/** Whose families get the moment: those of whole classes and clubs, or of single kids. */
export function Receivers({ receivers, onChange }: ReceiversProps) {
  const choose = (choice: Partial<MomentReceivers>) => onChange({ ...receivers, ...choice });
  return (
    <FieldGroup>
      <ReceiverKind
        kind={receivers.receiveType}
        kinds={receiveTypes}
        onChange={(receiveType) => choose({ receiveType })}
        title={i18nKeys.QK_SEND_TO}
      />
      {receivers.receiveType === ReceiveType.Coc ? (
        <MultipleClassSelector
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(multipleSelectedClass) => choose({ multipleSelectedClass })}
          selected={receivers.multipleSelectedClass}
          showResult
        />
      ) : (
        <KidSelector
          chooseRowStyle={receiverRowStyle}
          hasSelectAll
          onSelectedChange={(kids) => choose({ kids })}
          selected={receivers.kids}
          showResult
        />
      )}
    </FieldGroup>
  );
}
