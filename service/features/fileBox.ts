import type { Folder, StoredFile } from '../data/fileBox.ts';
import type { NurseryData } from '../data/index.ts';
import { operation } from '../operations.ts';
import { findOne, findOwn, ofInstitution } from '../own.ts';
import { omit, pick } from '../pick.ts';
import { Refusal } from '../sessions.ts';
import { listOf, number, oneOf, optional, text, textLike, WrongRequest } from '../shapes.ts';

interface Institution {
  id: number;
}

const withInside = (folder: Folder): Folder[] => [
  folder,
  ...(folder.children ?? []).flatMap(withInside),
];

const rootsOf = (data: NurseryData, institution: Institution) =>
  ofInstitution(data.fileBox.roots, institution).flatMap(({ folders }) => folders);

function findFolders(data: NurseryData, institution: Institution, ids: number[]) {
  const all = rootsOf(data, institution).flatMap(withInside);
  return ids.map((id) => {
    const folder = all.find((candidate) => candidate.id === id);
    if (folder) return folder;
    throw new WrongRequest(`${id} is no folder of institution ${institution.id}`);
  });
}

/** A file as it stands in a list. */
function toRow(data: NurseryData, institution: Institution, file: StoredFile) {
  const [folder] = findFolders(data, institution, [file.directoryId]);
  const category = data.fileBox.categories.find(({ id }) => id === file.categoryId);
  return {
    ...pick(file, 'id', 'name', 'url', 'size', 'createDate', 'directoryId', 'creatorId'),
    isSystem: folder?.isSystem ?? false,
    categoryId: file.categoryId,
    categoryName: category?.name ?? '',
    categoryStatus: category?.status ?? null,
  };
}

const newFiles = {
  remark: text,
  teacherName: text,
  files: listOf({ name: text, url: textLike('an address', /^https?:/), size: number }),
};

interface NewFiles {
  remark: string;
  teacherName: string;
  files: { name: string; url: string; size: number }[];
}

function addFiles(
  data: NurseryData,
  institution: Institution,
  place: { directoryId: number; creatorId: number; now: Date },
  { remark, teacherName, files }: NewFiles,
) {
  const { directoryId, creatorId } = place;
  const time = place.now.toISOString();
  for (const file of files) {
    data.fileBox.files.push({
      ...file,
      id: 900_000 + data.fileBox.files.length,
      institutionId: institution.id,
      directoryId,
      remark,
      creatorId,
      creatorName: teacherName,
      createDate: time,
      updaterName: teacherName,
      updateDate: time,
      categoryId: null,
    });
  }
}

const order = {
  createDate: (a: StoredFile, b: StoredFile) => a.createDate.localeCompare(b.createDate),
  name: (a: StoredFile, b: StoredFile) => a.name.localeCompare(b.name, 'ja'),
  size: (a: StoredFile, b: StoredFile) => a.size - b.size,
};

