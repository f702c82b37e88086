import { useSelector } from '@/core/store';
import { useBusQuery } from '../../queries';

/** The bus that was last chosen anywhere, as it is now, or else the first one; none where no buses came. */
export function useChosenBus() {
  const remembered = useSelector(({ bus }) => bus.selected);
  const { data: buses, error, isLoading } = useBusQuery();
  const expected = isLoading ? remembered : undefined;
  const bus = buses ? (buses.find(({ id }) => id === remembered?.id) ?? buses[0]) : expected;
  return { bus, buses, error: buses ? null : error, isLoading };
}
