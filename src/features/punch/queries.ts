import { noCacheQueryKeys, useQuery, useQueryClient } from '@/core/query';
import { defaultPunchDisplaySetting, TeacherOption, useTeacherOptionQuery } from '@/core/teacher';
import { getKidsAsync, getPunchListAsync, getPunchOptionAsync, getRelatedKidsAsync } from './api';
import type { PunchKid, PunchKidSearchRequest, PunchListRequest } from './types';

const { punch } = noCacheQueryKeys;

export const usePunchOption = () => useQuery(punch.punchOption.toKey(), getPunchOptionAsync);

export const usePunchKids = (request: PunchKidSearchRequest) =>
  useQuery(punch.publicKids.toKeyWithArgs(request), () => getKidsAsync(request));

/** The kid first and ticked, then its siblings. */
export const usePunchRelatedKids = ({ id, name, furiGana }: PunchKid) =>
  useQuery(
    punch.relatedKids.toKeyWithArgs(id),
    async (): Promise<PunchKid[]> => {
      const kids = await getRelatedKidsAsync(id);
      const kid = kids.find((related) => related.id === id) ?? { id, name, furiGana };
      const siblings = kids.filter((related) => related.id !== id);
      return [
        { ...kid, checked: true },
        ...siblings.map((sibling) => ({ ...sibling, checked: false })),
      ];
    },
    // The ticks stand in the list and must not outlive the screen: they would punch a sibling who is not there.
    { gcTime: 0 },
  );

export const usePunchRecords = (request: PunchListRequest, enabled: boolean) =>
  useQuery(punch.punchRecord.toKeyWithArgs(request), () => getPunchListAsync(request), { enabled });

export const usePunchDisplaySetting = () =>
  useTeacherOptionQuery(TeacherOption.PUNCH_DISPLAY_SETTING, defaultPunchDisplaySetting);

/** Ticks a kid of the list that was opened for the first one, or takes the tick away. */
export function useTickRelatedKid(firstKidId: number) {
  const client = useQueryClient();
  return (id: number, checked: boolean) =>
    client.setQueryData<PunchKid[]>(punch.relatedKids.toKeyWithArgs(firstKidId), (kids) =>
      kids?.map((kid) => (kid.id === id ? { ...kid, checked } : kid)),
    );
}
