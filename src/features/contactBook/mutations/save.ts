import { logBizStart, Module, Operation } from '@/common/bizLog';
import { dateFormat, type DateLike } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { useLeaveScreen } from '@/core/navigation';
import { useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { addContactBookRecord, updateContactBookRecord } from '../api';
import type { SaveArgs } from '../rules/upsert';
import type { ContactBookRecordSave } from '../types';
import { describeResult, refusals, useInvalidateContactBook } from './shared';

const saveRefusals: Partial<Record<string, string>> = {
  ...refusals,
  CONTACT_BOOK_RECORD_DUPLICATE: i18nKeys.CONTACT_BOOK_RECORD_DUPLICATE,
  GRADE_SETTING_NOT_FOUND: i18nKeys.CONTACT_BOOK_GRADE_SETTING_NOT_FOUND,
};

const describeSchedule = (isPublic: boolean, publicTime?: DateLike) => ({
  予約公開: isPublic ? 'check on' : 'check off',
  予約公開時刻: publicTime ? dateFormat(publicTime, 'HH:mm') : '',
});

/** Saves a new record or a changed one, and closes its editor; after a refusal that stays as it is. */
export function useSaveContactBookRecord() {
  const alert = useAlert();
  const invalidate = useInvalidateContactBook();
  const { leaveScreen, leaveTwoScreens } = useLeaveScreen();
  return useMutation(
    async ({ body, ...args }: SaveArgs & { body: ContactBookRecordSave }) => {
      const { day, kidName, isPublic, publicTime, originalPublicTime } = args;
      const isNew = body.id === undefined;
      const endLog = logBizStart(Module.contactBook, isNew ? Operation.add : Operation.update, {
        操作: isNew ? '連絡帳を新規' : '連絡帳を編集',
        対象日: day,
        園児: kidName,
        ...(isNew
          ? describeSchedule(isPublic, isPublic ? publicTime : undefined)
          : describeSchedule(!!originalPublicTime, originalPublicTime ?? undefined)),
      });
      const reply = await (isNew ? addContactBookRecord(body) : updateContactBookRecord(body));
      void endLog({
        ...(!isNew && describeSchedule(isPublic, publicTime)),
        ...describeResult(reply.success, reply),
      });
      return reply;
    },
    {
      isSingle: true,
      onSuccess(reply, { body }) {
        invalidate();
        const refusal = saveRefusals[reply.msgKey ?? ''] ?? i18nKeys.QK_SERVER_ERROR;
        if (!reply.success) alert({ message: refusal });
        // The detail below has shown what is out of date now.
        else if (body.id === undefined) leaveScreen();
        else leaveTwoScreens();
      },
    },
  );
}
