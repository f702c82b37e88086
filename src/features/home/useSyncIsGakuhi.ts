import { useEffect } from 'react';
import { isGakuhiSlice, useDispatch, useSelector } from '@/core/store';
import { useContextQuery } from '@/core/teacher';

/** Keeps the store's flag, which the menus read, in step with the institution. */
export function useSyncIsGakuhi() {
  const dispatch = useDispatch();
  const stored = useSelector((state) => state.isGakuhi);
  const { data: isGakuhi = false } = useContextQuery(({ institution }) =>
    Boolean(institution.isGakuhi),
  );
  useEffect(() => {
    if (isGakuhi !== stored) dispatch(isGakuhiSlice.actions.set(isGakuhi));
  }, [dispatch, isGakuhi, stored]);
}
