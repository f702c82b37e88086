import { useIsMountedRef } from '@/core/hooks';
import { store } from '@/core/store';
import { i18nKeys, useTranslate } from '@/i18n';
import { alert } from '@/platform/alert';
import type { AlertButton, AlertDialogOptions } from '@/platform/alert/types';

export interface AlertOptions {
  title?: string;
  message?: string;
  buttons?: AlertButton[];
  options?: AlertDialogOptions;
  /** For the refusal of a write: whoever has left the screen believes that the work is done. */
  evenWhenClosed?: boolean;
}

/** The message boxes of a screen; once it has closed, nothing else shows and no button acts. */
export function useAlert() {
  const translate = useTranslate();
  const isMounted = useIsMountedRef();

  return ({
    title = i18nKeys.QK_PRODUCTION_NAME,
    message,
    buttons,
    options,
    evenWhenClosed = false,
  }: AlertOptions) => {
    const hasReader = isMounted.current || (evenWhenClosed && store.getState().auth.token !== '');
    if (!hasReader) return;
    const translated = buttons?.map(({ text, onPress, ...button }) => ({
      ...button,
      ...(text !== undefined && { text: translate(text) }),
      ...(onPress && {
        onPress: (value?: string) => {
          if (isMounted.current) onPress(value);
        },
      }),
    }));
    alert(translate(title), message ? translate(message) : undefined, translated, options);
  };
}
