import { useDispatch as useStoreDispatch, useSelector as useStoreSelector } from 'react-redux';
import type { RootState } from './reducers';
import type { store } from './store';

export const useDispatch = useStoreDispatch.withTypes<typeof store.dispatch>();
export const useSelector = useStoreSelector.withTypes<RootState>();
