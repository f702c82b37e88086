import type { QKCloudFileBoxSystemType } from '@/common/constant';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import { type OrderKeyEnum, QK_FILE_BOX_SORT_PROPERTY_MAP } from './constants';
import type {
  FileBoxBatchAddRequest,
  FileBoxCategory,
  FileBoxDirectory,
  FileBoxFile,
  FileBoxFileDetail,
  StorageUsage,
} from './types';

async function get<Data>(...path: string[]): Promise<Data> {
  const { data } = await FetchClient.get<ApiEnvelope<Data>>(buildUri('snsV2', ...path));
  return data.data;
}

async function post<Body>(path: string, body: object): Promise<Body> {
  return (await FetchClient.post<Body>(buildUri('snsV2', path), body)).data;
}

/** The root of the staff's folders and the root of the system's. */
export const getQKDirectoryList = () => get<FileBoxDirectory[]>('qk-cloud/directory/zt');

interface FileListRequest {
  directoryIds: number[];
  keyword?: string;
  orderKey: OrderKeyEnum;
}

/** Every file of the folders; the list has no pages. */
export async function getFileList({ directoryIds, keyword, orderKey }: FileListRequest) {
  const sort = QK_FILE_BOX_SORT_PROPERTY_MAP[orderKey];
  const body = { directoryIds, sort, ...(keyword && { keyword }) };
  const reply = await post<ApiEnvelope<{ rows: FileBoxFile[] }>>('qk-cloud/file/zt/list', body);
  return reply.data.rows;
}

export const getFileDetail = (fileId: number) =>
  get<FileBoxFileDetail>(`qk-cloud/file/zt/${fileId}`);

/** Answers how many files are gone: none when guardians can see the file. */
export async function deleteFile(fileId: number) {
  const path = 'qk-cloud/file/zt/batch-delete';
  return (await post<ApiEnvelope<{ successCount: number }>>(path, [fileId])).data;
}

interface MoveRequest {
  directoryId: number;
  fileId: number;
  teacherName: string;
}

export async function moveFile({ directoryId, fileId, teacherName }: MoveRequest) {
  await post('qk-cloud/file/zt/batch-move', { directoryId, ids: [fileId], teacherName });
}

/** A refusal is an ordinary reply that names its reason. */
export interface CategoryReply {
  msgKey?: string | null;
}

export const markFileCategory = (fileId: number, categoryId: number) =>
  post<CategoryReply>('qk-cloud/file/zt/mark-category', { fileIds: [fileId], categoryId });

/** Takes the file out of the guardians' sight. */
export const unMarkFileCategory = (fileId: number) =>
  post<CategoryReply>('qk-cloud/file/zt/mark-category', { fileIds: [fileId] });

export const getCategoryList = () => get<FileBoxCategory[]>('qk-cloud/category/zt/list');

export async function batchAddToCustom(request: FileBoxBatchAddRequest) {
  if (request.files.length > 0) await post('qk-cloud/file/zt/batch-add-to-custom', request);
}

type SystemType = (typeof QKCloudFileBoxSystemType)[keyof typeof QKCloudFileBoxSystemType];

export async function batchAddToSystem(
  request: FileBoxBatchAddRequest<{ systemType: SystemType }>,
) {
  if (request.files.length > 0) await post('qk-cloud/file/zt/batch-add-to-system', request);
}

/** Copies blobs into the storage of a feature; gives the new addresses in the order of the old. */
export async function batchCopyBlobToModule(urls: string[], module: string): Promise<string[]> {
  if (urls.length === 0) return [];
  const path = 'qk-cloud/file/batch-copy-blob-to-module';
  return (await post<ApiEnvelope<{ urls: string[] }>>(path, { urls, module })).data.urls;
}

export const getInstitutionStorage = () => get<StorageUsage>('qk-cloud', 'storage', 'usage');
