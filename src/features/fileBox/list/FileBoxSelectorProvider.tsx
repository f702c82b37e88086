import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import type { FileBoxFile } from '../types';

interface FileBoxSelection {
  /** The lists are there to tick files, not to work on them. */
  isSelector: boolean;
  /** In the order in which they were ticked. */
  selectedFiles: FileBoxFile[];
  setSelectedFiles: (files: FileBoxFile[]) => void;
  onClose: () => void;
}

const SelectionContext = createContext<FileBoxSelection>({
  isSelector: false,
  selectedFiles: [],
  setSelectedFiles: () => {},
  onClose: () => {},
});

type FileBoxSelectorProviderProps = PropsWithChildren<
  Pick<FileBoxSelection, 'isSelector' | 'onClose'>
>;

export function FileBoxSelectorProvider({ children, ...props }: FileBoxSelectorProviderProps) {
  const [selectedFiles, setSelectedFiles] = useState<FileBoxFile[]>([]);
  return (
    <SelectionContext value={{ ...props, selectedFiles, setSelectedFiles }}>
      {children}
    </SelectionContext>
  );
}

export const useFileBoxSelector = () => useContext(SelectionContext);
