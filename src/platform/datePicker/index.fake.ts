import { useEffect } from 'react';
import { offerControls } from '../controls';
import type { DateDialogProps, DateSpinnerProps } from './types';

type Choose = (value?: Date) => void;

let shown: Choose[] = [];

function useShown(choose: Choose) {
  useEffect(() => {
    shown = [...shown, choose];
    return () => {
      shown = shown.filter((other) => other !== choose);
    };
  }, [choose]);
}

export function DateDialog({ onClose }: DateDialogProps) {
  useShown(onClose);
  return null;
}

export function DateSpinner({ onChange }: DateSpinnerProps) {
  useShown((value) => {
    if (value) onChange(value);
  });
  return null;
}

offerControls('datePicker', {
  choose(value) {
    const choose = shown.at(-1);
    if (!choose) throw new Error('No date picker shows.');
    choose(value);
  },
});
