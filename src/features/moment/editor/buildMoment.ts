import { toReceiverClasses } from '@/components/selectors/ClassSelector';
import { type ContextTeacher, getActorName } from '@/core/teacher';
import { isQKCloudImage, isQKCloudVideo } from '../moments';
import { type NewMoment, ReceiveType } from '../types';
import type { MomentForm } from './momentForm';

interface MomentParts extends Pick<NewMoment, 'id' | 'kids4Sending' | 'isDraft'> {
  /** Its photos and videos are all in the album by now. */
  form: MomentForm;
  teacher: ContextTeacher;
  institution: { id: number };
}

/** The moment as the service wants it. */
export function buildMoment({
  id,
  form: { media, receivers, remark },
  kids4Sending,
  teacher,
  institution,
  isDraft,
}: MomentParts): NewMoment {
  const isForClasses = receivers.receiveType === ReceiveType.Coc;
  return {
    id,
    classes4Sending: toReceiverClasses(isForClasses ? receivers.multipleSelectedClass : undefined),
    kids4Sending,
    images: media.images.filter(isQKCloudImage).map((image, index) => ({ ...image, index })),
    videos: media.videos.filter(isQKCloudVideo),
    remark,
    sender: { teacherId: teacher.id, teacherName: getActorName(teacher) },
    isDraft,
    school: { schoolId: institution.id },
  };
}
