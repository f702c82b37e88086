import { toReceiverClasses } from '@/components/selectors/ClassSelector';
import type { ContextTeacher } from '@/core/teacher';
import {
  type MomentImage,
  type MomentReceiverKid,
  type MomentVideo,
  type NewMoment,
  ReceiveType,
} from '../types';
import type { ChosenKid, MomentForm } from './momentForm';

export const toReceiverKid = ({
  id,
  name,
  manageNo: code,
  gender,
  avatar,
}: ChosenKid): MomentReceiverKid => ({ id, name, code, gender, avatar });

interface MomentParts {
  id?: string;
  form: MomentForm;
  /** Of the chosen classes and clubs. */
  kidsByCoc: MomentReceiverKid[];
  /** In the order of the form, all of them in the album by now. */
  images: MomentImage[];
  videos: MomentVideo[];
  teacher: ContextTeacher;
  institution: { id: number };
  isDraft: boolean;
}

/** The moment as the service wants it. */
export function buildMoment({
  id,
  form: { receiveType, multipleSelectedClass, kids, remark },
  kidsByCoc,
  images,
  videos,
  teacher,
  institution,
  isDraft,
}: MomentParts): NewMoment {
  const isForClasses = receiveType === ReceiveType.Coc;
  return {
    id,
    classes4Sending: toReceiverClasses(isForClasses ? multipleSelectedClass : undefined),
    kids4Sending: isForClasses ? kidsByCoc : kids.map(toReceiverKid),
    images: images.map((image, index) => ({ ...image, index })),
    videos,
    remark,
    sender: { teacherId: teacher.id, teacherName: teacher.officialName || teacher.name },
    isDraft,
    school: { schoolId: institution.id },
  };
}
