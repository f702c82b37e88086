import { useEffect } from 'react';
import { ChooseModal } from '@/components/selectors/ChooseModal';
import { SingleSelectorList } from '@/components/selectors/SingleSelectorList';
import type { ClassSelectorTheme } from '@/components/tokens';
import { queryClient, queryKeys } from '@/core/query';
import { busSlice, useDispatch } from '@/core/store';
import { i18nKeys } from '@/i18n';
import type { SchoolBus } from '../../types';
import { useChosenBus } from './useChosenBus';
import { useModalFlag } from './useModalFlag';

interface BusSelectorCoreProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** Hears of the chosen bus as soon as it is known, and whenever it changes. */
  onOk: (bus: SchoolBus) => void;
  /** Hears whether the buses are still on their way. */
  onLoadingChange?: (isLoading: boolean) => void;
  theme?: Partial<ClassSelectorTheme>;
}

/** The page with all buses. What is chosen there holds for every chooser. */
export function BusSelectorCore({
  visible,
  setVisible,
  onOk,
  onLoadingChange,
  theme,
}: BusSelectorCoreProps) {
  const dispatch = useDispatch();
  const { bus, buses = [], error, isLoading } = useChosenBus();
  const count = buses.length;
  useModalFlag(visible);
  useEffect(() => {
    if (bus && count > 0) onOk(bus);
  }, [bus, count, onOk]);
  useEffect(() => onLoadingChange?.(isLoading), [isLoading, onLoadingChange]);

  return (
    <ChooseModal setVisible={setVisible} title={i18nKeys.TITLE_BUS_SELECTOR} visible={visible}>
      <SingleSelectorList
        dataList={buses}
        error={error}
        iconPosition="rowEnd"
        indentWidth={20}
        isLoading={isLoading}
        keyExtractor={({ id }) => String(id)}
        label="name"
        onOk={(picked) => {
          dispatch(busSlice.actions.setBus(picked));
          setVisible(false);
        }}
        onRefresh={() => queryClient.invalidateQueries({ queryKey: queryKeys.bus.list.toKey() })}
        selected={bus}
        theme={theme}
      />
    </ChooseModal>
  );
}
