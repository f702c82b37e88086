import { useRef } from 'react';
import { getSumOfFileSize } from '@/common/fileSizes';
import { demand, Refusal } from '@/core/http';
import { noCacheQueryKeys, useMutation, useSendOnce } from '@/core/query';
import { useInstitutionBaseInfo, useTeacherQuery } from '@/core/teacher';
import { useStorageUsageQuery } from '@/features/fileBox';
import { i18nKeys, useTranslate } from '@/i18n';
import { upsertMoment } from '../api';
import { buildMoment } from '../editor/buildMoment';
import { findStorageProblem } from '../editor/findStorageProblem';
import type { MomentMedia, MomentReceivers } from '../editor/momentForm';
import {
  convertQKCloudImageToMomentImage,
  convertQKCloudVideoToMomentVideo,
  isQKCloudImage,
  isQKCloudVideo,
} from '../moments';
import { getMomentUpsertLog } from '../operationLog';
import { NativeTransfer } from '../transfer/NativeTransfer';
import { TransferStop, useTransferDialog } from '../transfer/useTransferDialog';
import type { MomentReceiverKid, NewMoment, VideoQuality } from '../types';
import { useShowMomentList } from '../useShowMomentList';
import { SaveStop } from './SaveStop';
import { type Edit, hasArrived, renewDraft } from './storedMoment';
import { useAddLocalImagesToQKCloud } from './useAddLocalImagesToQKCloud';
import { useAddLocalVideoToQKCloud } from './useAddLocalVideoToQKCloud';

const keys = noCacheQueryKeys.moment;

/** A colleague was faster. */
const refusals: Record<string, string> = {
  DRAFR_BE_DELETEED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
  DRAFT_BE_SENDED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
};

const isDraftGone = (error: Error) =>
  error instanceof Refusal && error.msgKey !== undefined && error.msgKey in refusals;

interface MomentSave extends Edit {
  /** Of the draft that is edited. */
  id?: string;
  isDraft: boolean;
  quality: VideoQuality;
}

const pickLocalImages = ({ images }: MomentMedia) =>
  images.flatMap((image) => (isQKCloudImage(image) ? [] : image));
const pickLocalVideos = ({ videos }: MomentMedia) =>
  videos.flatMap((video) => (isQKCloudVideo(video) ? [] : video));

interface SaveOptions {
  /** Below the editor stands the page of the draft. */
  isFromDetail: boolean;
  getReceivingKids: (receivers: MomentReceivers) => MomentReceiverKid[];
  /** The draft can never be saved again; what was written is still there. */
  onDraftGone: () => void;
}

/** Puts the photos or the video into the school album and posts the moment. */
export function useSaveMoment({ isFromDetail, getReceivingKids, onDraftGone }: SaveOptions) {
  const translate = useTranslate();
  const institution = useInstitutionBaseInfo();
  const { data: teacher } = useTeacherQuery();
  const usage = useStorageUsageQuery();
  const transfer = useTransferDialog();
  const localImages = useAddLocalImagesToQKCloud(transfer.run);
  const localVideo = useAddLocalVideoToQKCloud(transfer.run);
  const showMomentList = useShowMomentList();
  const mayBeSent = useRef(false);
  const sendOnce = useSendOnce();

  function checkStorage(media: MomentMedia, quality: VideoQuality) {
    const files = [
      ...pickLocalImages(media).filter((image) => !localImages.isAdded(image)),
      ...pickLocalVideos(media).filter((video) => !localVideo.isAdded(video, quality)),
    ];
    const problem = files.length > 0 && findStorageProblem(getSumOfFileSize(files), usage.data);
    if (!problem) return;
    if (!usage.data) void usage.refetch();
    const reason = translate(...problem);
    throw new SaveStop(reason, { 結果: `失敗「${reason}」` });
  }

  async function storeImages(media: MomentMedia) {
    const locals = pickLocalImages(media);
    const rows = await localImages.mutate(locals);
    const added = new Map(locals.map((image, index) => [image, rows[index]]));
    return media.images.flatMap((image) => {
      if (isQKCloudImage(image)) return image;
      const row = added.get(image);
      return row ? convertQKCloudImageToMomentImage(row) : [];
    });
  }

  async function storeVideos(media: MomentMedia, quality: VideoQuality) {
    const [local] = pickLocalVideos(media);
    const stored = local && (await localVideo.mutate(local, quality));
    return [
      ...media.videos.filter(isQKCloudVideo),
      ...(stored ? [convertQKCloudVideoToMomentVideo(stored)] : []),
    ];
  }

  async function post(moment: NewMoment) {
    try {
      await sendOnce(
        () => upsertMoment(moment),
        async (since) => !moment.id && hasArrived(moment, since),
      );
    } catch (error) {
      // The answer was lost: what has gone out must not look as if it had not.
      if (!(error instanceof Refusal) && !moment.isDraft) mayBeSent.current = true;
      throw error;
    }
  }

  /** Gives whether the moment was posted: the user may have stopped it on the way. */
  async function save(typed: MomentSave): Promise<boolean> {
    demand(teacher !== undefined && institution !== null);
    const { id, isDraft, quality } = typed;
    const form = id ? await renewDraft(id, typed) : typed.form;
    checkStorage(form.media, quality);
    try {
      const images = await storeImages(form.media);
      const videos = await storeVideos(form.media, quality);
      const kids4Sending = getReceivingKids(form.receivers);
      await post(
        buildMoment({ id, form, kids4Sending, images, videos, teacher, institution, isDraft }),
      );
    } catch (error) {
      if (error instanceof TransferStop) return false;
      throw error;
    }
    if (pickLocalVideos(form.media).length > 0) NativeTransfer.forget();
    return true;
  }

  const {
    mutate,
    isLoading,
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
      success: (hasPosted) => (hasPosted ? {} : { 操作: 'キャンセル' }),
      refusal: (_, refusal) =>
        refusal instanceof SaveStop
          ? refusal.log
          : { 結果: `失敗「${translate(refusals[refusal.msgKey ?? ''])}」` },
    }),
    onSuccess(hasPosted, { isDraft }) {
      if (hasPosted) showMomentList(isDraft ? 'Draft' : 'Sended', isFromDetail);
    },
    onFailureRead(error) {
      if (!isDraftGone(error)) return;
      if (mayBeSent.current) showMomentList('Sended', isFromDetail);
      else onDraftGone();
    },
  });
  return {
    save: mutate,
    // A moment that has been taken stays so until the screen has gone.
    isSaving: isLoading || isPosted === true,
    transferDialog: transfer.dialog,
  };
}
