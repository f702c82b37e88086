import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import { UploadProcessContext } from '@/features/files';
import type { UploadProcessEntry } from './processList';
import { useFileUpload } from './useFileUpload';

interface FileUploadState extends ReturnType<typeof useFileUpload> {
  uploadProcessList: readonly UploadProcessEntry[];
}

const doNothing = () => {};

const FileUploadContext = createContext<FileUploadState>({
  upload: doNothing,
  cancel: doNothing,
  isUploading: false,
  isLoading: false,
  uploadProcessList: [],
});

/** Holds the upload of a screen, and tells the chips inside how far their files have come. */
export function FileUploadProvider({ children }: PropsWithChildren) {
  const [uploadProcessList, setUploadProcessList] = useState<readonly UploadProcessEntry[]>([]);
  const upload = useFileUpload(setUploadProcessList);
  return (
    <FileUploadContext value={{ ...upload, uploadProcessList }}>
      <UploadProcessContext value={uploadProcessList}>{children}</UploadProcessContext>
    </FileUploadContext>
  );
}

/** The upload of the screen. */
export const useFileUploadContext = () => useContext(FileUploadContext);
