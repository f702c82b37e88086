export { getTooltipButtons } from './getTooltipButtons';
export { TourGuideContext } from './TourGuideContext';
export { TourGuideProvider, type TourGuideProviderProps } from './TourGuideProvider';
export { TourGuideZone, type TourGuideZoneProps } from './TourGuideZone';
export { TourGuideZoneByPosition } from './TourGuideZoneByPosition';
export type { TooltipProps, TourGuideStep } from './types';
export { type TourGuideController, useTourGuideController } from './useTourGuideController';
