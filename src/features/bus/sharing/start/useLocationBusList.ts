import { useState } from 'react';
import { BusLimit } from '@/common/constant/buses';
import { useHeld } from '@/core/hooks';
import { useLocationBusListQuery } from '../../queries';
import { BusTypeKeyEnum, type SchoolBus } from '../../types';

const busesOf = (trip: BusLimit, buses?: SchoolBus[]) =>
  buses?.filter(({ busLimit }) => busLimit === BusLimit.GoAndLeave || busLimit === trip);

/** The buses that can be shared, with the trip and the bus that the user has chosen. */
export function useLocationBusList({ initBusId }: { initBusId?: number } = {}) {
  const { data, isFetching, refetch } = useLocationBusListQuery();
  const goShoolBusList = busesOf(BusLimit.Go, data);
  const goHomeBusList = busesOf(BusLimit.Leave, data);
  const [selectedDirection, setDirection] = useState<BusTypeKeyEnum>(BusTypeKeyEnum.GoSchool);
  const getFirstBusId = (direction: BusTypeKeyEnum) =>
    (direction === BusTypeKeyEnum.GoSchool ? goShoolBusList : goHomeBusList)?.[0]?.id;
  // Equal data that come again are the same list: the user's choice stays.
  const [selectedBusId, onChangeSelectedBus] = useHeld<number | undefined>(true, data, () =>
    data ? getFirstBusId(selectedDirection) : initBusId,
  );

  return {
    isFetchingLocationBusList: isFetching,
    selectedBusId,
    selectedDirection,
    selectedBusName: data?.find(({ id }) => id === selectedBusId)?.name,
    goShoolBusList,
    goHomeBusList,
    onChangeSelectedBus,
    onChangeSelectedDirection(direction: BusTypeKeyEnum) {
      setDirection(direction);
      onChangeSelectedBus(getFirstBusId(direction));
    },
    onRefetchLocationBusList: refetch,
  };
}
