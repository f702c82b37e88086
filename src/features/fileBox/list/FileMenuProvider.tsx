import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { useNavigation } from '@/core/navigation';
import { useDeleteFile } from '../mutations/useDeleteFile';
import { FileMenuOverlay } from '../sheets/FileMenuOverlay';
import type { FileBoxFile } from '../types';
import type { GetPath } from './FileText';

interface FileMenu {
  openDetail: (file: FileBoxFile) => void;
  openMenu: (file: FileBoxFile) => void;
  deletingIds: readonly number[];
}

const FileMenuContext = createContext<FileMenu>({
  openDetail: () => {},
  openMenu: () => {},
  deletingIds: [],
});

/**
 * One menu for all rows of a list. Rows are recycled while it scrolls, so what is going on with a file
 * cannot live in them; and the sheets ask the service for their choices, which they do only from the
 * first menu on.
 */
export function FileMenuProvider({ getPath, children }: PropsWithChildren<{ getPath: GetPath }>) {
  const navigation = useNavigation();
  const { deleteFile, deletingIds } = useDeleteFile();
  const [file, setFile] = useState<FileBoxFile>();
  const [isOpen, setIsOpen] = useState(false);

  function openDetail(shown: FileBoxFile) {
    const path = getPath(shown);
    if (path) navigation.navigate('qKFileDetail', { id: shown.id, path });
  }
  function openMenu(shown: FileBoxFile) {
    setFile(shown);
    setIsOpen(true);
  }
  return (
    <FileMenuContext value={{ openDetail, openMenu, deletingIds }}>
      {children}
      {file && (
        <FileMenuOverlay
          // What still runs for one file must not close the sheet of the next.
          key={file.id}
          file={file}
          getPath={getPath}
          onClose={() => setIsOpen(false)}
          onDeleteFile={({ id, name }) =>
            deleteFile({ fileId: id, fileName: name, path: getPath(file) })
          }
          onGotoDetail={() => openDetail(file)}
          visible={isOpen}
        />
      )}
    </FileMenuContext>
  );
}

export const useFileMenu = () => useContext(FileMenuContext);
