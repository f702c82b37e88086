import { showActionSheet } from '@/platform/actionSheet';
import type { ActionSheetOptions } from '@/platform/actionSheet/types';

type Callback = (index?: number) => void;

async function show(options: ActionSheetOptions, callback: Callback) {
  callback(await showActionSheet(options));
}

const showActionSheetWithOptions = (options: ActionSheetOptions, callback: Callback) =>
  void show(options, callback);

/** The sheet of choices at the lower edge of the screen; its texts arrive translated. */
export const useActionSheet = () => ({ showActionSheetWithOptions });
