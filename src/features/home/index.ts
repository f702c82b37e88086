export { homeGuideOrderOffset, useHomeGuide } from './useHomeGuide';
export { useInstitutionName } from './useInstitutionName';
