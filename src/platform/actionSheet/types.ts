export interface ActionSheetOptions {
  title?: string;
  message?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

/** Resolves with the index of the pressed option; a press outside counts as the cancel button. */
export type ShowActionSheet = (options: ActionSheetOptions) => Promise<number | undefined>;
