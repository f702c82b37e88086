import { useEffect } from 'react';
import { busSlice, useDispatch } from '@/core/store';

const { showModalSelector, hideModalSelector } = busSlice.actions;

/** Keeps the tabs where they are while a chooser is open, and not a moment longer. */
export function useModalFlag(isOpen: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(isOpen ? showModalSelector() : hideModalSelector());
    return () => void dispatch(hideModalSelector());
  }, [dispatch, isOpen]);
}
