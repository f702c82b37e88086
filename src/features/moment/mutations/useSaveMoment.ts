import { useState } from 'react';
import { Refusal } from '@/core/http';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import type { MomentReceivers } from '../editor/momentForm';
import { getMomentUpsertLog } from '../operationLog';
import { TransferStop } from '../transfer/useTransferDialog';
import type { MomentReceiverKid, VideoQuality } from '../types';
import { useShowMomentList } from '../useShowMomentList';
import { SaveStop } from './SaveStop';
import { type MomentPost, usePostMoment } from './usePostMoment';
import { useStoreMedia } from './useStoreMedia';

const keys = noCacheQueryKeys.moment;

/** Why what is edited can never be saved again. */
const refusals: Record<string, string> = {
  DRAFR_BE_DELETEED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
  DRAFT_BE_SENDED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
  SENT_BEFORE_CHANGES: i18nKeys.MOMENT_SENT_BEFORE_CHANGES,
};

interface MomentSave extends MomentPost {
  quality: VideoQuality;
}

/** Puts the photos or the video into the school album and posts the moment. */
export function useSaveMoment(
  draftId: string | undefined,
  getReceivingKids: (receivers: MomentReceivers) => MomentReceiverKid[],
) {
  const translate = useTranslate();
  const { storeMedia, dialog } = useStoreMedia();
  const showMomentList = useShowMomentList();
  const [goneFor, setGoneFor] = useState<string>();
  const isSent = goneFor !== undefined && goneFor !== 'DRAFR_BE_DELETEED';
  const post = usePostMoment({ isSent, getReceivingKids });

  /** Gives whether the moment was posted: the user may have stopped it on the way. */
  async function save({ form, edit, ...request }: MomentSave): Promise<boolean> {
    try {
      const media = await storeMedia(form.media, request.quality);
      const changes = edit.changes.media ? { ...edit.changes, media } : edit.changes;
      await post({ ...request, form: { ...form, media }, edit: { ...edit, changes } });
      return true;
    } catch (error) {
      if (error instanceof TransferStop) return false;
      throw error;
    }
  }

  const {
    mutate,
    isLoading,
    isIdle,
    data: isPosted,
  } = useMutation(save, {
    title: (error) => (error instanceof SaveStop ? i18nKeys.QK_MOMENT : undefined),
    refusals,
    refreshes: ({ id, isDraft }) => [
      ...(id || !isDraft ? [keys.sendedListWithReceiverInfo.toKey()] : []),
      ...(id || isDraft ? [keys.draftList.toKey()] : []),
      ...(id ? [keys.detail.toKeyWithArgs(id)] : []),
    ],
    log: (request) => ({
      ...getMomentUpsertLog(request),
      outcome: {
        success: (hasPosted) => (hasPosted ? {} : { 操作: 'キャンセル' }),
        refusal(reason, refusal) {
          if (!(refusal instanceof SaveStop)) return { 結果: `失敗「${reason}」` };
          return refusal.log ?? { 結果: `失敗「${translate(refusal.message)}」` };
        },
      },
    }),
    onSuccess(hasPosted, { isDraft }) {
      if (hasPosted) showMomentList(isDraft ? 'Draft' : 'Sended', draftId !== undefined);
    },
    onFailureRead(error, { edit, isDraft }) {
      const reason = error instanceof Refusal ? error.msgKey : undefined;
      if (!reason || !(reason in refusals)) return;
      if (Object.keys(edit.changes).length > 0) setGoneFor(reason);
      else showMomentList(isDraft ? 'Draft' : 'Sended', draftId !== undefined);
    },
  });
  return {
    /** Of the draft, as long as it can be saved. */
    id: goneFor ? undefined : draftId,
    canSend: !isSent,
    /** Whether nobody has tried to save it yet. */
    isIdle,
    save: mutate,
    // A moment that has been taken stays so until the screen has gone.
    isSaving: isLoading || isPosted === true,
    transferDialog: dialog,
  };
}
