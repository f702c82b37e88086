import type { LogBizEnd } from '@/common/bizLog';
import { getSumOfFileSize } from '@/common/fileSizes';
import { useAlert } from '@/components/alerts';
import { demand } from '@/core/http';
import { useMutation } from '@/core/query';
import { useInstitutionBaseInfo, useTeacherQuery } from '@/core/teacher';
import { useStorageUsageQuery } from '@/features/fileBox';
import { i18nKeys, useTranslate } from '@/i18n';
import { buildMoment } from '../editor/buildMoment';
import { findStorageProblem } from '../editor/findStorageProblem';
import type { MomentForm } from '../editor/momentForm';
import {
  convertQKCloudImageToMomentImage,
  convertQKCloudVideoToMomentVideo,
  isQKCloudImage,
  isQKCloudVideo,
} from '../moments';
import { getMomentLogContentAboutReceiveObj, startLog4MomentUpsert } from '../operationLog';
import { useTransferDialog } from '../transfer/useTransferDialog';
import { type MomentReceiverKid, VideoQuality } from '../types';
import { SaveStop } from './SaveStop';
import { useAddLocalImagesToQKCloud } from './useAddLocalImagesToQKCloud';
import { useAddLocalVideoToQKCloud } from './useAddLocalVideoToQKCloud';
import { useUpsertMoment } from './useUpsertMoment';

interface SaveOptions {
  /** Of the draft that is edited. */
  id?: string;
  form: MomentForm;
  /** The kids of the chosen classes and clubs. */
  kidsByCoc: MomentReceiverKid[];
}

interface SaveRequest extends SaveOptions {
  isDraft: boolean;
  quality: VideoQuality;
}

const pickLocalImages = ({ images }: MomentForm) =>
  images.flatMap((image) => (isQKCloudImage(image) ? [] : image));
const pickLocalVideos = ({ videos }: MomentForm) =>
  videos.flatMap((video) => (isQKCloudVideo(video) ? [] : video));

function getOperation({ id, isDraft }: SaveRequest) {
  if (!id) return isDraft ? '動画ch.の下書き新規' : '動画ch.新規';
  return isDraft ? '動画ch.の下書き編集' : '動画ch.下書き -> 送信';
}

function startLog(request: SaveRequest): LogBizEnd {
  const { images, receiveType, multipleSelectedClass, kids } = request.form;
  const { isAll, classes, clubs } = multipleSelectedClass;
  return startLog4MomentUpsert(!request.id, {
    操作: getOperation(request),
    ...getMomentLogContentAboutReceiveObj(receiveType, isAll, classes, clubs, kids),
    種類: images.length > 0 ? '写真' : '動画',
    ...(pickLocalVideos(request.form).length > 0 && {
      画質: request.quality === VideoQuality.Q480p ? '標準画質' : '高画質',
    }),
  });
}

/** Puts the photos or the video into the school album and posts the moment. */
export function useHandleSaveMoment({ id, form, kidsByCoc }: SaveOptions) {
  const alert = useAlert();
  const translate = useTranslate();
  const institution = useInstitutionBaseInfo();
  const { data: teacher } = useTeacherQuery();
  const usage = useStorageUsageQuery();
  const transfer = useTransferDialog();
  const localImages = useAddLocalImagesToQKCloud(transfer.run);
  const localVideo = useAddLocalVideoToQKCloud(transfer.run);
  const postMoment = useUpsertMoment();

  function checkStorage({ form, quality }: SaveRequest) {
    const files = [
      ...pickLocalImages(form).filter((image) => !localImages.isAdded(image)),
      ...pickLocalVideos(form).filter((video) => !localVideo.isAdded(video, quality)),
    ];
    const problem = files.length > 0 && findStorageProblem(getSumOfFileSize(files), usage.data);
    if (!problem) return;
    if (!usage.data) void usage.refetch();
    const message = translate(...problem);
    throw new SaveStop({ 結果: `失敗「${message}」` }, message);
  }

  async function storeImages(form: MomentForm) {
    const locals = pickLocalImages(form);
    const rows = await localImages.mutate(locals);
    const added = new Map(locals.map((image, index) => [image, rows[index]]));
    return form.images.flatMap((image) => {
      if (isQKCloudImage(image)) return image;
      const row = added.get(image);
      return row ? convertQKCloudImageToMomentImage(row) : [];
    });
  }

  async function storeVideos(form: MomentForm, quality: VideoQuality) {
    const [local] = pickLocalVideos(form);
    const stored = local && (await localVideo.mutate(local, quality));
    return [
      ...form.videos.filter(isQKCloudVideo),
      ...(stored ? [convertQKCloudVideoToMomentVideo(stored)] : []),
    ];
  }

  /** Gives whether there was an answer to the post, after which the editor goes. */
  async function save(request: SaveRequest): Promise<boolean> {
    demand(teacher !== undefined && institution !== null);
    const logBizEndFunc = startLog(request);
    try {
      checkStorage(request);
      const { form, quality } = request;
      const images = await storeImages(form);
      const videos = await storeVideos(form, quality);
      const momentData = buildMoment({ ...request, images, videos, teacher, institution });
      await postMoment({ momentData, logBizEndFunc });
      return true;
    } catch (error) {
      if (!(error instanceof SaveStop)) throw error;
      void logBizEndFunc(error.log);
      if (error.told) {
        const buttons = [{ text: i18nKeys.QK_OK }];
        alert({ title: i18nKeys.QK_MOMENT, message: error.told, buttons });
      }
      return false;
    }
  }

  const { mutate, isLoading, data: isAnswered = false } = useMutation(save, { isSingle: true });
  return {
    handleSaveMoment: (isDraft: boolean, quality: VideoQuality) =>
      mutate({ id, form, kidsByCoc, isDraft, quality }),
    isSaveLoading: isLoading || isAnswered,
    transferDialog: transfer.dialog,
  };
}
