import { useSelector } from '@/core/store';

/** The bus that this device shares. */
export const useLocationBusId = () => useSelector(({ busLocation }) => busLocation.bus?.id);
