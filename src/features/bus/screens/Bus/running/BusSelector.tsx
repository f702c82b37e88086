import { useState } from 'react';
import { type ItemCellProps, MultipleSelector } from '@/components/selectors/MultipleSelector';
import { i18nKeys, useTranslate } from '@/i18n';
import { useModalFlag } from '../../../components/BusSelector';
import { SharingFlag } from '../../../components/SharingFlag';
import type { SchoolBus } from '../../../types';

interface BusSelectorProps {
  selected: readonly SchoolBus[];
  onChange: (buses: SchoolBus[]) => void;
  isSharingIds: readonly number[];
  dataList?: readonly SchoolBus[];
  refetch: () => unknown;
  isFetching: boolean;
}

/** Which buses the map shows; the choice tells which of them are on their way. */
export function BusSelector({
  selected,
  onChange,
  isSharingIds,
  dataList = [],
  refetch,
  isFetching,
}: BusSelectorProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  useModalFlag(isOpen);

  function getValue() {
    if (dataList.length === 0) return '';
    const isAll = dataList.every(({ id }) => selected.some((bus) => bus.id === id));
    if (selected.length === 0 || isAll) return i18nKeys.QK_SELECT_ALL;
    return selected.map(({ name }) => name).join(translate(i18nKeys.QK_SEPARATOR_1));
  }
  return (
    <MultipleSelector
      chooseRowLabel={i18nKeys.QK_BUS}
      chooseRowValue={getValue()}
      dataList={dataList}
      isLoading={isFetching}
      itemRightInModalComponent={({ item }: ItemCellProps<SchoolBus>) =>
        isSharingIds.some((id) => id === item.data.item.id) && <SharingFlag />
      }
      modalVisibleChange={setIsOpen}
      onRefreshInModal={refetch}
      onSelectedChange={onChange}
      selected={selected}
    />
  );
}
