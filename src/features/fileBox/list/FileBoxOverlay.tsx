/*
 * Wraps the two-tab file box in a full-screen overlay for ticking files. It holds a ref to the
 * list that shows, so that a request to close first climbs the folders.
 */
import { useRef } from 'react';
import { Overlay } from '@/components/Overlay';
import { ModalScreenHeader } from '@/components/ScreenHeader';
import { i18nKeys } from '@/i18n';
import type { FileBoxFile } from '../types';
import type { FileBoxListHandle } from './FileBoxList';
import { useFileBoxSelector } from './FileBoxSelectorProvider';
import { FixBoxTabView } from './FixBoxTabView';

interface FileBoxOverlayProps {
  isVisible: boolean;
  onClose: () => void;
  onOK: (files: FileBoxFile[]) => void;
}

/** The whole file box over the screen, with its files to be ticked. */
export function FileBoxOverlay({ isVisible, onClose, onOK }: FileBoxOverlayProps) {
  const { setSelectedFiles } = useFileBoxSelector();
  const list = useRef<FileBoxListHandle>(null);

  // Leaving without a choice drops the ticks, which live in the provider above and would otherwise
  // still be there at the next opening.
  function close() {
    setSelectedFiles([]);
    onClose();
  }
  return (
    <Overlay
      animationType="slide"
      fullScreen
      isVisible={isVisible}
      onRequestClose={() => {
        // Two folders below the root, the first two requests go up and the third closes. With no
        // list mounted the answer is undefined, which closes too.
        if (!list.current?.gotoParentDirectory()) close();
      }}
    >
      <FixBoxTabView
        fileBoxListRef={list}
        HeaderComponent={<ModalScreenHeader onGoBackPress={close} title={i18nKeys.QK_FILE_BOX} />}
        isSelector
        onFilesSelectComplete={onOK}
      />
    </Overlay>
  );
}
