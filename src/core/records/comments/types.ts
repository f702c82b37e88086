import type { Gender } from '../kids/Gender';

export interface CommentResponse {
  text: string;
  teacherId: number;
  /** The name of the teacher who answered. */
  creator: string;
  created: string;
}

export interface CommentRecord {
  id: number;
  kidId: number;
  kidName?: string | null;
  kidNickName?: string | null;
  class?: string | null;
  club?: string | null;
  sendTime: string;
  /** The topic, one of the institution's "messageTopic" texts. */
  title: string;
  content: string;
  attachment?: { imageUrl: string }[] | null;
  /** 1 once a teacher answered or confirmed it, else 0. */
  isResponse: number;
  response?: CommentResponse | null;
  /** For the staff's eyes only. */
  memo?: string | null;
  /** Not sent by the server: the comment list takes it from the class's kids. */
  kidAvatar?: string | null;
  /** Not sent by the server, as `kidAvatar`. */
  kidGender?: Gender | null;
}

export interface CommentListBody {
  kidIds: number[];
  page: number;
  pageSize: number;
  /** The empty text for all topics. */
  title?: string;
  isLoadAllComment?: boolean;
}
