import { useConfirm } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';
import { REMARK_LENGTH } from '../../inputs';
import { useReadRemark } from '../../mutations';
import type { DaycareModel } from '../../types';
import { VoiceInput } from './VoiceInput';

interface RemarkFieldProps {
  model: DaycareModel;
  onChangeText: (remark: string) => void;
}

/** The remark, which can be read from what was noted about the kid's attendance. */
export function RemarkField({ model: { kidId, year, remark }, onChangeText }: RemarkFieldProps) {
  const translate = useTranslate();
  const confirm = useConfirm();
  const { mutate, isLoading } = useReadRemark();
  function read() {
    mutate(
      { kidId, year },
      {
        onSuccess(found) {
          if (found) onChangeText(found);
        },
      },
    );
  }
  return (
    <VoiceInput
      buttonTitle={i18nKeys.DAYCARE_DETAIL_ATTEND_READ_METHOD}
      isReading={isLoading}
      label={i18nKeys.DAYCARE_DETAIL_REMARK_FOR_DAYCARE}
      maxLength={REMARK_LENGTH}
      onBtnPress={() =>
        confirm(read, `${year}${translate(i18nKeys.DAYCARE_SYNC_ATTENDANCE_MEMO_CONFIRM_INFO)}`)
      }
      onChangeText={onChangeText}
      text={remark}
    />
  );
}
