import type { DateLike } from '../dates/dateLike';
import { calculateAgeInMonths, convertMonthsToAgeDecimal, formatDecimalAge } from './age';
import {
  chartConfigMap,
  createDefaultOption,
  lineConfig,
  percentileLineConfigList,
  referenceLintConfig,
  type ChartConfig,
  type ChartType,
} from './config';
import {
  headPercentileDataList,
  heightReferenceDataList,
  weightPercentileDataList,
  type Gender,
  type ReferenceRow,
} from './referenceData';

export interface MeasureData {
  measureDate: DateLike;
  value: number;
}

/** Age in years, measured value. */
type Point = [age: number, value: number];

interface LegendStyle {
  padding?: number | readonly number[];
  left?: number | string;
  top?: number | string;
  right?: number | string;
  bottom?: number | string;
}

export interface ChartOptionSettings {
  gridStyle?: object;
  legendStyle?: LegendStyle;
  /** Members that replace those of the finished option. */
  extendOption?: object;
  showEndLabel?: boolean;
}

const REFERENCES: Partial<Record<ChartType, readonly ReferenceRow[]>> = {
  height: heightReferenceDataList,
  weight: weightPercentileDataList,
  headCircumference: headPercentileDataList,
};

const legendEntry = ({ name, color }: { name: string; color: string }) => ({
  name,
  icon: 'circle',
  itemStyle: { color, borderColor: color, borderWidth: 2 },
});

/** The chart of one kid's measurements of one kind against age, between the reference lines. */
export class ChartOption {
  readonly chartType: ChartType;
  readonly childGender: Gender;
  readonly birthDay: DateLike;
  readonly measureDataList: readonly MeasureData[];

  constructor(
    chartType: ChartType,
    childGender: Gender,
    birthDay: DateLike,
    measureDataList: readonly MeasureData[],
  ) {
    this.chartType = chartType;
    this.childGender = childGender;
    this.birthDay = birthDay;
    this.measureDataList = measureDataList;
  }

  getOption({
    gridStyle,
    legendStyle,
    extendOption,
    showEndLabel = true,
  }: ChartOptionSettings = {}) {
    const config: ChartConfig = chartConfigMap[this.chartType];
    const base = createDefaultOption();
    const points = this.#kidPoints();
    const endLabel = {
      show: showEndLabel,
      formatter: ({ value }: { value: Point }) => `${value[1]}${config.unit}`,
    };
    return {
      ...base,
      grid: gridStyle ?? {},
      legend: {
        padding: [],
        left: 0,
        top: 0,
        right: 0,
        bottom: 0,
        ...legendStyle,
        data: [legendEntry(config), legendEntry(referenceLintConfig)],
      },
      yAxis: {
        ...base.yAxis,
        ...valueRange(config, points),
        name: config.unit ? `${config.name}（${config.unit}）` : config.name,
        axisLabel: {
          ...base.yAxis.axisLabel,
          formatter: (value: number) => String(Math.round(value * 10) / 10),
        },
      },
      xAxis: {
        ...base.xAxis,
        max: Math.max(config.xAxisRange[1], ...points.map(([age]) => Math.ceil(age))),
        axisLabel: {
          ...base.xAxis.axisLabel,
          formatter: (value: number) => formatDecimalAge(value),
        },
      },
      series: [
        ...this.#referenceSeries().map((line) => ({ ...line, endLabel })),
        {
          ...lineConfig,
          name: config.name,
          showSymbol: true,
          hoverAnimation: true,
          animation: true,
          data: points,
          lineStyle: { width: 2 },
          itemStyle: { color: config.color, borderColor: config.color },
          endLabel,
        },
      ],
      tooltip: { ...base.tooltip, formatter: tooltipFormatter(config) },
      ...extendOption,
    };
  }

  #kidPoints(): Point[] {
    return this.measureDataList.map(({ measureDate, value }) => {
      const months = calculateAgeInMonths({ currentDate: measureDate, birthday: this.birthDay });
      return [convertMonthsToAgeDecimal(months), value];
    });
  }

  #referenceSeries() {
    const rows = REFERENCES[this.chartType];
    if (!rows) return [];
    return percentileLineConfigList.map(({ name: percentile, color, ...line }) => ({
      ...line,
      color,
      name: referenceLintConfig.name,
      symbol: 'none',
      animation: false,
      data: rows.map(({ month, data }): Point => [
        convertMonthsToAgeDecimal(month),
        data[this.childGender][percentile],
      ]),
      lineStyle:
        percentile === 'P50'
          ? { width: 1, type: 'solid', opacity: 1, color }
          : { width: 1, type: 'dashed', opacity: 0.6, color },
    }));
  }
}

/** The usual range of a kind, widened to hold what was measured. */
function valueRange({ yAxisRange = [0, 0] }: ChartConfig, points: readonly Point[]) {
  const values = points.map(([, value]) => value);
  return {
    min: Math.max(0, Math.floor(Math.min(yAxisRange[0], ...values))),
    max: Math.ceil(Math.max(yAxisRange[1], ...values)),
  };
}

function tooltipFormatter({ key, name, unit }: ChartConfig) {
  const digits = key === chartConfigMap.kaupIndex.key ? 2 : 1;
  return (hovered: readonly { seriesName?: string; value?: Point }[]) =>
    hovered
      .map(({ seriesName, value }) =>
        seriesName === name && value
          ? `${value[1].toFixed(digits)}${unit}（${formatDecimalAge(value[0])}）`
          : '',
      )
      .join('');
}
