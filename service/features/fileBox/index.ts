import type { FileBoxFileDetail } from '@/features/fileBox/types';
import { operation } from '../../operations.ts';
import { findOne, findOwn, ofInstitution, omit, pick, requireOne } from '../../records.ts';
import { listOf, number, oneOf, optional, text, WrongRequest } from '../../shapes.ts';
import { createFileBox, type StoredFile } from './records.ts';
import {
  addFiles,
  copyBlob,
  findFolders,
  newFiles,
  rootsOf,
  toRow,
  withInside,
} from './storedFiles.ts';

const order = {
  createDate: (a: StoredFile, b: StoredFile) => a.createDate.localeCompare(b.createDate),
  name: (a: StoredFile, b: StoredFile) => a.name.localeCompare(b.name, 'ja'),
  size: (a: StoredFile, b: StoredFile) => a.size - b.size,
};

/** The folders of the institution with their files, and which of them parents may see. */
export const records = { fileBox: createFileBox };

export const operations = [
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
      const file = requireOne(data.fileBox.files, params.id, institution);
      const category = data.fileBox.categories.find(({ id }) => id === file.categoryId);
      const details = pick(file, 'creatorName', 'updaterName', 'updateDate', 'remark');
      return {
        data: {
          ...toRow(data, institution, file),
          ...details,
          category: category ? omit(category, 'institutionId') : null,
        } satisfies FileBoxFileDetail,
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
        return { success: true, msgKey: 'QKFILE_MARK_CATEGORY_ERROR_CATEGORY_NOT_FOUND' };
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
