/*
 * Offers a button that loads the picker's code on the first press and then shows it. The provider
 * goes around button and overlay, so the ticks are kept outside the overlay and its list can close
 * the picker through the context.
 */
import { useState } from 'react';
import { Button } from '@/components/Button';
import { useAlertError } from '@/core/errors';
import { addingTheme } from '@/features/files';
import { i18nKeys } from '@/i18n';
import type { FileBoxFile } from '../types';
import { FileBoxSelectorProvider } from './FileBoxSelectorProvider';

const load = () => import('./FileBoxOverlay');
type Picker = Awaited<ReturnType<typeof load>>;

export interface FileBoxSelectorProps {
  /** Gets the files in the order in which they were ticked. */
  onOK: (files: FileBoxFile[]) => void;
  disabled?: boolean;
}

/** The button that lets an editor take files from the school file box. */
export function FileBoxSelector({ onOK, disabled }: FileBoxSelectorProps) {
  const alertError = useAlertError();
  const [picker, setPicker] = useState<Picker>();
  const [isVisible, setIsVisible] = useState(false);

  async function open() {
    try {
      // The picker is stored before the overlay is made visible. If loading fails, neither state
      // changes: the error is alerted and the next press tries again. Once loaded, the overlay
      // stays mounted and only isVisible switches, so it can still animate while closing.
      setPicker(await load());
      setIsVisible(true);
    } catch (error) {
      alertError({ error });
    }
  }
  return (
    <FileBoxSelectorProvider isSelector onClose={() => setIsVisible(false)}>
      <Button
        disabled={disabled}
        icon="zt-upload-box"
        onPress={() => void open()}
        theme={addingTheme}
        title={i18nKeys.QK_FILE_BOX_SELECTOR_BTN}
        type="outline"
      />
      {picker && (
        <picker.FileBoxOverlay
          isVisible={isVisible}
          onClose={() => setIsVisible(false)}
          onOK={onOK}
        />
      )}
    </FileBoxSelectorProvider>
  );
}
