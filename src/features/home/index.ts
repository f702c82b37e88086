export { homeGuideOrderOffset, useHomeGuide } from './useHomeGuide';
