import { createDialogLine } from '../dialogLine';
import type { ActionSheetControls, ActionSheetOptions, ShowActionSheet } from './types';

export interface OpenSheet extends ActionSheetOptions {
  id: number;
  /** Closes the sheet; without an index as by the cancel button. */
  choose(index?: number): void;
}

let lastId = 0;
export const line = createDialogLine<OpenSheet>();

export const showOwnSheet: ShowActionSheet = (options) =>
  new Promise((resolve) => {
    lastId += 1;
    const sheet: OpenSheet = {
      ...options,
      id: lastId,
      choose(index = options.cancelButtonIndex) {
        if (line.close(sheet)) resolve(index);
      },
    };
    line.add(sheet);
  });

export const controls: ActionSheetControls = {
  current: line.first,
  choose(option) {
    const sheet = line.first();
    const index = sheet?.options.indexOf(option) ?? -1;
    if (!sheet || index === -1) throw new Error(`No action sheet with "${option}" shows.`);
    sheet.choose(index);
  },
};
