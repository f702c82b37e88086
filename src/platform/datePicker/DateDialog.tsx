import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import type { DateDialogProps } from './types';

/** Android's dialog, open for as long as it is part of the tree. */
export function DateDialog({ mode, onClose, okText, cancelText, ...range }: DateDialogProps): null {
  const open = useEffectEvent((close: (value?: Date) => void) => {
    DateTimePickerAndroid.open({
      ...range,
      mode,
      is24Hour: true,
      positiveButton: { label: okText },
      negativeButton: { label: cancelText },
      onValueChange: (_, value) => close(value),
      onDismiss: () => close(),
      onError: () => close(),
    });
  });
  const answer = useEffectEvent(onClose);

  useEffect(() => {
    let isOpen = true;
    open((value) => {
      if (isOpen) answer(value);
      isOpen = false;
    });
    return () => {
      // The dialog reports its end also when it is taken away.
      isOpen = false;
      void DateTimePickerAndroid.dismiss(mode);
    };
  }, [mode]);

  return null;
}
