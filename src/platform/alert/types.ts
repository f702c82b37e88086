export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: (value?: string) => void;
}

export interface AlertDialogOptions {
  /** Whether a press outside (and the back or escape key) closes the box. */
  cancelable?: boolean;
  /** Told when the box was closed without a button. */
  onDismiss?: () => void;
}

/** Shows one native message box above everything; several queue up. Texts arrive translated. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertDialogOptions,
) => void;

export interface AlertControls {
  /** The box on show, if there is one. */
  current(): { title: string; message?: string; buttons: string[] } | undefined;
  /** Presses a button of the box on show by its text. */
  press(text: string): void;
}
