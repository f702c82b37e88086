import { openLink } from '@/core/openLink';
import { useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useLocationBusId } from '../useLocationBusId';
import { FloatBall } from './FloatBall';
import { useLocationService } from './useLocationService';

export interface SharedBusBallProps {
  onPress?: () => void;
}

/** Leads back to the bus that this device shares, from every other screen. */
export function SharedBusBall({ onPress }: SharedBusBallProps) {
  useLocationService();
  const isShared = useLocationBusId() !== undefined;
  const isOnItsScreen = useSelector(({ busLocation }) => busLocation.isInLocationPage === true);

  function open() {
    onPress?.();
    openLink('rezuvevozer://busLocation');
  }
  return (
    isShared &&
    !isOnItsScreen && (
      <FloatBall
        accessibilityLabel={i18nKeys.BUS_GO_LOCATING_PAGE_TEXT}
        iconName="bus-shared"
        onPress={open}
      />
    )
  );
}
