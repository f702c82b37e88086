import { logBizStart, Module, Operation } from '@/common/bizLog';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { dateFormat, type DateLike, getLocalDay } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  addContactBookRecord,
  deleteContactBookRecord,
  publishOrCancelContactBookRecord,
  updateContactBookRecord,
} from './api';
import type { ContactBookRecordSave, ContactBookWriteResult } from './types';
import type { SaveArgs } from './upsert';

/** After a write every day list of the teachers and every detail is read anew. */
export function useInvalidateContactBook() {
  const client = useQueryClient();
  const { getContactBookTeacherList, getContactBookDetail } = noCacheQueryKeys.contactBook;
  return () => {
    for (const node of [getContactBookTeacherList, getContactBookDetail])
      void client.invalidateQueries({ queryKey: node.toKey() });
  };
}

type Reply = Partial<ContactBookWriteResult> | null;

/** What the operation log says of the outcome. */
export const describeResult = (isDone: boolean, reply: Reply) => ({
  '結果 ': isDone ? '成功' : `失敗：${reply?.msgKey ?? ''}`,
});

const refusals: Partial<Record<string, string>> = {
  CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED: i18nKeys.CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED,
  CONTACT_BOOK_RECORD_NOT_FOUND: i18nKeys.CONTACT_BOOK_RECORD_NOT_FOUND,
};

/** Why a record was not deleted, published or withdrawn. */
const getRefusal = (reply: Reply) => refusals[reply?.msgKey ?? ''] ?? i18nKeys.QK_SERVER_ERROR;

/** Asks under the contact book's name, and acts on "OK" only. */
function useQuestion() {
  const alert = useAlert();
  return (message: string, onOk: () => void) =>
    alert({
      title: i18nKeys.QK_CONTACT_BOOK,
      message,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel' },
        { text: i18nKeys.QK_OK, onPress: onOk },
      ],
    });
}

interface RemoveArgs {
  recordId: number;
  kidName: string;
  day: DateLike;
}

/** Deletes a record of the teachers. */
export function useContactBookRemove() {
  const translate = useTranslate();
  const alert = useAlert();
  const ask = useQuestion();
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
      ask(translate(i18nKeys.CONTACT_BOOK_RECORD_DELETE_CONFIRM, { kidName }), () =>
        mutate({ ...args, onSuccess }),
      );
    },
    removing: isLoading,
  };
}

export interface PublishArgs {
  /** Several records of one day together. */
  isBatch?: boolean;
  recordIds: number[];
  /** False withdraws what is published. */
  isPublic: boolean;
  /** Without it the records are published at once. */
  publicTime?: Date;
  /** In the order of the records. */
  kidNames: string[];
  day: DateLike;
  /** Called with every answer, also that of a refusal. */
  onSuccess?: (reply: ContactBookWriteResult) => void;
}

const questions = {
  one: {
    publish: i18nKeys.CONTACT_BOOK_RECORD_PUBLISH_CONFIRM,
    cancel: i18nKeys.CONTACT_BOOK_RECORD_PUBLISH_CANCEL_CONFIRM,
  },
  batch: {
    publish: i18nKeys.CONTACT_BOOK_RECORD_BATCH_PUBLISH_CONFIRM,
    cancel: i18nKeys.CONTACT_BOOK_RECORD_BATCH_PUBLISH_CANCEL_CONFIRM,
  },
};

function getPublishLog({ isBatch, isPublic, publicTime, kidNames, day }: PublishArgs) {
  const publishing = isBatch ? '一括公開' : '公開';
  return {
    操作: isPublic ? publishing : '公開取消',
    対象日: getLocalDay(day),
    園児: kidNames.join(UNICODE_CODE_POINT.JP_COMMA),
    ...(isPublic && { 公開設定: publicTime ? '予約公開' : 'すぐに公開' }),
    ...(publicTime && { 公開時刻: dateFormat(publicTime, 'HH:mm') }),
  };
}

/** Publishes records of the teachers, now or later, or withdraws them. */
export function useContactBookPublishOrCancel() {
  const translate = useTranslate();
  const alert = useAlert();
  const ask = useQuestion();
  const invalidate = useInvalidateContactBook();
  const { mutate, isLoading } = useMutation(
    async (args: PublishArgs) => {
      const { recordIds, isPublic, publicTime } = args;
      const endLog = logBizStart(Module.contactBook, Operation.update, getPublishLog(args));
      const reply = await publishOrCancelContactBookRecord({
        recordIds,
        isPublic,
        publicTime: publicTime?.toISOString(),
      });
      void endLog(describeResult(reply.success, reply));
      return reply;
    },
    {
      isSingle: true,
      onSuccess(reply, { onSuccess }) {
        const { QK_CONTACT_BOOK: title, CONTACT_BOOK_ACTION_SUCCESS: message } = i18nKeys;
        alert(reply.success ? { title, message } : { message: getRefusal(reply) });
        invalidate();
        onSuccess?.(reply);
      },
    },
  );
  return {
    publishOrCancel({ publicTime, ...args }: PublishArgs) {
      const texts = questions[args.isBatch ? 'batch' : 'one'];
      const [kidName = ''] = args.kidNames;
      ask(translate(args.isPublic ? texts.publish : texts.cancel, { kidName }), () =>
        mutate({ ...args, publicTime: args.isPublic ? publicTime : undefined }),
      );
    },
    processing: isLoading,
  };
}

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
        if (!reply.success) alert({ message: saveRefusals[reply.msgKey ?? ''] });
        // The detail below has shown what is out of date now.
        else if (body.id === undefined) leaveScreen();
        else leaveTwoScreens();
      },
    },
  );
}
