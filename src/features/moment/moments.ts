import type { QKCloudImage, QKCloudVideo } from '@/features/album';
import { i18nKeys, type useTranslate } from '@/i18n';
import {
  type AnyMomentImage,
  type AnyMomentVideo,
  type MomentImage,
  type MomentRecord,
  type MomentVideo,
  ReceiveType,
} from './types';

export function getReceiveTypeOfMoment({
  classes4Sending,
}: Partial<Pick<MomentRecord, 'classes4Sending'>>): ReceiveType {
  const { all, classList } = classes4Sending ?? {};
  const hasClass = Boolean(classList?.normalList?.length || classList?.interestList?.length);
  return all || hasClass ? ReceiveType.Coc : ReceiveType.Kid;
}

/** A text that names the receivers says by itself how many they are. */
const MOST_NAMED = 3;

/** Who shares the moment with whom. */
export function getMomentReceiverBrief(
  moment: MomentRecord,
  translate: ReturnType<typeof useTranslate>,
): string {
  const { sender, receiverNames, receiverTotalCount: kidsLength } = moment;
  const key =
    kidsLength > MOST_NAMED ? i18nKeys.MOMENT_LIST_SEND_TO2 : i18nKeys.MOMENT_LIST_SEND_TO1;
  const teacherName = sender?.teacherName ?? '';
  return translate(key, { teacherName, items: receiverNames ?? '', kidsLength });
}

export const isQKCloudImage = (image: AnyMomentImage): image is MomentImage =>
  'id' in image && Boolean(image.id);

export const isQKCloudVideo = (video: AnyMomentVideo): video is MomentVideo =>
  'id' in video && Boolean(video.id);

export const convertQKCloudImageToMomentImage = ({
  id,
  imageUrl: url,
  thumbUrl: thumb,
  imageSize,
}: QKCloudImage): MomentImage => ({ id, url, thumb, imageSize });

export const convertQKCloudVideoToMomentVideo = ({
  id,
  videoUrl: url,
  thumb,
  duration,
}: Omit<QKCloudVideo, 'transcodeSucceed'>): MomentVideo => ({ id, url, thumb, duration });
