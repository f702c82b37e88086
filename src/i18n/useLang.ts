import { type RootState, useSelector } from '@/core/store';

export const langSelector = (state: RootState) => state.lang;

export const useLang = () => useSelector(langSelector);
