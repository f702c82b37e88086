export { License } from './License';
export { LicenseDetail } from './LicenseDetail';
