import { enumeration, type EnumValue } from '@/common/enumeration';
import type { DetectedFace } from '@/platform/faceCamera';

/** How far somebody has come in front of the camera. */
export const FacePunchStep = enumeration({ FaceDetect: 0, PunchTypeChoice: 1, PunchDone: 2 });
export type FacePunchStep = EnumValue<typeof FacePunchStep>;

/** The teacher under whom a face has been registered. */
export interface RecognizedTeacher {
  id: number;
  name: string;
}

/** What the service knows of one picture; null when it has never seen the face. */
export type FaceSearchAnswer = { extendTag: number; extendName: string } | null;

export interface FaceSearchMatch {
  trackId: DetectedFace['trackId'];
  extendTag: number;
  extendName: string;
}
