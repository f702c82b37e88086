import { logBizStart, Module, Operation } from '@/common/bizLog';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { dateFormat, type DateLike, getLocalDay } from '@/common/dates';
import { useAlert, useConfirm } from '@/components/alerts';
import { useMutation } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { publishOrCancelContactBookRecord } from '../api';
import type { ContactBookWriteResult } from '../types';
import { describeResult, getRefusal, useInvalidateContactBook } from './shared';

interface PublishArgs {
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
  const confirm = useConfirm(i18nKeys.QK_CONTACT_BOOK);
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
      confirm(
        () => mutate({ ...args, publicTime: args.isPublic ? publicTime : undefined }),
        translate(args.isPublic ? texts.publish : texts.cancel, { kidName }),
      );
    },
    processing: isLoading,
  };
}
