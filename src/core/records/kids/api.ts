import { isRequestError, service } from '@/core/http';
import { PAGE_SIZE } from '@/core/query';
import type {
  KidContact,
  KidCustomizeItem,
  KidDetailBody,
  KidListPage,
  KidListRow,
  KidTeacher,
  LightKidRecord,
} from './types';

const teaching = service('teaching');

/** Null when the kid does not exist. */
export async function getKidById<Kind extends keyof KidDetailBody, Daycare = unknown>(
  kidId: number,
  detailType: Kind,
  year: number,
) {
  try {
    return await teaching.getBody<KidDetailBody<Daycare>[Kind]>(`kid/${kidId}`, {
      params: { detailType, year },
    });
  } catch (error) {
    const { msg } = (isRequestError(error) && error.response?.data) || {};
    if (msg === 'BASIC_SERVER_ERROR_4KID_NOT_EXISTS') return null;
    throw error;
  }
}

function groupQuery(classIds: number[], clubIds: number[], trimMeaningLess?: boolean): string[] {
  return [
    ...classIds.map((id) => `classIds=${id}`),
    ...clubIds.map((id) => `clubIds=${id}`),
    ...(trimMeaningLess ? ['trimMeaningLess=true'] : []),
  ];
}

export async function getKidList(
  classIds: number[],
  clubIds: number[],
  { num = 1, limit = PAGE_SIZE.kidList }: KidListPage = {},
  keyword = '',
  trimMeaningLess?: boolean,
): Promise<KidListRow[]> {
  const query = [
    ...groupQuery(classIds, clubIds, trimMeaningLess),
    `page=${num}`,
    `limit=${limit}`,
    `keyword=${encodeURIComponent(keyword)}`,
  ].join('&');
  return (await teaching.getBody<{ kids: KidListRow[] }>(`kid/selector?${query}`)).kids;
}

export async function getKidAmount(
  classIds: number[],
  clubIds: number[],
  trimMeaningLess?: boolean,
): Promise<number> {
  const query = ['distinct=1', ...groupQuery(classIds, clubIds, trimMeaningLess)].join('&');
  return (await teaching.getBody<{ total: number }>(`kid/amount?${query}`)).total;
}

/** The first guardian; nothing for a kid without contacts. */
export async function getKidFirstParent(kidId: number): Promise<KidContact | undefined> {
  const data = await teaching.get<{ contacts?: KidContact[] } | null>(`kid/4zt/parent/${kidId}`);
  return data?.contacts?.[0];
}

export const getKidCustomize = (institutionId: number) =>
  teaching.get<KidCustomizeItem[]>(`customize/${institutionId}`);

export const updateKidMemo = (kidId: number, memo: string) =>
  teaching.put(`kid/${kidId}`, { kid: { kidId, memo } }, { params: { updateType: 6 } });

export async function getKidTeacherList(query: {
  kidId: number;
  year: number;
}): Promise<KidTeacher[]> {
  const { teachers } = await teaching.get<{ teachers: KidTeacher[] }>(
    `kid/getKidTeachers/${query.kidId}`,
    { params: { year: query.year } },
  );
  return teachers;
}

export async function getLightKid(kidId: number): Promise<LightKidRecord | null> {
  return (await teaching.get<LightKidRecord | null>(`kid/4zt/${kidId}`)) ?? null;
}
