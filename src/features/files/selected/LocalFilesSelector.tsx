import { useSelectFile } from '../picking/useSelectFile';
import type { PickedFile } from '../types';
import { UploadButton, type UploadButtonProps } from './UploadButton';

interface LocalFilesSelectorProps extends Omit<UploadButtonProps, 'onPress'> {
  onOk: (files: PickedFile[]) => void;
}

/** The button that lets the user choose documents of the device. */
export function LocalFilesSelector({ onOk, ...button }: LocalFilesSelectorProps) {
  const selectFiles = useSelectFile({ selectFileCallback: onOk });
  return <UploadButton {...button} onPress={() => void selectFiles()} />;
}
