import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CocItem } from '@/core/records/classes';
import { classesSlice, useDispatch, useSelector } from '@/core/store';
import { getSelectedCoc } from './selectedCoc';
import { buildEmptyListCallbackItem } from './selectorItems';
import type { CocSelectorItem, SelectedCoc } from './types';

export type WantedCoc = Pick<SelectedCoc, 'type' | 'id'>;

/** The wanted row, or the first that stands for all, a class or a club. */
function findRow(rows: readonly CocSelectorItem[], wanted?: WantedCoc) {
  const selectable = rows.filter((row) => row.selectable);
  const hasId = wanted?.type === 'class' || wanted?.type === 'club';
  return (
    selectable.find(({ type, id }) => type === wanted?.type && (!hasId || id === wanted.id)) ??
    selectable.find(({ type, id }) => type === 'all' || (type !== 'notInGrade' && id > 0))
  );
}

interface Settings {
  rows: readonly CocSelectorItem[];
  cocList: readonly CocItem[];
  isLoading: boolean;
  initCoc?: WantedCoc;
  persistence: boolean;
  onOk?: (selected: SelectedCoc) => void;
}

/**
 * The own choice counts first, then what was chosen last on any screen. The caller is told where the
 * selector starts, and from then on only what the user chooses.
 */
export function useClassChoice(settings: Settings) {
  const { rows, cocList, isLoading, initCoc, persistence, onOk } = settings;
  const dispatch = useDispatch();
  const stored = useSelector((state) => state.classes.selected);
  const [own, setOwn] = useState(initCoc);
  const wanted = own ?? (persistence ? stored : undefined);
  const current = isLoading ? undefined : findRow(rows, wanted);

  const resolve = ({ id, type, name }: CocSelectorItem) =>
    getSelectedCoc({ id, cocType: type, cocList, name });
  const getSelected = () =>
    isLoading ? undefined : resolve(current ?? buildEmptyListCallbackItem());

  const type = current?.type;
  const id = current?.id;
  useEffect(() => {
    if (!persistence || type === undefined || id === undefined) return;
    dispatch(classesSlice.actions.setSelected({ type, id }));
  }, [dispatch, persistence, type, id]);

  // An empty list may come from a failure, so the first row that appears later is told as well.
  const reported = useRef<'nothing' | 'row'>(undefined);
  const report = useEffectEvent((found: 'nothing' | 'row') => {
    const selected = getSelected();
    if (!selected || reported.current === found || reported.current === 'row') return;
    reported.current = found;
    onOk?.(selected);
  });
  const hasRow = current !== undefined;
  useEffect(() => {
    if (!isLoading) report(hasRow ? 'row' : 'nothing');
  }, [isLoading, hasRow]);

  const choose = (row: CocSelectorItem) => {
    onOk?.(resolve(row));
    setOwn({ type: row.type, id: row.id });
  };
  return { current, getSelected, choose };
}
