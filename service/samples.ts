import { readFile } from 'node:fs/promises';
import { extname } from 'node:path';
import { drawing } from './pictures.ts';
import { accountName, containerOf, type StoredBlob } from './storage.ts';

/** Files that lie in every folder of the storage from the start. */
const files = {
  'letter.pdf': 'application/pdf',
  /** Opens with the password "hidamari". */
  'contacts.pdf': 'application/pdf',
  'plan.docx': 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'menu.xlsx': 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'film.mp4': 'video/mp4',
};
type SampleFile = keyof typeof files;

const isSampleFile = (name: string): name is SampleFile => Object.hasOwn(files, name);

/** The address of a sample for a record; photos are drawn, another one for every number. */
export const sampleUrl = (
  institution: { id: number },
  folder: string,
  name: SampleFile | `photo-${number}.jpg`,
) => `nursery:/storage/${accountName}/${containerOf(institution)}/${folder}/v3/${name}`;

export async function findSample(name: string): Promise<StoredBlob | undefined> {
  const photo = /^photo-(\d+)\.jpg$/.exec(name)?.[1];
  if (photo) {
    const bytes = new TextEncoder().encode(drawing('photo', Number(photo)));
    return { bytes, type: 'image/svg+xml', disposition: 'inline' };
  }
  if (!isSampleFile(name)) return undefined;
  const bytes = await readFile(new URL(`files/${name}`, import.meta.url));
  const isShown = ['.pdf', '.mp4'].includes(extname(name));
  const disposition = `${isShown ? 'inline' : 'attachment'}; filename=${name}`;
  return { bytes, type: files[name], disposition };
}
