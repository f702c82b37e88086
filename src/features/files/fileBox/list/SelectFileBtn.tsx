import { i18nKeys, useTranslate } from '@/i18n';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import type { FileBoxFile } from '../types';
import { ListButton } from './ListButton';

interface SelectFileBtnProps {
  onFilesSelectComplete?: (files: FileBoxFile[]) => void;
}

/** Hands the ticked files over and closes the picker. */
export function SelectFileBtn({ onFilesSelectComplete }: SelectFileBtnProps) {
  const translate = useTranslate();
  const { selectedFiles, setSelectedFiles, onClose } = useFileBoxSelector();
  const count = selectedFiles.length;
  const amount = count > 0 ? `（${count}${translate(i18nKeys.QK_PIECES)}）` : '';
  return (
    <ListButton
      disabled={count === 0}
      onPress={() => {
        onFilesSelectComplete?.(selectedFiles);
        setSelectedFiles([]);
        onClose();
      }}
      title={`${translate(i18nKeys.QK_BUTTON_NEXT)}${amount}`}
    />
  );
}
