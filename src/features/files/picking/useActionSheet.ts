import { showActionSheet } from '@/platform/actionSheet';
import type { ActionSheetOptions } from '@/platform/actionSheet/types';

/** The sheet of choices at the lower edge of the screen; its texts arrive translated. */
export const useActionSheet = () => ({ showActionSheetWithOptions });

function showActionSheetWithOptions(
  options: ActionSheetOptions,
  callback: (index?: number) => void,
) {
  void showActionSheet(options).then(callback);
}
