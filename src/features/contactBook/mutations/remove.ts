import { logBizStart, Module, Operation } from '@/common/bizLog';
import { type DateLike, getLocalDay } from '@/common/dates';
import { useAlert, useConfirm } from '@/components/alerts';
import { useMutation } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { deleteContactBookRecord } from '../api';
import { describeResult, getRefusal, useInvalidateContactBook } from './shared';

interface RemoveArgs {
  recordId: number;
  kidName: string;
  day: DateLike;
}

/** Deletes a record of the teachers. */
export function useContactBookRemove() {
  const translate = useTranslate();
  const alert = useAlert();
  const confirm = useConfirm(i18nKeys.QK_CONTACT_BOOK);
  const invalidate = useInvalidateContactBook();
  const { mutate, isLoading } = useMutation(
    async ({ recordId, kidName, day }: RemoveArgs & { onSuccess?: () => void }) => {
      const endLog = logBizStart(Module.contactBook, Operation.delete, {
        操作: '連絡帳を削除',
        対象日: getLocalDay(day),
        園児: kidName,
      });
      const reply = await deleteContactBookRecord(recordId);
      // Nothing but an outright refusal speaks against it: the reply may be empty.
      const isDone = reply?.success !== false;
      void endLog(describeResult(isDone, reply));
      return { isDone, reply };
    },
    {
      isSingle: true,
      onSuccess({ isDone, reply }, { onSuccess }) {
        invalidate();
        if (isDone) onSuccess?.();
        else alert({ message: getRefusal(reply) });
      },
    },
  );
  return {
    remove(args: RemoveArgs, onSuccess?: () => void) {
      const { kidName } = args;
      confirm(
        () => mutate({ ...args, onSuccess }),
        translate(i18nKeys.CONTACT_BOOK_RECORD_DELETE_CONFIRM, { kidName }),
      );
    },
    removing: isLoading,
  };
}
