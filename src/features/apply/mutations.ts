import { useAlert } from '@/components/alerts';
import { useAlertError } from '@/core/errors';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  deleteSnap,
  proxyAddSnap,
  replySnap,
  updateApplyRecordStopStatus,
  updateSnap,
  updateSnapStatus,
} from './api';
import {
  type ProxyLogInfo,
  type ReplyLogInfo,
  startLog4DeleteSnap,
  startLog4ProxyAddSnap,
  startLog4RecordStop,
  startLog4ReplySnap,
  startLog4UpdateSnap,
  startLog4UpdateSnapStatus,
} from './operationLog';
import type {
  ApplyProxyAddBody,
  ApplyRecordStopBody,
  ApplyReplyBody,
  ApplySnapDetail,
  ApplySnapListResult,
  ApplySnapRecord,
  ApplySnapStatusBody,
  ApplySnapUpdateBody,
} from './types';

const keys = noCacheQueryKeys.apply;
/** Not more than these: an open form would start again without what was typed. */
const lists = [keys.snapList.toKey(), keys.recordList.toKey()];

interface StatusChange {
  body: ApplySnapStatusBody;
  snap: ApplySnapRecord;
  /** Decided with it. */
  others?: readonly ApplySnapRecord[];
}

/** Decides about an application, or about several of an item at once. */
export const useUpdateSnapStatus = () =>
  useMutation(({ body }: StatusChange) => updateSnapStatus(body), {
    refreshes: lists,
    refusals: {
      APPLY_MANAGEMENT_CANNOT_CANCEL_SNAP: i18nKeys.APPLY_MANAGEMENT_CANCEL_APPLY_FAILED,
    },
    log: ({ body, snap, others }) => startLog4UpdateSnapStatus(snap, body.status, others),
  });

interface SnapChange {
  body: ApplySnapUpdateBody;
  /** As it was before. */
  snap: ApplySnapDetail;
}

/** Saves what was changed in an application; after a refusal the form stays as it is. */
export function useUpdateSnap() {
  const client = useQueryClient();
  const alertError = useAlertError();
  const { leaveScreen } = useLeaveScreen();
  return useMutation(({ body }: SnapChange) => updateSnap(body), {
    isSingle: true,
    refreshes: lists,
    log: ({ body, snap }) => ({ ...startLog4UpdateSnap(snap, body), resultLabel: null }),
    onSuccess(reply, { body }) {
      if (reply.msgKey) {
        alertError({ error: reply });
        return;
      }
      void client.invalidateQueries({ queryKey: keys.snap.toKeyWithArgs(body.snapId) });
      leaveScreen();
    },
  });
}

interface Deletion {
  snapIds: number[];
  snap: ApplySnapDetail;
}

export function useDeleteSnap() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation(({ snapIds }: Deletion) => deleteSnap(snapIds), {
    isSingle: true,
    refreshes: lists,
    log: ({ snap }) => ({ ...startLog4DeleteSnap(snap), successText: null }),
    onSuccess: leaveScreen,
  });
}

/** Applies for some kids, and tells how many of them had applied already. */
export function useProxyAddSnap() {
  const client = useQueryClient();
  const alert = useAlert();
  const translate = useTranslate();
  const { leaveScreen } = useLeaveScreen();
  return useMutation(
    ({ body }: { body: ApplyProxyAddBody; logInfo: ProxyLogInfo }) => proxyAddSnap(body),
    {
      isSingle: true,
      refreshes: lists,
      log: ({ body, logInfo }) => startLog4ProxyAddSnap(body, logInfo),
      onSuccess({ data: { applyKids, addedApplyKids } }) {
        const existedCount = applyKids.length - addedApplyKids.length;
        const onPress = () => {
          void client.invalidateQueries({ queryKey: keys.snapList.toKey() });
          leaveScreen();
        };
        alert({
          title: i18nKeys.QK_PROXY_ADD,
          message:
            existedCount === 0
              ? i18nKeys.APPLY_MANAGEMENT_PROXY_SUCCESS_MESSAGE
              : translate(i18nKeys.APPLY_MANAGEMENT_PROXY_PART_SUCCESS_MESSAGE, { existedCount }),
          buttons: [{ text: i18nKeys.QK_OK, onPress }],
        });
      },
    },
  );
}

/** Tells the parents the results. */
export function useReplySnap() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation(
    ({ options }: { options: ApplyReplyBody; logInfo: ReplyLogInfo }) => replySnap(options),
    {
      isSingle: true,
      refreshes: lists,
      log: ({ options, logInfo }) => ({
        ...startLog4ReplySnap(options, logInfo),
        successText: null,
      }),
      onSuccess: leaveScreen,
    },
  );
}

interface Stop {
  body: ApplyRecordStopBody;
  record: ApplySnapListResult;
}

/** Closes an item for new applications, or opens it again. */
export const useUpdateApplyRecordStopStatus = () =>
  useMutation(({ body }: Stop) => updateApplyRecordStopStatus(body), {
    isSingle: true,
    refreshes: [keys.recordDetail.toKey(), keys.recordList.toKey()],
    log: ({ body, record }) => ({
      ...startLog4RecordStop(record, body.stopped),
      successText: null,
    }),
  });
