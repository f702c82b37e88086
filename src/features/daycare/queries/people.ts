import { TeacherType } from '@/common/constant';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getKidTeacherList, type KidTeacher } from '@/core/records/kids';
import { getPrincipalList, type PrincipalEntry, useInstitutionBaseInfo } from '@/core/teacher';
import { getTeacherChopList } from '../api';
import type { TeacherChop } from '../types';

const keys = noCacheQueryKeys.daycare;
const noPrincipals: PrincipalEntry[] = [];
const noChops: TeacherChop[] = [];
const noTeachers: KidTeacher[] = [];

export function usePrincipalList() {
  const { id = 0 } = useInstitutionBaseInfo() ?? {};
  const { data, isLoading } = useQuery(
    keys.principalList.toKeyWithArgs(id),
    () => getPrincipalList(id),
    { enabled: id !== 0 },
  );
  return { isLoadingPrincipalList: isLoading, principalList: data ?? noPrincipals };
}

/** Where several do the same work, none of them is meant. */
function findOnly(teachers: KidTeacher[], type: TeacherType) {
  const [found, ...others] = teachers.filter(({ teacherType }) => teacherType === type);
  return others.length === 0 ? found : undefined;
}
const getGradeLeaderInfo = (teachers: KidTeacher[]) =>
  findOnly(teachers, TeacherType.Administrator);
const getDeputyInfo = (teachers: KidTeacher[]) => findOnly(teachers, TeacherType.TSSupport);

/** Who may sign a record: the whole staff, and the kid's teachers of the year. */
export function useKidTeacherList({ kidId, year }: { kidId: number; year: number }) {
  const chops = useQuery(keys.teacherChopList.toKey(), getTeacherChopList);
  const { data: kidTeacherList = noTeachers, isLoading } = useQuery(
    keys.kidTeacherList.toKeyWithArgs(kidId, year),
    () => getKidTeacherList({ kidId, year }),
    { enabled: kidId !== 0 && year !== 0 },
  );
  return {
    isLoadingKidTeacherList: isLoading,
    teacherChopList: chops.data ?? noChops,
    kidTeacherList,
    defaultGradeLeader: getGradeLeaderInfo(kidTeacherList),
    defaultDeputy: getDeputyInfo(kidTeacherList),
  };
}
