/*
 * Ends the picking of files: the button takes the ticked files from the selector context and is
 * disabled while there are none.
 */
import { useNextTitle } from '@/components/useNextTitle';
import type { FileBoxFile } from '../types';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { ListButton } from './ListButton';

interface SelectFileBtnProps {
  onFilesSelectComplete?: (files: FileBoxFile[]) => void;
}

/** Hands the ticked files over and closes the picker. */
export function SelectFileBtn({ onFilesSelectComplete }: SelectFileBtnProps) {
  const { selectedFiles, setSelectedFiles, onClose } = useFileBoxSelector();
  const title = useNextTitle(selectedFiles.length);
  return (
    <ListButton
      disabled={selectedFiles.length === 0}
      onPress={() => {
        // The files are handed over before the selection is emptied and the picker closed; the
        // emptying stores a new array, so the receiver's stays filled.
        onFilesSelectComplete?.(selectedFiles);
        setSelectedFiles([]);
        onClose();
      }}
      title={title}
    />
  );
}
