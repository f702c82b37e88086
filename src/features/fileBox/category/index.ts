export { CategoryStatus } from './CategoryStatus';
export { FileCategoryOverlay } from './FileCategoryOverlay';
export { PublicPeriod } from './PublicPeriod';
export { PublicScope } from './PublicScope';
export { useOperateFileCategory } from './useOperateFileCategory';
