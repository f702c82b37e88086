import {
  type MultipleSelectedCoc,
  toMultipleSelectedCoc,
} from '@/components/selectors/ClassSelector';
import type { CocKid } from '@/core/records/classes';
import { getReceiveTypeOfMoment } from '../moments';
import { type AnyMomentImage, type AnyMomentVideo, type MomentRecord, ReceiveType } from '../types';

export type ChosenKid = Pick<CocKid, 'id' | 'name' | 'manageNo' | 'gender' | 'avatar'>;

/** Photos or a video, never both. */
export interface MomentMedia {
  images: AnyMomentImage[];
  videos: AnyMomentVideo[];
}

export interface MomentReceivers {
  /** Says which of the two choices counts; the other one is kept. */
  receiveType: ReceiveType;
  multipleSelectedClass: MultipleSelectedCoc;
  kids: ChosenKid[];
}

/** What the teacher has entered. */
export interface MomentForm {
  media: MomentMedia;
  receivers: MomentReceivers;
  remark: string;
}

const noReceivers: MomentReceivers = {
  receiveType: ReceiveType.Coc,
  multipleSelectedClass: { isAll: false, classes: [], clubs: [] },
  kids: [],
};

export const createMomentForm = ({
  images = [],
  videos = [],
}: Partial<MomentMedia>): MomentForm => ({
  media: { images, videos },
  receivers: noReceivers,
  remark: '',
});

export function toMomentForm(moment: MomentRecord): MomentForm {
  const { classes4Sending, kids4Sending, images, videos, remark } = moment;
  const receiveType = getReceiveTypeOfMoment(moment);
  const chosen =
    classes4Sending && receiveType === ReceiveType.Coc
      ? { multipleSelectedClass: toMultipleSelectedCoc(classes4Sending) }
      : { kids: kids4Sending.map(({ code, ...kid }) => ({ ...kid, manageNo: code })) };
  return {
    media: { images, videos },
    receivers: { ...noReceivers, receiveType, ...chosen },
    remark,
  };
}

export const MAX_REMARK_LENGTH = 1000;

export function isComplete({ media, receivers }: MomentForm): boolean {
  const { receiveType, multipleSelectedClass, kids } = receivers;
  const { classes, clubs } = multipleSelectedClass;
  const chosen = receiveType === ReceiveType.Coc ? [...classes, ...clubs] : kids;
  return media.images.length + media.videos.length > 0 && chosen.length > 0;
}
