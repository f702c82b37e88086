export {
  useTourGuideControllerWithConfig,
  useTourGuideControllerWithMapConfig,
} from './configuredControllers';
export {
  buildTourGuideZoneWithConfig,
  buildTourGuideZoneWithMapConfig,
  type TourGuideZoneConfig,
  TourGuideZone,
} from './TourGuideZone';
export { GuideButton } from './GuideButton';
export { TourGuideProvider } from './TourGuideProvider';
export { useIntroGuideOption } from './useIntroGuideOption';
