import { toReceiverClasses } from '@/components/selectors/ClassSelector';
import { type ContextTeacher, getActorName } from '@/core/teacher';
import { type MomentImage, type MomentVideo, type NewMoment, ReceiveType } from '../types';
import type { MomentForm } from './momentForm';

interface MomentParts extends Pick<NewMoment, 'id' | 'kids4Sending' | 'isDraft'> {
  form: MomentForm;
  /** In the order of the form, all of them in the album by now. */
  images: MomentImage[];
  videos: MomentVideo[];
  teacher: ContextTeacher;
  institution: { id: number };
}

/** The moment as the service wants it. */
export function buildMoment({
  id,
  form: { receivers, remark },
  kids4Sending,
  images,
  videos,
  teacher,
  institution,
  isDraft,
}: MomentParts): NewMoment {
  const isForClasses = receivers.receiveType === ReceiveType.Coc;
  return {
    id,
    classes4Sending: toReceiverClasses(isForClasses ? receivers.multipleSelectedClass : undefined),
    kids4Sending,
    images: images.map((image, index) => ({ ...image, index })),
    videos,
    remark,
    sender: { teacherId: teacher.id, teacherName: getActorName(teacher) },
    isDraft,
    school: { schoolId: institution.id },
  };
}
