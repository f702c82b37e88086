export {
  useTourGuideControllerWithConfig,
  useTourGuideControllerWithMapConfig,
} from './configuredControllers';
export {
  buildTourGuideZoneWithConfig,
  buildTourGuideZoneWithMapConfig,
  type TourGuideZoneConfig,
} from './configuredZones';
export { GuideButton } from './GuideButton';
export { TourGuideProvider } from './TourGuideProvider';
export { TourGuideZone } from './TourGuideZone';
export { useIntroGuideOption } from './useIntroGuideOption';
