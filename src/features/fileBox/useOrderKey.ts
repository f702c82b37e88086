import { useSelector } from '@/core/store';
import { useInstitutionBaseInfo } from '@/core/teacher';
import { OrderKeyEnum } from './constants';

/** What the teacher sorts files by. */
export function useOrderKey(): OrderKeyEnum {
  const teacherId = useInstitutionBaseInfo()?.teacherId;
  const stored = useSelector(
    ({ qkFileBox }) => qkFileBox.find((entry) => entry.teacherId === teacherId)?.orderKey,
  );
  const keys = Object.values(OrderKeyEnum);
  return keys.find((key) => key === stored) ?? OrderKeyEnum.CreateDate;
}
