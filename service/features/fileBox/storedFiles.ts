import type { FileBoxDirectory, FileBoxFile } from '@/features/fileBox/types';
import type { NurseryData } from '../../data/index.ts';
import { newId, ofInstitution, pick } from '../../records.ts';
import { listOf, number, text, textLike, WrongRequest } from '../../shapes.ts';
import type { StoredFile } from './records.ts';

interface Institution {
  id: number;
}

export const withInside = (folder: FileBoxDirectory): FileBoxDirectory[] => [
  folder,
  ...(folder.children ?? []).flatMap(withInside),
];

export const rootsOf = (data: NurseryData, institution: Institution) =>
  ofInstitution(data.fileBox.roots, institution).flatMap(({ folders }) => folders);

export function findFolders(data: NurseryData, institution: Institution, ids: number[]) {
  const all = rootsOf(data, institution).flatMap(withInside);
  return ids.map((id) => {
    const folder = all.find((candidate) => candidate.id === id);
    if (folder) return folder;
    throw new WrongRequest(`${id} is no folder of institution ${institution.id}`);
  });
}

/** A file as it stands in a list. */
export function toRow(data: NurseryData, institution: Institution, file: StoredFile): FileBoxFile {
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

export const newFiles = {
  remark: text,
  teacherName: text,
  files: listOf({ name: text, url: textLike('an address', /^https?:/), size: number }),
};

interface NewFiles {
  remark: string;
  teacherName: string;
  files: { name: string; url: string; size: number }[];
}

export function addFiles(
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
      id: newId(data.fileBox.files),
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

/** Gives the address of the copy, which lies in the folder of the module under a name of its own. */
export function copyBlob(data: NurseryData, url: string, module: string) {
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
