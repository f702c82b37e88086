import { type ApiEnvelope, buildUri, FetchClient, isRequestError, service } from '@/core/http';
import { PAGE_SIZE } from '@/core/query';
import type {
  KidApiResult,
  KidContact,
  KidCustomizeItem,
  KidDetailBody,
  KidListPage,
  KidListRow,
  KidTeacher,
  LightKidRecord,
} from './types';

const teaching = service('teaching');

/** Most of these tell the status of their reply too. */
function result<T>(status: number, data: T): KidApiResult<T> {
  return { success: status === 200, data, code: status };
}

/** Null when the kid does not exist. */
export async function getKidById<Kind extends keyof KidDetailBody, Daycare = unknown>(
  kidId: number,
  detailType: Kind,
  year: number,
): Promise<KidApiResult<KidDetailBody<Daycare>[Kind]> | null> {
  try {
    const { status, data } = await FetchClient.get<KidDetailBody<Daycare>[Kind]>(
      buildUri('teaching', `/kid/${kidId}`),
      { params: { detailType, year } },
    );
    return result(status, data);
  } catch (error) {
    if (
      isRequestError(error) &&
      error.response?.data?.msg === 'BASIC_SERVER_ERROR_4KID_NOT_EXISTS'
    ) {
      return null;
    }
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
): Promise<KidApiResult<{ kids: KidListRow[] }>> {
  const query = [
    ...groupQuery(classIds, clubIds, trimMeaningLess),
    `page=${num}`,
    `limit=${limit}`,
    `keyword=${encodeURIComponent(keyword)}`,
  ].join('&');
  const { status, data } = await FetchClient.get<{ kids: KidListRow[] }>(
    buildUri('teaching', `kid/selector?${query}`),
  );
  return result(status, data);
}

export async function getKidAmount(
  classIds: number[],
  clubIds: number[],
  trimMeaningLess?: boolean,
): Promise<KidApiResult<{ total: number }>> {
  const query = ['distinct=1', ...groupQuery(classIds, clubIds, trimMeaningLess)].join('&');
  const { status, data } = await FetchClient.get<{ total: number }>(
    buildUri('teaching', `kid/amount?${query}`),
  );
  return result(status, data);
}

/** The first guardian; `data` is absent for a kid without contacts. */
export async function getKidFirstParent(
  kidId: number,
): Promise<KidApiResult<KidContact | undefined>> {
  const { status, data } = await FetchClient.get<ApiEnvelope<{ contacts?: KidContact[] } | null>>(
    buildUri('teaching', `/kid/4zt/parent/${kidId}`),
  );
  return result(status, data.data?.contacts?.[0]);
}

export async function getKidCustomize(
  institutionId: number,
): Promise<KidApiResult<KidCustomizeItem[]>> {
  const { status, data } = await FetchClient.get<ApiEnvelope<KidCustomizeItem[]>>(
    buildUri('teaching', `/customize/${institutionId}`),
  );
  return result(status, data.data);
}

export async function updateKidMemo(kidId: number, memo: string): Promise<KidApiResult<unknown>> {
  const { status, data } = await FetchClient.put<unknown>(
    buildUri('teaching', `/kid/${kidId}`),
    { kid: { kidId, memo } },
    { params: { updateType: 6 } },
  );
  return result(status, data);
}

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
