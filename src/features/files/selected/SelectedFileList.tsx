import { type NamedFile, SelectedFile, type SelectedFileProps } from './SelectedFile';
import { useOnce } from './useOnce';

interface SelectedFileListProps<File> extends Pick<
  SelectedFileProps,
  'disabled' | 'uploadProcessList' | 'containerStyle' | 'titleStyle'
> {
  files: readonly File[];
  isUploading?: (file: File) => boolean;
  /** Gets the position of the file. */
  onRemove: (index: number) => void;
}

/** The chosen files as chips, to stand in a wrapping row. */
export function SelectedFileList<File extends NamedFile>({
  files,
  isUploading,
  onRemove,
  ...chip
}: SelectedFileListProps<File>) {
  const once = useOnce();
  return files.map((file, index) => (
    <SelectedFile
      {...chip}
      key={`${file.fileName}-${index}`}
      file={file}
      isUploading={isUploading?.(file)}
      onRemove={() => once(() => onRemove(index))}
    />
  ));
}
