/*
 * Joins the upload logic to the progress list: useFileUpload writes the list through the setter,
 * and two contexts hand it on, one for the file box and one for the shared file components.
 */
import { useState, type PropsWithChildren } from 'react';
import { UploadProcessContext } from '@/features/files';
import { FileUploadContext, type UploadProcessEntry } from './FileUploadContext';
import { useFileUpload } from './useFileUpload';

/** Holds the upload of a screen. */
export function FileUploadProvider({ children }: PropsWithChildren) {
  const [uploadProcessList, setUploadProcessList] = useState<readonly UploadProcessEntry[]>([]);
  const upload = useFileUpload(setUploadProcessList);
  return (
    <FileUploadContext value={{ ...upload, uploadProcessList }}>
      <UploadProcessContext value={uploadProcessList}>{children}</UploadProcessContext>
    </FileUploadContext>
  );
}
