export {
  calculateAgeInMonths,
  convertMonthsToAgeDecimal,
  formatDecimalAge,
  kaupIndex,
} from './age';
export { ChartOption, type ChartOptionSettings, type MeasureData } from './chartOption';
export {
  chartConfigMap,
  chartDefaultOption,
  lineConfig,
  percentileLineConfigList,
  referenceLintConfig,
  type ChartType,
} from './config';
export { KidCareItemType, PublicationStatus } from './records';
export {
  headPercentileDataList,
  heightReferenceDataList,
  weightPercentileDataList,
} from './referenceData';
