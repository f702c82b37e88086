import { enumeration, type EnumValue } from '@/common/enumeration';
import type { ReceiverClasses } from '@/components/selectors/ClassSelector';
import type { Gender } from '@/core/records/kids/Gender';

export const ReceiveType = enumeration({
  /** Classes and clubs. */
  Coc: 1,
  Kid: 2,
});
export type ReceiveType = EnumValue<typeof ReceiveType>;

/** Pixels of a video's shorter side. */
export const VideoQuality = enumeration({ Q480p: 480, Q720p: 720 });
export type VideoQuality = EnumValue<typeof VideoQuality>;

export interface MomentReceiverKid {
  id: number;
  name: string;
  /** The kid's code at the institution. */
  code?: string | null;
  gender?: Gender | null;
  avatar?: string | null;
  /** When the kid's guardians have opened the moment. */
  readAt?: string | null;
}

/** A photo of the school album. */
export interface MomentImage {
  id: number;
  url: string;
  thumb?: string | null;
  imageSize?: { width: number; height: number } | null;
}

/** A photo of the device, which enters the album when the moment is saved. */
export interface LocalMomentImage {
  url: string;
  name: string;
  /** Bytes. */
  fileSize: number;
  imageSize: { width: number; height: number };
}

/** A video of the school album. */
export interface MomentVideo {
  id: number;
  url: string;
  thumb?: string | null;
  /** Seconds. */
  duration?: number | null;
}

/** The video that was last chosen on the device. */
export interface LocalMomentVideo {
  /** Of its still picture. */
  url: string;
  name: string;
  /** Bytes, before it is made smaller. */
  fileSize: number;
  /** Seconds. */
  duration: number;
}

export type AnyMomentImage = MomentImage | LocalMomentImage;
export type AnyMomentVideo = MomentVideo | LocalMomentVideo;

interface MomentBase {
  /** The classes and clubs that were chosen; none when the kids were chosen one by one. */
  classes4Sending: ReceiverClasses;
  kids4Sending: MomentReceiverKid[];
  /** Empty when there is a video. */
  images: MomentImage[];
  /** One at most. */
  videos: MomentVideo[];
  remark: string;
  sender: { teacherId: number; teacherName: string };
  isDraft: boolean;
  school: { schoolId: number };
}

export interface MomentRecord extends Omit<MomentBase, 'classes4Sending'> {
  id: string;
  classes4Sending?: ReceiverClasses | null;
  createAt: string;
  /** Drafts have none. */
  sendAt?: string | null;
  receiverNames?: string | null;
  receiverReadCount: number;
  receiverTotalCount: number;
}

/** What the editor writes; with an id it takes the place of that draft. */
export interface NewMoment extends MomentBase {
  id?: string;
  images: (MomentImage & { index: number })[];
}

export interface MomentListRequest {
  /** 0 for everybody. */
  cocId: number;
  /** The kids of that class or club; none for everybody. */
  kidIds: number[];
  /** Counted from 0. */
  page: number;
  pageSize: number;
  /** The sent ones without it. */
  isDraft?: true;
}
