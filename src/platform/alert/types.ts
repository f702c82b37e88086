export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: (value?: string) => void;
}

export interface AlertDialogOptions {
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** Shows one native message box above everything; several queue up. Texts arrive translated. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertDialogOptions,
) => void;