/** The folders of the institution with their files, and which of them parents may see. */
export const fileBox = [
  operation('GET /api/sns/v4/qk-cloud/directory/zt', {
    answer: ({ data, institution }) => ({ data: rootsOf(data, institution) }),
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/list', {
    body: {
      directoryIds: listOf(number),
      sort: { property: oneOf('createDate', 'name', 'size'), value: oneOf('asc', 'desc') },
      keyword: optional(text),
    },
    answer: ({ data, institution, body: { directoryIds, sort, keyword = '' } }) => {
      findFolders(data, institution, directoryIds);
      const rows = ofInstitution(data.fileBox.files, institution)
        .filter((file) => directoryIds.includes(file.directoryId) && file.name.includes(keyword))
        .toSorted(order[sort.property]);
      if (sort.value === 'desc') rows.reverse();
      return { data: { rows: rows.map((file) => toRow(data, institution, file)) } };
    },
  }),

  operation('GET /api/sns/v4/qk-cloud/file/zt/:id', {
    answer: ({ data, institution, params }) => {
      const file = findOne(data.fileBox.files, params.id, institution);
      if (!file) throw new Refusal(400, { msgKey: 'QK_DATA_NOT_EXIST' });
      const category = data.fileBox.categories.find(({ id }) => id === file.categoryId);
      const details = pick(file, 'creatorName', 'updaterName', 'updateDate', 'remark');
      return {
        data: {
          ...toRow(data, institution, file),
          ...details,
          category: category ? omit(category, 'institutionId') : null,
        },
      };
    },
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/batch-delete', {
    body: listOf(number),
    answer: ({ data, institution, body }) => {
      const gone = findOwn(data.fileBox.files, body, institution).filter((it) => !it.categoryId);
      data.fileBox.files = data.fileBox.files.filter((file) => !gone.includes(file));
      return { data: { successCount: gone.length } };
    },
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/batch-move', {
    body: { directoryId: number, ids: listOf(number), teacherName: text },
    answer: ({ data, institution, body: { directoryId, ids, teacherName }, now }) => {
      findFolders(data, institution, [directoryId]);
      for (const file of findOwn(data.fileBox.files, ids, institution)) {
        const updateDate = now.toISOString();
        Object.assign(file, { directoryId, updaterName: teacherName, updateDate });
      }
      return { success: true };
    },
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/mark-category', {
    body: { fileIds: listOf(number), categoryId: optional(number) },
    answer: ({ data, institution, body: { fileIds, categoryId = null } }) => {
      if (categoryId !== null && !findOne(data.fileBox.categories, categoryId, institution))
        return { success: false, msgKey: 'QKFILE_MARK_CATEGORY_ERROR_CATEGORY_NOT_FOUND' };
      for (const file of findOwn(data.fileBox.files, fileIds, institution))
        file.categoryId = categoryId;
      return { success: true };
    },
  }),

  operation('GET /api/sns/v4/qk-cloud/category/zt/list', {
    answer: ({ data, institution }) => ({
      data: ofInstitution(data.fileBox.categories, institution).map((category) =>
        omit(category, 'institutionId'),
      ),
    }),
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/batch-add-to-custom', {
    body: { directoryId: number, ...newFiles },
    answer: ({ data, institution, teacher, body: { directoryId, ...request }, now }) => {
      const [folder] = findFolders(data, institution, [directoryId]);
      if (folder?.isSystem) throw new WrongRequest(`${directoryId} is a folder of the system`);
      addFiles(data, institution, { directoryId, creatorId: teacher.id, now }, request);
      return { success: true };
    },
  }),

  operation('POST /api/sns/v4/qk-cloud/file/zt/batch-add-to-system', {
    body: { systemType: oneOf('task', 'notice', 'event', 'billnotice'), ...newFiles },
    answer: ({ data, institution, teacher, body: { systemType, ...request }, now }) => {
      const folder = rootsOf(data, institution)
        .flatMap(withInside)
        .find((candidate) => candidate.systemType === systemType);
      // The newest year stands first.
      const directoryId = folder?.children?.[0]?.id ?? 0;
      addFiles(data, institution, { directoryId, creatorId: teacher.id, now }, request);
      return { success: true };
    },
  }),

  operation('POST /api/sns/v4/qk-cloud/file/batch-copy-blob-to-module', {
    body: { urls: listOf(text), module: oneOf('task', 'notice') },
    answer: ({ data, body: { urls, module } }) => ({
      data: { urls: urls.map((url) => copyBlob(data, url, module)) },
    }),
  }),

  operation('GET /api/sns/v4/qk-cloud/storage/usage', {
    answer: ({ data, institution }) => {
      const { files, maxSizeB } = data.fileBox;
      const own = ofInstitution(files, institution);
      return { data: { maxSizeB, totalUsedSizeB: own.reduce((sum, { size }) => sum + size, 0) } };
    },
  }),
];

/** Gives the address of the copy, which lies in the folder of the module under a name of its own. */
function copyBlob(data: NurseryData, url: string, module: string) {
  const [, host = '', place = '', name = ''] =
    /^(.*\/storage\/)([^/]+\/[^/]+)\/.*\/([^/]+)$/.exec(url) ?? [];
  if (!name) throw new WrongRequest(`${url} is no blob of this nursery`);
  const old = url.slice(host.length);
  // Samples are found in every folder, by their names alone.
  const blob = data.blobs[old];
  const copy = `${place}/${module}/v3/${blob ? `${crypto.randomUUID()}-${name}` : name}`;
  if (blob) data.blobs[copy] = blob;
  return `${host}${copy}`;
}
