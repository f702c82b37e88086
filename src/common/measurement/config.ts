import { namespace } from '../namespace';
import type { Percentile } from './referenceData';

export interface ChartConfig {
  key: string;
  name: string;
  unit: string;
  color: string;
  /** In years. */
  xAxisRange: readonly [min: number, max: number];
  yAxisRange?: readonly [min: number, max: number];
}

const xAxisRange = [0, 6] as const;

/** The kinds of measurement. */
export const chartConfigMap = namespace({
  height: {
    key: 'height',
    name: '身長',
    unit: 'cm',
    color: '#16c2d2',
    xAxisRange,
    yAxisRange: [30, 130],
  },
  weight: {
    key: 'weight',
    name: '体重',
    unit: 'kg',
    color: '#f79800',
    xAxisRange,
    yAxisRange: [0, 30],
  },
  headCircumference: {
    key: 'headCircumference',
    name: '頭囲',
    unit: 'cm',
    color: '#f07169',
    xAxisRange,
    yAxisRange: [30, 55],
  },
  chestCircumference: {
    key: 'chestCircumference',
    name: '胸囲',
    unit: 'cm',
    color: '#3ec69e',
    xAxisRange,
  },
  sittingHeight: { key: 'sittingHeight', name: '座高', unit: 'cm', color: '#1d9ff6', xAxisRange },
  kaupIndex: { key: 'kaupIndex', name: 'カウプ指数', unit: '', color: '#a386df', xAxisRange },
} satisfies Record<string, ChartConfig>);

export type ChartType = keyof typeof chartConfigMap;

export const lineConfig = namespace({
  type: 'line',
  showSymbol: false,
  hoverAnimation: false,
  symbol: 'circle',
  symbolSize: 6,
});

export const percentileLineConfigList: readonly (typeof lineConfig & {
  readonly name: Percentile;
  readonly color: string;
})[] = [
  { ...lineConfig, name: 'P3', color: '#1565c0' },
  { ...lineConfig, name: 'P50', color: '#004ba0' },
  { ...lineConfig, name: 'P97', color: '#1565c0' },
];

/** What the legend and the three reference lines share. */
export const referenceLintConfig = namespace({ name: '参照線', color: '#004ba0' });

const splitLine = () => ({
  show: true,
  lineStyle: { type: 'solid', width: 1, color: '#E9E9E9' },
});

/** A new copy of the base of every chart, free to be changed. */
export const createDefaultOption = () => ({
  title: { text: '' },
  dataZoom: [
    { type: 'inside', filterMode: 'none', xAxisIndex: 0 },
    { type: 'inside', filterMode: 'none', yAxisIndex: 0 },
  ],
  tooltip: { trigger: 'axis' },
  grid: { left: 0, right: 0, bottom: 0, top: 0, containLabel: true },
  xAxis: {
    type: 'value',
    min: 0,
    max: 6,
    boundaryGap: false,
    axisLine: { show: true },
    axisTick: { show: true, alignWithLabel: true },
    axisLabel: { color: '#000', margin: 10, rotate: 0, interval: 2 },
    splitLine: splitLine(),
  },
  yAxis: {
    type: 'value',
    name: '身長(cm)',
    min: 30,
    max: 130,
    axisLabel: { color: '#000', formatter: (value: number) => String(value) },
    axisLine: { show: true, lineStyle: { color: '#000', width: 1 } },
    axisTick: { show: true, alignWithLabel: true },
    splitLine: splitLine(),
  },
  series: [
    {
      type: 'line',
      data: [],
      showSymbol: true,
      symbol: 'circle',
      symbolSize: 8,
      itemStyle: { color: '#FDD771', borderColor: '#FDD771', borderWidth: 2 },
    },
  ],
});

export const chartDefaultOption = createDefaultOption();
