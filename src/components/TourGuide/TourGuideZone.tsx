import { TourGuideZone as Engine, type TourGuideZoneProps } from './engine';
import { useIntroGuideOption } from './useIntroGuideOption';

/** Without the guide option no control is part of any tour. */
export function TourGuideZone({ active = true, ...props }: TourGuideZoneProps) {
  const isWanted = useIntroGuideOption();
  return <Engine shape="rectangle" borderRadius={5} {...props} active={isWanted && active} />;
}
