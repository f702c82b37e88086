import type { DirectoryNode } from '../tree';
import type { FileBoxFile } from '../types';

/** A row of a list: a folder of the tree, or a file. */
export type ListEntry = DirectoryNode | FileBoxFile;

export const isFileItem = (entry: ListEntry): entry is FileBoxFile => 'directoryId' in entry;
