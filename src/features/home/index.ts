export { menuItemList } from './menuItemList';
export { homeGuideOrderOffset, useHomeGuide } from './useHomeGuide';
export { useInstitutionName } from './useInstitutionName';
export { useMenuNavigate } from './useMenuNavigate';
