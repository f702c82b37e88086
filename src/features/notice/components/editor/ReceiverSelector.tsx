import { FieldGroup } from '@/components/Card';
import type { MultipleSelectedCoc } from '@/components/selectors/ClassSelector';
import { KidSelector } from '@/components/selectors/KidSelector';
import { MultipleClassSelector } from '@/components/selectors/MultipleClassSelector';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import { i18nKeys } from '@/i18n';
import type { NoticeModel } from '../../form/noticeForm';
import { RECEIVE_TYPES } from '../../options';
import { NoticeReceiveType } from '../../types';

interface ReceiverSelectorProps extends Pick<NoticeModel, 'receiveType' | 'cocs' | 'kids'> {
  onReceiveTypeChange: (receiveType: NoticeReceiveType) => void;
  onCocChange: (cocs: MultipleSelectedCoc) => void;
  onKidsChange: (kids: NonNullable<NoticeModel['kids']>) => void;
}

/** Whose families get the notice: those of whole classes and clubs, or of single kids. */
export const ReceiverSelector = ({
  receiveType,
  onReceiveTypeChange,
  cocs,
  onCocChange,
  kids,
  onKidsChange,
}: ReceiverSelectorProps) => (
  <FieldGroup>
    <ReceiverKind
      kind={receiveType}
      kinds={RECEIVE_TYPES}
      onChange={onReceiveTypeChange}
      title={i18nKeys.NOTICE_SEND_TO}
    />
    {receiveType === NoticeReceiveType.Class ? (
      <MultipleClassSelector
        chooseRowStyle={receiverRowStyle}
        onSelectedChange={onCocChange}
        selected={cocs}
        showResult
      />
    ) : (
      <KidSelector
        chooseRowStyle={receiverRowStyle}
        onSelectedChange={onKidsChange}
        selected={kids}
        showResult
      />
    )}
  </FieldGroup>
);
