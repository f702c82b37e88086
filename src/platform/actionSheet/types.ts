import type { PropsWithChildren } from 'react';

export interface ActionSheetOptions {
  title?: string;
  message?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number | number[];
  disabledButtonIndices?: number[];
}

/** Resolves with the index of the pressed option; a press outside counts as the cancel button. */
export type ShowActionSheet = (options: ActionSheetOptions) => Promise<number | undefined>;

export interface ActionSheetControls {
  /** The sheet on show, if there is one. */
  current(): ActionSheetOptions | undefined;
  /** Presses an option of the sheet on show by its text. */
  choose(option: string): void;
}

export type SheetWindowProps = PropsWithChildren<{
  label?: string;
  /** Called for the back or escape key and for a press outside. */
  onClose: () => void;
}>;
