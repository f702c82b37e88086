import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherRegisteredFaceList } from './api';

export const useRegisteredFaceList = (teacherId: number) =>
  useQuery(
    noCacheQueryKeys.teacherPunch.getRegisteredFaceList.toKeyWithArgs(teacherId),
    () => getTeacherRegisteredFaceList(teacherId),
    { enabled: teacherId > 0 },
  );
